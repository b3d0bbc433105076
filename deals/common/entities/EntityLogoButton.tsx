/*
 * Shows a place's logo as a button that opens the `entityDetail` screen with the place's id and
 * name. The name is also the accessibility label, since the button has no text of its own.
 */
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import type { WidgetProps } from '../../kit/widget';
import { goTo } from '../../shell/navigation/types';
import type { EntityRecord } from './record';

type Props = Pick<WidgetProps, 'navigation'> & {
  entity: Pick<EntityRecord, 'entityId' | 'name' | 'logo'>;
  /** The screen that it stands on. */
  source?: string;
};

/** Stands at the right of a header and leads to the place's own page. */
export function EntityLogoButton({ entity, navigation, source }: Props) {
  const styles = useStyles();
  // Renamed to match the param of the screen. A missing or empty `source` leaves its key out of
  // the params altogether.
  const { entityId, name: entityName, logo } = entity;
  return (
    <Touchable
      accessibilityLabel={entityName}
      onPress={() => goTo(navigation, 'entityDetail', { entityId, entityName, ...(source && { source }) })}
      style={styles.button}
    >
      <Image uri={logo} title="logoThumb" resizeMode="cover" style={styles.logo} />
    </Touchable>
  );
}

/**
 * The area to press is larger than the picture: 44 against 32, which leaves 6 on each side.
 */
const useStyles = themed((colors) => ({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  logo: {
    width: 32,
    height: 32,
    borderWidth: 1,
    borderColor: colors.accentColorDark,
    borderRadius: Metrics.radius2x,
    backgroundColor: colors.white,
  },
}));
