import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { Label, type LabelText } from './Label';
import { Metrics } from './metrics';
import { textSize } from './Text';
import { themed } from './theme';

type Props = {
  /** The message, or true for words that fit any failure. Without a message nothing is drawn. */
  msg?: LabelText | boolean;
  /** Called once, at the first display, so that a screen can bring the box into view. */
  onLoad?: () => void;
};

/** Why what the customer asked for was not done. */
export function ErrorMessage({ msg, onLoad }: Props) {
  const styles = useStyles();
  const load = useRef(onLoad);
  useEffect(() => load.current?.(), []);
  if (!msg) return null;
  return (
    <View accessibilityRole="alert" style={styles.box}>
      <Label text={msg === true ? 'Something went wrong' : msg} style={styles.text} />
    </View>
  );
}

const useStyles = themed((colors) => ({
  box: {
    marginHorizontal: Metrics.space2x,
    padding: Metrics.space2x,
    borderRadius: Metrics.radius2x,
    backgroundColor: colors.errorBackground,
  },
  text: { fontSize: textSize.body, lineHeight: 20, textAlign: 'center', color: colors.errorForeground },
}));
