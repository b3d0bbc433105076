/*
 * Shows a switch for each preference that is both known here and present in the loaded data, and
 * saves a change as soon as a switch is flipped. The useUserPreferences hook holds the data and
 * the state of loading and saving; the screen keeps no state of its own. From that state it shows
 * a loader, a page with a retry, or the rows, with a notice below them when a save has failed.
 */
import { Switch, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { FormattedMessage, useFormattedMessage } from '../../kit/FormattedMessage';
import { Icon, type IconName } from '../../kit/Icon';
import { Loader } from '../../kit/Loader';
import { LoadFailure } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { textSize } from '../../kit/Text';
import { themed, usePalette } from '../../kit/theme';
import type { ScreenProps } from '../../shell/navigation/types';
import { useUserPreferences } from '../userPreferences';

const messages = messagesOf('app.screens.UserPreferencesScreen', {
  header: 'Your Preferences',
  allowNotification: 'Enable Notification',
  failed: 'Your preferences could not be loaded.',
  notSaved: 'Your choice could not be saved.',
});

/**
 * A preference needs an entry here to be shown; records with other keys are ignored. The key must
 * equal the one in the loaded data.
 */
const known = [{ key: 'allowNotification', icon: 'bell', label: messages.allowNotification }] as const;

type RowProps = { icon: IconName; label: (typeof known)[number]['label']; isOn: boolean; onChange: () => void };

/**
 * The switch shows isOn and not its own position, so it stays on the new side only once the data
 * says so. The label is used twice, as visible text and as the name that screen readers give the
 * switch.
 */
function Row({ icon, label, isOn, onChange }: RowProps) {
  const styles = useStyles();
  const { accentColor, primary2Color } = usePalette();
  return (
    <View style={styles.row}>
      <Icon name={icon} style={styles.glyph} />
      <FormattedMessage {...label} style={styles.label} />
      <Switch
        accessibilityLabel={useFormattedMessage(label)}
        value={isOn}
        onValueChange={onChange}
        trackColor={{ true: accentColor, false: primary2Color }}
        thumbColor="white"
        {...{ activeThumbColor: 'white' }} // the browser's own is green
      />
    </View>
  );
}

/** The choice of what this device is notified of. */
export function UserPreferencesScreen({ navigation }: ScreenProps) {
  const styles = useStyles();
  const { data, fetching, submitting, error, success, fetch, setPreferences } = useUserPreferences();
  // Values are strings, so they are compared with 'true'; a plain truth test would take 'false'
  // for on. A known preference without a record yields an empty array, which flatMap drops, so no
  // switch appears for it.
  const rows = known.flatMap((one) => {
    const record = data.find(({ key }) => key === one.key);
    return record ? [{ ...one, isOn: record.value === 'true' }] : [];
  });
  // The order of the cases matters. The loader replaces the rows during a save too, so no second
  // change can be made meanwhile. An error takes the whole page unless success is exactly false;
  // in that case the rows stay, with the notice below. Flipping a row that is on sends the string
  // 'false'.
  return (
    <Screen testID="userPreferencesScreen" navigation={navigation} title={messages.header}>
      {fetching || submitting ? (
        <View style={styles.loader}>
          <Loader />
        </View>
      ) : error && success !== false ? (
        <LoadFailure isPage message={messages.failed} onRetry={() => fetch()} />
      ) : (
        <>
          {rows.map(({ key, isOn, ...row }) => (
            <Row key={key} {...row} isOn={isOn} onChange={() => setPreferences({ key, value: String(!isOn) })} />
          ))}
          {error ? <FormattedMessage {...messages.notSaved} accessibilityRole="alert" style={styles.notSaved} /> : null}
        </>
      )}
    </Screen>
  );
}

const useStyles = themed((colors) => ({
  loader: { padding: Metrics.space4x },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.space2x,
    minHeight: 56,
    marginHorizontal: Metrics.space2x,
    paddingHorizontal: Metrics.space2x,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.white,
  },
  glyph: { fontSize: 20, color: colors.accentColor },
  label: { flex: 1, fontSize: textSize.text, lineHeight: 22, fontWeight: '500', color: colors.textBlack },
  notSaved: { margin: Metrics.space3x, fontSize: textSize.body, lineHeight: 20, color: colors.errorBackground },
}));
