/*
 * Lists a branch's opening hours, one row for each day in the record and in the record's order.
 * The raw text of a day goes through readHours, and the answer is turned into the words of the
 * row. A record without hours gives an empty view.
 */
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { elevation } from '../../kit/elevation';
import { Label, type LabelText } from '../../kit/Label';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { getCurrentDayString } from '../../shell/utils';
import { readHours } from './hours';
import type { BranchRecord } from './record';

const messages = messagesOf('app.components.TimingWidget', { close: 'Closed', open: '24 Hours' });

type Props = {
  branch: Pick<BranchRecord, 'everyDayTimngs'>;
  /** What a day without hours reads. */
  closed?: LabelText;
};

/** When a branch is open on each day of the week; today stands out. */
export function TimingWidget({ branch, closed = messages.close }: Props) {
  const styles = useStyles();
  // Compared below with the day's name in lower case, so the highlight depends on this text being
  // in lower case too.
  const today = getCurrentDayString();
  return (
    <View>
      {Object.entries(branch.everyDayTimngs ?? {}).map(([day, ranges]) => {
        // For example, "09:00AM-01:00PM~02:00PM-06:00PM" becomes two lines, while an empty text
        // reads as closed.
        const hours = readHours(ranges);
        const words = hours === 'closed' ? closed : hours === 'allDay' ? messages.open : hours.lines;
        return (
          <View key={day} style={[styles.row, day.toLowerCase() === today && styles.today]}>
            <Text numberOfLines={1} style={styles.day}>
              {day}
            </Text>
            <Label text={words} style={styles.hours} />
          </View>
        );
      })}
    </View>
  );
}

/**
 * On today's row, paddingVertical replaces the row's padding above and below, and the sides keep
 * space1x.
 */
const useStyles = themed((colors) => ({
  row: { flexDirection: 'row', marginHorizontal: Metrics.space2x, padding: Metrics.space1x },
  today: {
    paddingVertical: Metrics.space2x,
    borderRadius: Metrics.radius3x,
    backgroundColor: colors.white,
    ...elevation(2),
  },
  day: { flex: 1, fontSize: textSize.body, lineHeight: 20, fontWeight: '700', color: colors.textBlack },
  hours: { flex: 2, fontSize: textSize.body, lineHeight: 20, color: colors.textBlack },
}));
