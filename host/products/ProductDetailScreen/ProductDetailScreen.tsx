/*
 * Shows one product, found by the route's `productId` and the chosen family. The screen picks
 * between the product, a loader and two notices: one for a product that is missing from a loaded
 * list, which leads to the products, and one for a list that could not be had, which offers a
 * reload. The product itself has a cover, a description, feature pictures, and buttons to download
 * its file, ask for an advisor or share.
 */
import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Button } from '../../kit/Button';
import { Card } from '../../kit/Card';
import { colors } from '../../kit/colors';
import { elevation } from '../../kit/elevation';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { Loader } from '../../kit/Loader';
import { metrics } from '../../kit/metrics';
import { Notice } from '../../kit/Notice';
import { Screen } from '../../kit/Screen';
import { launchURL, share } from '../../shell/deviceActions';
import { goTo, type Navigation, type ScreenProps } from '../../shell/navigation/types';
import { useFamily } from '../../shell/preferences';
import { type ProductDetailRecord, useProductDetail } from '../productDetail';

const messages = messagesOf('app.screens.ProductDetailScreen', {
  header: 'Product Detail',
  featuresHeading: 'Product Features',
  downloadLabel: 'Download',
  advisorLabel: 'Send an Advisor',
  shareLabel: 'Share',
  failed: 'This product could not be loaded.',
  notFound: 'This product is not on offer.',
  products: 'See our products',
});

export default function ProductDetailScreen({ navigation, route }: ScreenProps<{ productId: string | number }>) {
  const { type } = useFamily();
  // `data` is this product and `list` what was loaded to find it in; both are needed to tell an
  // unknown product from a failed load. The route may lack params, hence the optional chaining.
  const { data, list, fetching, reload } = useProductDetail({ id: route.params?.productId, type });
  // True when the list has any entries, not when this product is among them. With five products
  // loaded and no `data`, the 'not on offer' notice shows; with an empty or absent list, the
  // failure notice does, provided a family is chosen.
  const isKnown = Boolean(list?.length);
  return (
    <Screen testID="productDetailScreen" navigation={navigation} headerTitle={data?.prod_name || messages.header}>
      {data && <Product {...data} navigation={navigation} />}
      {!data && fetching && <Loader />}
      {!data && !fetching && isKnown && (
        <Notice
          picture="insurancePlan"
          message={messages.notFound}
          label={messages.products}
          onPress={() => goTo(navigation, 'products')}
        />
      )}
      {type && !fetching && !isKnown && <Notice message={messages.failed} onPress={reload} />}
    </Screen>
  );
}

/**
 * Turns one comma-separated string into image addresses: 'a.png, b.png,' loses its space, is split
 * into 'a.png', 'b.png' and '', and the empty last piece is dropped. An undefined string gives an
 * empty list, which also hides the features' heading.
 */
const addressesOf = (features = '') => features.replace(/ /g, '').split(',').filter(Boolean);

/**
 * `navigation` is taken out first, so `product` holds just the record's fields.
 */
function Product({ navigation, ...product }: ProductDetailRecord & { navigation: Navigation }) {
  // Renamed to the parameters that the advisor form reads from its route, so the form opens with
  // this product as its plan.
  const { prod_id: planId, prod_name: planName, prod_file_url: file = '' } = product;
  const features = addressesOf(product.prod_features);
  return (
    <>
      <Image uri={product.prod_image} resizeMode="cover" style={styles.cover} />
      <Card heading={product.prod_header} description={product.prod_description} />
      {features.length > 0 && (
        <>
          <FormattedMessage {...messages.featuresHeading} accessibilityRole="header" style={styles.heading} />
          <View style={styles.features}>
            {features.map((uri) => (
              <View key={uri} style={styles.frame}>
                <Image uri={uri} style={styles.feature} />
              </View>
            ))}
          </View>
        </>
      )}
      <View style={styles.actions}>
        <Button flex type="tertiary" label={messages.downloadLabel} onPress={() => launchURL(file)} />
        <Button
          type="secondary"
          label={messages.advisorLabel}
          onPress={() => goTo(navigation, 'sendAdvisor', { planId, planName })}
        />
        <Button flex label={messages.shareLabel} onPress={() => share()} />
      </View>
    </>
  );
}

/**
 * The cover's height is 0.33 of its width, so 300 points across give 99 down, and the room is held
 * before the picture has loaded. The negative top margin draws it upwards by `space2x`.
 */
const styles = StyleSheet.create({
  cover: { width: '100%', aspectRatio: 1 / 0.33, marginTop: -metrics.space2x, backgroundColor: colors.primary2Color },
  heading: { margin: metrics.space2x, fontSize: metrics.fontHeading, fontWeight: '500', color: colors.textBlack },
  features: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: metrics.space2x },
  frame: { borderRadius: metrics.radius3x, backgroundColor: colors.white, ...elevation(2) },
  feature: { width: 80, height: 80 },
  actions: { flexDirection: 'row', margin: metrics.space1x, marginTop: metrics.space4x },
});
