import { View } from 'react-native';
import { number } from '../../../platform/read';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { getInvertColor, themed } from '../../kit/theme';
import { showReviews } from '../../shell/features';
import type { EntityRecord } from '../entities/record';
import { getRatingColor } from './ratingColors';

type Props = {
  entity?: Pick<EntityRecord, 'entityRating'>;
  /** The rating to show when there is no entity. */
  value?: number | string | null;
  enlarge?: boolean;
};

/** What customers make of a place, on the colour of its worth. */
export function RatingTag({ entity, value, enlarge = false }: Props) {
  const styles = useStyles();
  const rating = number(entity ? entity.entityRating : value);
  if (!rating || !showReviews()) return null;
  const backgroundColor = getRatingColor(rating);
  const ink = { color: getInvertColor(backgroundColor) };
  return (
    <View style={[styles.tag, enlarge && styles.large, { backgroundColor }]}>
      <Text numberOfLines={1} maxFontSizeMultiplier={1.3} style={[styles.text, enlarge && styles.largeText, ink]}>
        {rating}
      </Text>
    </View>
  );
}

const useStyles = themed(() => ({
  tag: { minWidth: 36, paddingVertical: 2, paddingHorizontal: 4, borderRadius: Metrics.radius2x },
  large: { minWidth: 60 },
  text: { textAlign: 'center', fontSize: textSize.caption, lineHeight: 16, fontWeight: '600' },
  largeText: { fontSize: textSize.title, lineHeight: 30 },
}));
