/*
 * Draws the top of a place's page from one loaded record: covers, logo, name, description, tags
 * and the quick actions. The header holds no state of its own and goes nowhere by itself; a press
 * is handed back to the parent through a callback. Its rows slide in one after another, the tags
 * after a delay of 200 and the actions after 400. The skeleton shares the style sheet with the
 * real header, so the logo and the rows keep their measures when the loaded record takes over.
 */
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { type EntityRecord, listed } from '../../common/entities/record';
import { BranchStatusTag } from '../../common/tags/BranchStatusTag';
import { OnlineTag } from '../../common/tags/OnlineTag';
import { RatingTag } from '../../common/tags/RatingTag';
import { UberIcon } from '../../common/tags/UberIcon';
import { Appear } from '../../kit/Appear';
import { useFormattedMessage } from '../../kit/FormattedMessage';
import { IconButton } from '../../kit/IconButton';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { SkeletonLoader } from '../../kit/SkeletonLoader';
import { Text, textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { entityHasNumber } from '../../shell/utils';
import { CoverSlider } from './CoverSlider';
import { ExpandableText } from './ExpandableText';

const messages = messagesOf('app.components.EntityDetailHeader', { call: 'Call', directions: 'Directions' });

/** Longer names are written smaller, so that they take no more than a few lines. */
const LONG = 28;

type Props = {
  /**
   * Must be loaded already. Optional parts may be missing: no description draws no text, and a
   * missing branch count is taken as 0, which leaves out the directions button.
   */
  data: EntityRecord;
  onCallPress: () => void;
  onDirectionPress: () => void;
  onRidePress: () => void;
  /**
   * The index is that of the pressed cover, so that the parent can open the gallery at the same
   * picture.
   */
  onCoverPress: (index: number) => void;
};

/** Who the place is, and the quick ways to it. */
export function EntityDetailHeader({ data, onCallPress, onDirectionPress, onRidePress, onCoverPress }: Props) {
  const styles = useStyles();
  // Both labels are resolved up here because hooks may not run inside the conditions that decide
  // whether the buttons are drawn. The buttons show only icons, so these words are what a screen
  // reader has to go by.
  const callLabel = useFormattedMessage(messages.call);
  const directionsLabel = useFormattedMessage(messages.directions);
  // A name of 28 characters keeps the title size and one of 29 gets the smaller one; the long
  // style comes second in the array, so it replaces size and line height but keeps weight and
  // colour. The branch count is compared with 0 rather than used bare, since React Native can't
  // render a loose 0 outside a text.
  return (
    <View>
      <CoverSlider data={listed(data.cover)} logo={data.logo} onPress={onCoverPress} />
      <Appear from="right" style={styles.info}>
        <Image uri={data.logo} title="logoThumb" resizeMode="cover" style={styles.logo} />
        <View style={styles.texts}>
          <Text accessibilityRole="header" style={[styles.name, data.name.length > LONG && styles.longName]}>
            {data.name}
          </Text>
          {data.description ? (
            <ExpandableText value={data.description} threshold={25} style={styles.description} />
          ) : null}
        </View>
      </Appear>
      <Appear from="right" delay={200} style={styles.tags}>
        <RatingTag entity={data} />
        <BranchStatusTag entity={data} />
        <OnlineTag entity={data} />
      </Appear>
      <Appear from="right" delay={400} style={styles.actions}>
        {entityHasNumber(data) ? (
          <IconButton icon="phone" accessibilityLabel={callLabel} onPress={onCallPress} />
        ) : null}
        {(data.totalBranches ?? 0) > 0 && (
          <IconButton icon="navigation" accessibilityLabel={directionsLabel} onPress={onDirectionPress} />
        )}
        <UberIcon entity={data} onPress={onRidePress} />
      </Appear>
    </View>
  );
}

/** Stands in the header's place while the place is loading. */
export function HeaderSkeleton() {
  const styles = useStyles();
  // The block style comes last in each list, so that its colour replaces the logo's white, which
  // would otherwise not look like a placeholder.
  return (
    <View>
      <SkeletonLoader numberOfItems={1} loaderStyle={styles.coverBlock} />
      <View style={styles.info}>
        <SkeletonLoader numberOfItems={1} loaderStyle={[styles.logo, styles.block]} />
        <SkeletonLoader numberOfItems={2} direction="column" loaderStyle={[styles.line, styles.block]} />
      </View>
      <View style={styles.tags}>
        <SkeletonLoader numberOfItems={3} loaderStyle={[styles.circle, styles.block]} />
      </View>
    </View>
  );
}

/**
 * In the cover block the general margin sets all four sides, then top and bottom are replaced, the
 * top by the header's height. Its height is half the screen's width: 200 on a screen 400 wide.
 */
const useStyles = themed((colors) => ({
  info: { flexDirection: 'row', gap: Metrics.space2x, paddingHorizontal: Metrics.space2x },
  logo: { width: 56, height: 56, borderRadius: Metrics.radius3x, backgroundColor: colors.white },
  texts: { flex: 1, justifyContent: 'center', gap: 2 },
  name: { fontSize: textSize.title, lineHeight: 28, fontWeight: '600', color: colors.textBlack },
  longName: { fontSize: textSize.heading, lineHeight: 23 },
  description: { fontSize: textSize.body, lineHeight: 20, color: colors.textGrey },
  tags: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: Metrics.space1x,
    marginTop: Metrics.space2x,
    paddingHorizontal: Metrics.space2x,
  },
  actions: {
    flexDirection: 'row',
    gap: Metrics.space2x,
    marginVertical: Metrics.space2x,
    paddingHorizontal: Metrics.space2x,
  },
  block: { backgroundColor: colors.primary2Color },
  coverBlock: {
    flex: 1,
    height: Metrics.screenWidth / 2,
    margin: Metrics.space2x,
    marginTop: Metrics.headerHeight,
    marginBottom: Metrics.space3x,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.primary2Color,
  },
  line: { width: 180, height: 14, marginVertical: Metrics.space1x, borderRadius: Metrics.radius2x },
  circle: { width: 44, height: 44, marginRight: Metrics.space2x, borderRadius: 22 },
}));
