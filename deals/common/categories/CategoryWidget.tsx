/*
 * Shows the categories of a city as a row of tiles that scrolls sideways. The result of
 * `useCategories` comes in as properties, so the caller owns the loading and the widget only picks
 * what to show: a skeleton while fetching, the tiles when there are data, or a failure with a
 * retry when there is an error and no data.
 */
import { ScrollView, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Appear } from '../../kit/Appear';
import { elevation } from '../../kit/elevation';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { LoadFailure } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { SkeletonStrip } from '../../kit/SkeletonStrip';
import { stripFailure } from '../../kit/StripSection';
import { Text, textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { WidgetSection } from '../../kit/WidgetSection';
import { ALL_CATEGORIES, type CategoryRecord, type useCategories } from '.';

/**
 * The texts that `categoryTexts` can offer under another scope. The counts aren't among them:
 * tiles take those from `messages`, whatever `labels` says.
 */
const texts = { heading: 'Categories', ...stripFailure };
/**
 * The counts use plural forms: 1 gives '1 Place' and 3 gives '3 Places'.
 */
const messages = messagesOf('app.components.CategoryWidget', {
  ...texts,
  places: '{count} {count, plural, one {Place} other {Places}}',
  deals: '{count} {count, plural, one {Deal} other {Deals}}',
});
/** The widget's texts under the ids of another catalogue, which may word them differently. */
export const categoryTexts = (scope: string) => messagesOf(scope, texts);

type Props = ReturnType<typeof useCategories> & {
  /** Given the place of the category among those shown. */
  onPress: (category: CategoryRecord, index: number) => void;
  labels?: ReturnType<typeof categoryTexts>;
};

/** The kinds of places in the city. */
export function CategoryWidget({ fetching, data, error, reload, onPress, labels = messages }: Props) {
  const styles = useStyles();
  // The entry for all categories gets no tile. The index given to `onPress` counts after its
  // removal: of `_all`, 4 and 5, category 4 has index 0, so it doesn't fit `data`.
  const shown = data.filter(({ id }) => id !== ALL_CATEGORIES);
  // A reload puts the skeleton in place of tiles that were already there. An error beside existing
  // data isn't shown, and the tiles stay. Each tile comes in 100 ms after the one before it, the
  // third after 200.
  return (
    <WidgetSection heading={labels.heading}>
      {fetching && <SkeletonStrip width={100} height={140} lines={2} />}
      {!fetching && data.length > 0 && (
        <ScrollView
          horizontal
          bounces={false}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.strip}
        >
          {shown.map((category, index) => (
            <Appear key={category.id} from="right" duration={300} delay={100 * index}>
              <CategoryTile category={category} onPress={() => onPress(category, index)} />
            </Appear>
          ))}
        </ScrollView>
      )}
      {!fetching && !data.length && error ? (
        <LoadFailure message={labels.noResult} tryAgain={labels.tryAgain} onRetry={reload} />
      ) : null}
    </WidgetSection>
  );
}

function CategoryTile({ category, onPress }: { category: CategoryRecord; onPress: () => void }) {
  const styles = useStyles();
  const { name, image, entities, dealCount } = category;
  // A count that is 0 or absent leaves a falsy entry, which is drawn as nothing. With 3 places and
  // 0 deals the tile says '3 Places' alone.
  const counts = [
    entities && ([messages.places, entities] as const),
    dealCount && ([messages.deals, dealCount] as const),
  ];
  return (
    <Touchable onPress={onPress} style={styles.tile}>
      <View style={styles.frame}>
        <Image uri={image} title="logoThumb" resizeMode="cover" style={styles.picture} />
      </View>
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      {counts.map((one) =>
        one ? <FormattedMessage key={one[0].id} {...one[0]} values={{ count: one[1] }} style={styles.count} /> : null,
      )}
    </Touchable>
  );
}

/**
 * The tile's width of 100 and the frame's height of 140 repeat the skeleton's size, so they should
 * change together to keep the row from jumping once loaded. The picture fills the frame, which
 * therefore needs a fixed height.
 */
const useStyles = themed((colors) => ({
  strip: { gap: Metrics.space2x, paddingHorizontal: Metrics.space2x, paddingVertical: Metrics.space1x },
  tile: { width: 100, borderRadius: Metrics.radius4x },
  frame: {
    height: 140,
    marginBottom: Metrics.space1x,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.primary1Color,
    ...elevation(),
  },
  picture: { flex: 1, borderRadius: Metrics.radius4x },
  name: { fontSize: textSize.body, lineHeight: 20, fontWeight: '600', color: colors.textBlack },
  count: { fontSize: textSize.caption, lineHeight: 16, color: colors.textGrey },
}));
