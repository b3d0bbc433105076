import { Appear } from './Appear';
import { elevation } from './elevation';
import { Icon } from './Icon';
import { Image, type ImageProps } from './Image';
import { Label, type LabelText } from './Label';
import { Metrics } from './metrics';
import { textSize } from './Text';
import { Touchable } from './Touchable';
import { themed } from './theme';

type Props = {
  icon?: string;
  iconFont?: 'feather' | 'simpleLine';
  /** Stands in the icon's place. */
  image?: Pick<ImageProps, 'title' | 'uri'> | null;
  label: LabelText;
  /** The place in its row: the tiles come in one after the other. */
  index: number;
  /** The share of the row. */
  flex?: number;
  /** Has a row nearly to itself. */
  isLarge?: boolean;
  onPress?: () => void;
};

/** A small tile that leads straight to something often wanted. */
export function ShortcutButton({ icon = '', iconFont, image, label, index, flex, isLarge, onPress }: Props) {
  const styles = useStyles();
  return (
    <Appear from="right" duration={300} delay={500 + 150 * index} style={{ flex }}>
      <Touchable onPress={onPress} style={[styles.tile, isLarge && styles.large]}>
        {image ? (
          <Image {...image} style={styles.picture} />
        ) : (
          <Icon name={icon} font={iconFont} size={24} style={styles.icon} />
        )}
        <Label text={label} numberOfLines={2} maxFontSizeMultiplier={1.3} style={styles.label} />
      </Touchable>
    </Appear>
  );
}

const useStyles = themed((colors) => ({
  tile: {
    flex: 1,
    alignItems: 'center',
    gap: Metrics.space1x,
    paddingVertical: Metrics.space2x,
    paddingHorizontal: 2,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.white,
    ...elevation(2),
  },
  large: { justifyContent: 'center', gap: Metrics.space2x, minHeight: 132 },
  icon: { color: colors.accentColor },
  picture: { width: '100%', maxWidth: 100, height: 24 },
  label: {
    fontSize: textSize.caption,
    lineHeight: 16,
    fontWeight: '600',
    textAlign: 'center',
    color: colors.textBlack,
  },
}));
