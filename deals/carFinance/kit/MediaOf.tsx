import { Fragment, type ReactElement } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { number } from '../../../platform/read';
import { FullScreenLoader } from '../../kit/Loader';
import { LoadState } from '../../kit/LoadState';
import { themed } from '../../kit/theme';
import { type CarId, type CarRichContentSet, useCarRichContent } from '../catalogue';

const messages = messagesOf('carFinance.components.MediaOf', {
  failed: 'The pictures could not be loaded.',
  none: 'There are no such pictures of this car.',
});

type Props = {
  params?: CarId;
  kind: keyof CarRichContentSet;
  /** Drawn once the pictures are there. */
  children: (addresses: string[]) => ReactElement;
};

/** The pictures of one kind that a car has. */
export function MediaOf({ params, kind, children }: Props) {
  const styles = useStyles();
  const car = { carId: number(params?.carId), carVariantId: number(params?.carVariantId) };
  const entry = useCarRichContent(car);
  const pictures = entry.data?.[kind];
  if (pictures?.length)
    return (
      // The key lets the pictures of another car begin with the first one.
      <Fragment key={`${car.carId}|${car.carVariantId}`}>{children(pictures.map(({ pathUrl }) => pathUrl))}</Fragment>
    );
  if (entry.fetching) return <FullScreenLoader />;
  return (
    <View style={styles.page}>
      <LoadState entry={entry} failed={messages.failed} empty={messages.none} />
    </View>
  );
}

// The screen may be black for its pictures. A message needs a ground on which it can be read.
const useStyles = themed((colors) => ({ page: { flex: 1, backgroundColor: colors.screenBackground } }));
