/*
 * Draws a horizontal strip of square photo tiles that slide in one after another, and tells on the
 * last tile how many more there are. `GalleryWidget` and `MenuWidget` put the same strip under
 * different headings, and each draws nothing when its feature is disabled. The strip holds no
 * state; a press goes to the caller's `onPress`.
 */
import { ScrollView, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Appear } from '../../kit/Appear';
import { FormattedMessage, useFormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { WidgetSection } from '../../kit/WidgetSection';
import { isDisabledFeature } from '../../shell/configs';
import { WidgetIds } from '../../shell/features';

const messages = messagesOf('app.components.PhotoWidget', {
  more: '+{remaining, number} More',
  photo: 'Photo {number, number}',
});
/**
 * The two headings belong to message groups of their own, apart from the texts of the strip.
 */
const gallery = messagesOf('app.components.GalleryWidget', { galleryHeading: 'Photos' });
const menu = messagesOf('app.components.MenuWidget', { menuHeading: 'Menu' });

/**
 * An address is also the React key of its tile, so a repeated one would give two tiles the same
 * key.
 */
type Props = {
  /** Addresses, each once. */
  data: string[];
  limit?: number;
  /**
   * The strip begins at the start of `data`, so `index` is valid in the full list as well.
   */
  onPress?: (address: string, index: number) => void;
};

/** The first pictures of many. */
export function PhotoWidget({ data, limit = 5, onPress }: Props) {
  const styles = useStyles();
  // Of 12 addresses with a limit of 5, five are shown and the fifth tile says "+7 More". With
  // three addresses nothing remains and no tile has a band. The tiles start 150 ms apart: the
  // first after 1000 ms, the fifth after 1600 ms.
  const shown = data.slice(0, limit);
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      {shown.map((address, index) => (
        <Appear key={address} from="right" duration={500} delay={1000 + 150 * index}>
          <Photo
            address={address}
            index={index}
            remaining={index === shown.length - 1 ? data.length - shown.length : 0}
            onPress={() => onPress?.(address, index)}
          />
        </Appear>
      ))}
    </ScrollView>
  );
}

/**
 * `remaining` is 0 for a tile that should have no band.
 */
type PhotoProps = { address: string; index: number; remaining: number; onPress: () => void };

function Photo({ address, index, remaining, onPress }: PhotoProps) {
  const styles = useStyles();
  // The label counts from 1, so the tile at index 0 is "Photo 1".
  const label = useFormattedMessage({ ...messages.photo, values: { number: index + 1 } });
  return (
    <Touchable accessibilityLabel={label} onPress={onPress} style={styles.tile}>
      <Image uri={address} title="defaultCover" resizeMode="cover" style={styles.picture} />
      {remaining > 0 && (
        <View style={styles.band}>
          <FormattedMessage {...messages.more} values={{ remaining }} numberOfLines={1} style={styles.more} />
        </View>
      )}
    </Touchable>
  );
}

export const GalleryWidget = (props: Props) =>
  isDisabledFeature(WidgetIds.GALLERY_WIDGET) ? null : (
    <WidgetSection heading={gallery.galleryHeading}>
      <PhotoWidget {...props} />
    </WidgetSection>
  );

export const MenuWidget = (props: Props) =>
  isDisabledFeature(WidgetIds.MENU_WIDGET) ? null : (
    <WidgetSection heading={menu.menuHeading}>
      <PhotoWidget {...props} />
    </WidgetSection>
  );

/**
 * `picture` fills the tile out of the layout flow, so `flex-end` moves only the band, to the lower
 * edge. The band comes later in the tile and so lies over the picture.
 */
const useStyles = themed((colors) => ({
  strip: { gap: Metrics.space2x, paddingHorizontal: Metrics.space2x, paddingVertical: Metrics.space1x },
  tile: {
    width: 120,
    height: 120,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.primary1Color,
  },
  picture: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0 },
  band: { padding: Metrics.space1x, backgroundColor: colors.overlayBlack },
  more: { fontSize: textSize.body, fontWeight: '600', textAlign: 'center', color: colors.white },
}));
