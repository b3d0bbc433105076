/*
 * Finds one card programme in the list of associations and hands it to the template that draws it.
 * Until the programme is found, the state of the list's loading is shown instead.
 */
import { number } from '../../../platform/read';
import { useAssociations } from '../../common/cards/associations';
import { LoadState } from '../../kit/LoadState';
import { Screen } from '../../kit/Screen';
import { templateLoader } from '../../kit/templateLoader';
import type { ScreenProps } from '../../shell/navigation/types';
import { type DetailProps, messages } from './detail';
import { FlatDetail } from './FlatDetail';
import { TabbedDetail } from './TabbedDetail';

export type AssociationDetailParams = {
  /** The programme's card type. */
  associationId?: number | string;
  associationName?: string;
  /** Where the customer has come from. */
  entityId?: number | string;
  entityName?: string;
};

/**
 * The template registered as flat is FlatDetail; TabbedDetail is passed as the default.
 */
const Detail = templateLoader<DetailProps>('associationDetail', { flat: FlatDetail }, TabbedDetail);

/** A card programme: what it is and what it brings. */
export function AssociationDetailScreen({ navigation, route }: ScreenProps<AssociationDetailParams>) {
  // Params may be missing altogether, so the customer's own 'me' and an empty name stand in for
  // the origin.
  const { associationId, entityId = 'me', entityName = '' } = route.params ?? {};
  const { data, ...entry } = useAssociations();
  const typeId = number(associationId);
  // Without the test for undefined, an unreadable id would match the first record that has no
  // typeId.
  const association = typeId === undefined ? undefined : data.find((one) => one.typeId === typeId);
  if (association)
    return <Detail navigation={navigation} association={association} entityId={entityId} entityName={entityName} />;
  return (
    <Screen testID="associationDetailScreen" navigation={navigation}>
      <LoadState entry={entry} failed={messages.failed} />
    </Screen>
  );
}
