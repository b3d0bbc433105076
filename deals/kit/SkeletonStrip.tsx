import { View } from 'react-native';
import { messagesOf } from '../../platform/messages';
import { useFormattedMessage } from './FormattedMessage';
import { Metrics } from './metrics';
import { SkeletonLoader } from './SkeletonLoader';
import { themed } from './theme';

const messages = messagesOf('app.components.Loader', { label: 'Loading' });

type Props = {
  /** The size of a tile's picture. */
  width: number;
  height: number;
  /** How many lines of text stand below the picture. */
  lines: number;
};

/** Stands in for a strip of tiles that is still loading. */
export function SkeletonStrip({ width, height, lines }: Props) {
  const styles = useStyles();
  const count = Math.ceil(Metrics.screenWidth / width);
  const line = { ...styles.block, width: width * 0.7, height: 10, marginRight: width * 0.3 + Metrics.space2x };
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={useFormattedMessage(messages.label)}
      style={styles.strip}
    >
      <SkeletonLoader numberOfItems={count} loaderStyle={{ ...styles.block, width, height }} />
      {Array.from({ length: lines }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the lines are all alike
        <SkeletonLoader key={index} numberOfItems={count} loaderStyle={line} />
      ))}
    </View>
  );
}

const useStyles = themed((colors) => ({
  strip: { gap: 10, overflow: 'hidden', paddingLeft: Metrics.space2x, paddingVertical: Metrics.space1x },
  block: { marginRight: Metrics.space2x, borderRadius: Metrics.radius3x, backgroundColor: colors.primary2Color },
}));
