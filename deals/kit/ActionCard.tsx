/*
 * Draws a banner or a low row with texts, an optional button and an optional backdrop, over a
 * gradient or a picture. The look is settled first: the props decide the text colour and whether a
 * gradient or the picture lies behind. The content is then built once and put into a plain view
 * or, with `onPress`, into something that can be pressed as a whole.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { elevation } from './elevation';
import { Image } from './Image';
import { Label, type LabelText } from './Label';
import { Metrics } from './metrics';
import { textSize } from './Text';
import { Touchable } from './Touchable';
import { type ColorName, getInvertColor, themed, usePalette } from './theme';

/**
 * Each look pairs the two colours of its gradient with the colour of the texts on it. The names
 * are looked up in the palette when the card is drawn, so the card follows the theme.
 */
const looks = {
  primary: { gradient: ['primary2Color', 'primary1Color'], ink: 'textBlack' },
  secondary: { gradient: ['accentColor', 'accentColorDark'], ink: 'white' },
  tertiary: { gradient: ['tertiaryColorDark', 'tertiaryColor'], ink: 'white' },
  dark: { gradient: ['primary3Color', 'textBlack'], ink: 'white' },
  playStore: { gradient: ['playStoreDark', 'playStore'], ink: 'white' },
  itunes: { gradient: ['textBlack', 'primary3Color'], ink: 'white' },
} satisfies Record<string, { gradient: [ColorName, ColorName]; ink: ColorName }>;

/**
 * Taken from the keys above, so a look added there is at once a valid type.
 */
export type ActionCardType = keyof typeof looks;

/** Colours laid over a picture, so that the texts on it stay readable. */
const veils = {
  dark: ['rgba(0, 0, 0, 0.65)', 'rgba(0, 0, 0, 0.1)'],
  light: ['rgba(255, 255, 255, 0.8)', 'rgba(255, 255, 255, 0.2)'],
} satisfies Record<string, [string, string]>;

type Props = {
  /** With null, `backgroundImage` fills the card instead of the colours of a type. */
  type?: ActionCardType | null;
  /**
   * Run from the top left to the bottom right, and win over both the type and the picture.
   */
  backgroundColors?: [string, string] | null;
  /**
   * Shows just when `type` is null and no `backgroundColors` are given. Leaving `type` out is not
   * enough, since it then becomes "primary".
   */
  backgroundImage?: string | null;
  /**
   * Colours the texts and the border of the button. Without it the colour comes from the look.
   */
  foregroundColor?: string | null;
  heading?: LabelText;
  description?: LabelText;
  /**
   * Without a label no button is drawn, even if `actionOnPress` is given.
   */
  actionLabel?: LabelText;
  /**
   * Without it the button does what `onPress` does.
   */
  actionOnPress?: () => void;
  /** Makes the whole card something to press. */
  onPress?: () => void;
  /** Stands behind the texts, at the right. */
  backdrop?: ReactNode;
  /**
   * With false the card gets a margin, round corners and a shadow.
   */
  fullWidth?: boolean;
  /** Draws a low row instead of a tall banner, where the content around the card matters more. */
  isSmall?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/**
 * For a card with a button in it: a pointer can press the whole card, the keyboard and screen readers only the button.
 */
const forPointers = { accessible: false, accessibilityRole: undefined, tabIndex: -1 } as const;

/** A banner with a heading, a text and something to do. */
export function ActionCard({
  type = 'primary',
  backgroundColors,
  backgroundImage,
  foregroundColor,
  heading,
  description,
  actionLabel,
  actionOnPress,
  onPress,
  backdrop,
  fullWidth = true,
  isSmall = false,
  testID,
  style,
}: Props) {
  const styles = useStyles();
  const palette = usePalette();
  // An inverse of #000 is taken to mean that the given colour is light.
  const hasLightInk = Boolean(foregroundColor) && getInvertColor(foregroundColor as string) === '#000';
  // A type picks its own look. With null, light texts get the dark-accented secondary look and
  // others the primary one, so there is a look to fall back on in either case.
  const look = (type && looks[type]) || (hasLightInk ? looks.secondary : looks.primary);
  const color = foregroundColor || palette[look.ink];
  // Null here means "draw the picture". With type null and a picture the result is null; with type
  // null and no picture it is the gradient of the look, so the card is never left without a
  // background.
  const gradient = backgroundColors ?? (type || !backgroundImage ? look.gradient.map((name) => palette[name]) : null);

  // Later layers lie over earlier ones: first the gradient, or the picture with its veil, then the
  // backdrop, then the texts. In a banner the backdrop is placed absolutely and lets touches
  // through; in a small card it becomes the first item of the row instead.
  const content = (
    <>
      {gradient ? (
        <LinearGradient
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          colors={gradient as [string, string]}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <>
          <Image uri={backgroundImage} title="" resizeMode="cover" style={StyleSheet.absoluteFill} />
          <LinearGradient
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            colors={getInvertColor(color) === '#000' ? veils.dark : veils.light}
            style={StyleSheet.absoluteFill}
          />
        </>
      )}
      {backdrop && !isSmall ? (
        <View pointerEvents="none" style={styles.backdrop}>
          {backdrop}
        </View>
      ) : null}
      <View style={isSmall ? styles.row : [styles.content, backdrop ? styles.beside : null]}>
        {isSmall && backdrop}
        <View style={isSmall ? styles.rowTexts : styles.texts}>
          <Label
            text={heading}
            numberOfLines={isSmall ? 2 : undefined}
            style={[isSmall ? styles.smallHeading : styles.heading, { color }]}
          />
          <Label
            text={description}
            numberOfLines={isSmall ? 2 : undefined}
            style={[isSmall ? styles.smallDescription : styles.description, { color }]}
          />
        </View>
        {actionLabel ? (
          <Touchable
            onPress={actionOnPress ?? onPress}
            hitSlop={isSmall ? 7 : 0}
            style={[styles.action, isSmall && styles.smallAction, { borderColor: color }]}
          >
            <Label
              text={actionLabel}
              numberOfLines={isSmall ? 2 : undefined}
              style={[styles.actionLabel, isSmall && styles.smallActionLabel, { color }]}
            />
          </Touchable>
        ) : null}
      </View>
    </>
  );
  // The caller's style comes last, so it can override the card's own.
  const frame = [styles.card, !fullWidth && styles.inset, style];
  // Without `onPress` the frame is a plain view, and just the button inside can be pressed.
  if (!onPress)
    return (
      <View testID={testID} style={frame}>
        {content}
      </View>
    );
  // With a button inside, the card steps back for the keyboard and screen readers, so they don't
  // meet two nested things to press.
  return (
    <Touchable {...(actionLabel ? forPointers : null)} testID={testID} onPress={onPress} style={frame}>
      {content}
    </Touchable>
  );
}

/**
 * The card clips what is drawn in it, which keeps the absolutely placed layers within its round
 * corners. `beside` narrows the texts to 76% so that the backdrop has room at the right. The small
 * button is at least 32 high, and its hitSlop of 7 on each side brings the area to press to 46, no
 * less than the 44 of the banner's button.
 */
const useStyles = themed(() => ({
  card: { overflow: 'hidden' },
  inset: { margin: Metrics.space2x, borderRadius: Metrics.radius4x, ...elevation(), overflow: 'hidden' },
  backdrop: { position: 'absolute', top: 0, right: 0 },
  content: { gap: Metrics.space1x, padding: Metrics.space3x },
  beside: { width: '76%' },
  texts: { gap: Metrics.space1x },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.space2x,
    minHeight: 52,
    paddingHorizontal: Metrics.space2x,
    paddingVertical: Metrics.space1x / 2,
  },
  rowTexts: { flex: 1 },
  smallHeading: { fontSize: textSize.text, lineHeight: 20, fontWeight: '600' },
  smallDescription: { fontSize: textSize.caption, lineHeight: 16 },
  smallActionLabel: { fontSize: textSize.caption, lineHeight: 15, textAlign: 'center' },
  smallAction: { alignSelf: 'center', minHeight: 32, maxWidth: '36%', marginTop: 0, paddingVertical: 2 },
  heading: { fontSize: textSize.heading, lineHeight: 24, fontWeight: '600' },
  description: { fontSize: textSize.body, lineHeight: 20 },
  action: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    minHeight: 44,
    marginTop: Metrics.space1x,
    paddingHorizontal: Metrics.space2x,
    borderWidth: 1,
    borderRadius: Metrics.radius3x,
  },
  actionLabel: { fontSize: textSize.body, fontWeight: '600' },
}));
