/*
 * Draws a box at the right, a little above the bottom of its container, with the header's gradient
 * as its ground. The props choose one of two bodies: a button made of a label and an optional
 * glyph, or a plain row around the children. The gradient is an absolute layer placed before the
 * body, so the body is drawn over it and alone gives the box its size.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Appear } from './Appear';
import { elevation } from './elevation';
import { headerGradientProps } from './gradients';
import { Glyph, type GlyphName, Label, type LabelText } from './Label';
import { Metrics } from './metrics';
import { textSize } from './Text';
import { Touchable } from './Touchable';
import { themed } from './theme';

/**
 * The presence of the `onPress` key tells the two shapes apart, not its value: a caller that
 * passes children must leave the key out altogether.
 */
type Props =
  | {
      /** Makes the box a button. */
      onPress: () => void;
      label: LabelText;
      icon?: GlyphName;
    }
  | { children: ReactNode };

/** A box at the right end of the screen's foot, floating over the content. */
export function GradientFooter(props: Props) {
  const styles = useStyles();
  return (
    <View pointerEvents="box-none" style={styles.bar}>
      <Appear from="right" duration={200} style={styles.box}>
        <LinearGradient {...headerGradientProps()} style={[StyleSheet.absoluteFill, styles.ground]} />
        {'onPress' in props ? (
          <Touchable onPress={props.onPress} style={styles.content}>
            <Label text={props.label} style={styles.label} />
            <Glyph name={props.icon} style={styles.icon} />
          </Touchable>
        ) : (
          <View style={styles.content}>{props.children}</View>
        )}
      </Appear>
    </View>
  );
}

/**
 * Shared by the box and the gradient, since the box's style doesn't clip what lies in it: square
 * gradient corners would stick out past the rounded ones.
 */
const corners = { borderTopLeftRadius: Metrics.radius4x, borderBottomLeftRadius: Metrics.radius4x };

/**
 * `bar` spans the full width only to push the box to the right, and `box-none` lets touches beside
 * the box through to the content. `flexShrink` keeps a long label within the bar.
 */
const useStyles = themed((colors) => ({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: Metrics.bottomSpacing + Metrics.space1x,
    zIndex: 5,
    flexDirection: 'row',
    justifyContent: 'flex-end',
  },
  box: { flexShrink: 1, ...corners, ...elevation(2) },
  ground: corners,
  content: { flexDirection: 'row', alignItems: 'center', padding: Metrics.space2x },
  label: { fontSize: textSize.text, fontWeight: '500', color: colors.white },
  icon: { marginLeft: Metrics.space1x, fontSize: 18, color: colors.white },
}));
