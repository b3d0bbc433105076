/*
 * Puts together the head of a product's page: the pictures or a notice that there are none, then
 * the name, then the price. It holds no state and only picks the pictures from the product,
 * leaving the slider to open them on the whole screen.
 */
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Metrics } from '../../kit/metrics';
import { NoResult } from '../../kit/NoResult';
import { Text, textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import type { Navigation } from '../../shell/navigation/types';
import { GallerySlider } from './GallerySlider';
import { PriceLabel } from './PriceLabel';
import type { ProductRecord } from './record';

const messages = messagesOf('installment.screens.ProductDetailScreen', { noImages: 'No images available' });

type Props = {
  product: ProductRecord;
  navigation: Pick<Navigation, 'navigate'>;
  /**
   * When false, both the slider and the notice about missing pictures are left out.
   */
  showGallery?: boolean;
};

/** How a product looks, what it is called and what it costs. */
export function ProductIntro({ product, navigation, showGallery = true }: Props) {
  const styles = useStyles();
  // The empty default lets a product without `richContents` be taken apart without throwing.
  const { name, price, richContents: { gallery, thumbnail } = {} } = product;
  // The thumbnail stands in only where there is no gallery at all. A gallery that is given but
  // empty stays empty and leads to the notice.
  const images = gallery ?? (thumbnail ? [thumbnail] : []);
  return (
    <View>
      {showGallery &&
        (images.length ? (
          <GallerySlider navigation={navigation} images={images} title={name} />
        ) : (
          <View style={styles.noImages}>
            <NoResult message={messages.noImages} />
          </View>
        ))}
      <View style={styles.title}>
        <Text accessibilityRole="header" style={styles.name}>
          {name}
        </Text>
      </View>
      <View style={styles.price}>
        <PriceLabel price={price} />
      </View>
    </View>
  );
}

/**
 * The notice is as high as a slide of `GallerySlider`, so the name begins at the same height
 * either way. The price's margin of -13 is about half of the 25 high pill, which centres it on the
 * title's lower border.
 */
const useStyles = themed((colors) => ({
  noImages: {
    height: Metrics.screenWidth,
    justifyContent: 'center',
    paddingTop: Metrics.statusBarHeight,
    backgroundColor: colors.primaryColorDark,
  },
  title: {
    paddingHorizontal: Metrics.space2x,
    paddingTop: Metrics.space2x,
    paddingBottom: Metrics.space3x,
    borderBottomWidth: 1,
    borderBottomColor: colors.primary2Color,
    backgroundColor: colors.white,
  },
  name: { fontSize: textSize.title, lineHeight: 28, fontWeight: '600', color: colors.textBlack },
  // Lies on the line below the name.
  price: { alignSelf: 'flex-end', marginTop: -13, marginRight: Metrics.space2x },
}));
