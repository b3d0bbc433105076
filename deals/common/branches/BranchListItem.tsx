/*
 * Draws one branch as a card with optional tags and buttons. It first works out which actions are
 * possible: call and showWay are either ready handlers or undefined, and both kinds of buttons
 * test just that. The text block is built once, then placed in a touchable or a plain view. The
 * component is memoised, so a parent that passes the same props again causes no new render.
 */
import { memo, type ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { hasPosition } from '../../../platform/PinMap/types';
import { elevation } from '../../kit/elevation';
import { type Message, useFormattedMessage } from '../../kit/FormattedMessage';
import { Icon } from '../../kit/Icon';
import { IconButton } from '../../kit/IconButton';
import { Metrics } from '../../kit/metrics';
import { OutlinePillButton } from '../../kit/OutlinePillButton';
import { Text, textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { BranchStatusTag } from '../tags/BranchStatusTag';
import { Tag } from '../tags/Tag';
import type { BranchRecord } from './record';

const messages = messagesOf('app.components.BranchListItem', { call: 'Call', direction: 'Direction' });

/**
 * Handlers get the record as an argument, so a list can pass the same function to each row and
 * keep the memo effective.
 */
type Handler = (branch: BranchRecord) => void;

/**
 * A button needs its flag, its handler and the data behind it. For example, showActions with
 * onCallPress still gives no phone button for a branch without a contactNumber.
 */
type Props = {
  data: BranchRecord;
  /** Makes the card a button. */
  navigate?: Handler;
  showIcon?: boolean;
  /**
   * Has no effect on a record without a distance.
   */
  showDistance?: boolean;
  /**
   * Also governs status: when this is false, a tag passed in there is not shown either.
   */
  showTiming?: boolean;
  /** Round buttons beside the text. */
  showActions?: boolean;
  /** Named buttons below it. */
  showDescriptiveActions?: boolean;
  /**
   * Gets the whole record, whose contactNumber may hold several numbers separated by commas, so
   * the choice among them is left to the handler.
   */
  onCallPress?: Handler;
  onDirectionsPress?: Handler;
  /** Without the raised card around it. */
  flat?: boolean;
  /**
   * Comes last in the card's styles, so it overrides them.
   */
  wrapperStyle?: StyleProp<ViewStyle>;
  /** Shown instead of the usual tag that tells whether the branch is open. */
  status?: ReactElement;
  /** Other names for the buttons than the usual ones. */
  labels?: Record<keyof typeof messages, Message>;
};

/** A branch in a list: where it is, whether it is open, and the ways to reach it. */
export const BranchListItem = memo(function BranchListItem({
  data: branch,
  navigate,
  showIcon = false,
  showDistance = false,
  showTiming = true,
  showActions = false,
  showDescriptiveActions = false,
  onCallPress,
  onDirectionsPress,
  flat = false,
  wrapperStyle,
  status,
  labels = messages,
}: Props) {
  const styles = useStyles();
  // The round buttons show only an icon, so their names are formatted here as accessibility
  // labels. The pill buttons take the messages themselves.
  const callLabel = useFormattedMessage(labels.call);
  const wayLabel = useFormattedMessage(labels.direction);
  const { name, address, distance, contactNumber } = branch;
  const call = contactNumber && onCallPress ? () => onCallPress(branch) : undefined;
  // readBranch puts 0 for a missing latitude or longitude, so a test for undefined would not find
  // the gap. That is why hasPosition decides.
  const showWay = onDirectionsPress && hasPosition(branch) ? () => onDirectionsPress(branch) : undefined;

  // Without a name the address becomes the title, and the second text is left out so that it does
  // not appear twice. The usual tag also returns when status is null, not only when it is
  // undefined.
  const text = (
    <>
      {showIcon && (
        <View style={styles.holder}>
          <Icon name="map-pin" size={18} style={styles.glyph} />
        </View>
      )}
      <View style={styles.texts}>
        <Text numberOfLines={showActions ? 2 : 1} style={styles.name}>
          {name || address}
        </Text>
        {name ? (
          <Text numberOfLines={2} style={styles.address}>
            {address}
          </Text>
        ) : null}
        <View style={styles.tags}>
          {showTiming && (status ?? <BranchStatusTag branch={branch} />)}
          {showDistance && distance ? <Tag label={distance} /> : null}
        </View>
      </View>
    </>
  );
  // The round buttons are siblings of the touchable, not children of it, so a press on one does
  // not also call navigate.
  return (
    <View style={[styles.card, flat ? styles.flat : styles.raised, wrapperStyle]}>
      <View style={styles.row}>
        {navigate ? (
          <Touchable onPress={() => navigate(branch)} style={styles.body}>
            {text}
          </Touchable>
        ) : (
          <View style={styles.body}>{text}</View>
        )}
        {showActions && call && <IconButton icon="phone" accessibilityLabel={callLabel} onPress={call} />}
        {showActions && showWay && <IconButton icon="navigation" accessibilityLabel={wayLabel} onPress={showWay} />}
      </View>
      {showDescriptiveActions && (
        <View style={styles.actions}>
          {call && <OutlinePillButton miniButton icon="phone" label={labels.call} onPress={call} />}
          {showWay && (
            <OutlinePillButton miniButton filled icon="navigation" label={labels.direction} onPress={showWay} />
          )}
        </View>
      )}
    </View>
  );
});

/**
 * The card is at most as wide as the screen less space2x on both sides. The holder's radius is
 * half of its side of 40, which makes it a circle.
 */
const useStyles = themed((colors) => ({
  card: {
    maxWidth: Metrics.screenWidth - 2 * Metrics.space2x,
    padding: Metrics.space2x,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.white,
  },
  raised: elevation(1),
  flat: { borderWidth: StyleSheet.hairlineWidth, borderColor: colors.primary2Color },
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.space1x },
  body: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Metrics.space2x },
  holder: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.primary1Color,
  },
  glyph: { color: colors.accentColor },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: textSize.text, lineHeight: 22, fontWeight: '600', color: colors.textBlack },
  address: { fontSize: textSize.body, lineHeight: 19, color: colors.textGrey },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: Metrics.space1x, marginTop: 2 },
  actions: { flexDirection: 'row', gap: Metrics.space1x, marginTop: Metrics.space2x },
}));
