import type { StyleProp, ViewStyle } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { elevation } from '../../kit/elevation';
import { FormattedMessage, useFormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { isDisabledFeature } from '../../shell/configs';
import { WidgetIds } from '../../shell/features';
import { isEntityOnline } from '../../shell/utils';
import type { EntityRecord } from '../entities/record';

const messages = messagesOf('app.components.UberIcon', { label: 'Ride with Uber' });

type Props = {
  entity: Pick<EntityRecord, 'onlineServiceAvailable' | 'totalBranches'>;
  onPress: () => void;
  showLabel?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Begins a ride to a place; there is none to a mere website. */
export function UberIcon({ entity, onPress, showLabel = false, style }: Props) {
  const styles = useStyles();
  const label = useFormattedMessage(messages.label);
  if (isEntityOnline(entity) || isDisabledFeature(WidgetIds.UBER_ICON)) return null;
  return (
    <Touchable
      onPress={onPress}
      accessibilityLabel={label}
      style={[styles.button, showLabel ? styles.wide : styles.round, style]}
    >
      <Image title="uberLogo" style={styles.logo} />
      {showLabel && <FormattedMessage {...messages.label} style={styles.label} />}
    </Touchable>
  );
}

const useStyles = themed((colors) => ({
  button: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.black, ...elevation(2) },
  round: { width: 44, height: 44, borderRadius: 22 },
  wide: {
    flexDirection: 'row',
    gap: Metrics.space1x,
    marginVertical: Metrics.space1x,
    marginHorizontal: Metrics.space2x,
    padding: Metrics.space2x,
    borderRadius: Metrics.radius4x,
  },
  logo: { width: 20, height: 20 },
  label: { fontSize: textSize.text, fontWeight: '500', color: colors.white },
}));
