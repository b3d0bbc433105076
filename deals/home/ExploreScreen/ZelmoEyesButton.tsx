/*
 * Shows a toggle that opens the listing in its camera view, with the same parameters as the
 * zelmoEyes tile.
 */
import { ViewTypeToggle } from '../../kit/ViewTypeToggle';
import type { WidgetProps } from '../../kit/widget';
import { showZelmoEyes } from '../../shell/features';
import { goTo } from '../../shell/navigation/types';
import { cameraView } from './shortcuts';

type Props = Pick<WidgetProps, 'navigation'> & { isWrapped?: boolean };

/** Leads to what is around, as the camera shows it. */
export function ZelmoEyesButton({ navigation, isWrapped = false }: Props) {
  if (!showZelmoEyes()) return null;
  // The value stays 'list' because a press leaves for another screen and switches nothing here.
  return (
    <ViewTypeToggle
      value="list"
      validValues={['camera']}
      isWrapped={isWrapped}
      onPress={() => goTo(navigation, 'entityListing', cameraView.params)}
    />
  );
}
