import { ScrollView, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { useInstalmentProduct } from '../../common/products/instalmentProduct';
import { ProductFrame, readId } from '../../common/products/ProductFrame';
import { ProductIntro } from '../../common/products/ProductIntro';
import { type ProductParams, ProductsSlidingList } from '../../common/products/ProductsSlidingList';
import { GradientFooter } from '../../kit/GradientFooter';
import { Image } from '../../kit/Image';
import { MarkdownText } from '../../kit/MarkdownText';
import { Metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { Text, textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { WidgetSectionDefault } from '../../kit/WidgetSection';
import { goToInInstalments as goTo, type ScreenProps } from '../../shell/navigation/types';
import { useRelatedProducts, useSimilarProducts } from '../otherProducts';
import { InstallmentTable } from './InstallmentTable';

const messages = messagesOf('installment.screens.ProductDetailScreen', {
  productDescriptionHeading: 'Little more',
  associationsHeading: 'Available on',
  relatedHeading: 'Related Products',
  similarHeading: 'Similar Products',
  applyLabel: 'Apply Now',
});

/** A product with the ways to pay for it month by month. */
export function InstalmentProductDetailScreen({ navigation, route }: ScreenProps<ProductParams>) {
  const styles = useStyles();
  const id = readId(route.params?.productId);
  return (
    <ProductFrame testID="productDetailScreen" navigation={navigation} id={id} entry={useInstalmentProduct(id)}>
      {(product) => {
        const { id: productId, name, shortDescription, specs, description, associations } = product;
        return (
          <Screen
            testID="productDetailScreen"
            navigation={navigation}
            title={name}
            headerThreshold={200}
            headerVisibilityThreshold={200}
            contentContainerStyle={styles.content}
            footer={
              <GradientFooter
                label={messages.applyLabel}
                icon="arrow-right"
                onPress={() => goTo(navigation, 'application', { productId })}
              />
            }
          >
            <ProductIntro product={product} navigation={navigation} />
            {shortDescription ? (
              <View style={styles.text}>
                <MarkdownText>{shortDescription}</MarkdownText>
              </View>
            ) : null}
            {specs && <ProductSpecsStrip specs={specs} />}
            {description ? (
              <WidgetSectionDefault heading={messages.productDescriptionHeading}>
                <View style={styles.text}>
                  <MarkdownText>{description}</MarkdownText>
                </View>
              </WidgetSectionDefault>
            ) : null}
            <InstallmentTable
              product={product}
              onSelect={(plan) => goTo(navigation, 'application', { productId, ...plan })}
            />
            {associations && (
              <WidgetSectionDefault heading={messages.associationsHeading}>
                <View style={styles.cards}>
                  {associations.map((image) => (
                    <Image key={image} uri={image} title="logoThumb" style={styles.card} />
                  ))}
                </View>
              </WidgetSectionDefault>
            )}
            <OtherProducts productId={productId} navigation={navigation} />
          </Screen>
        );
      }}
    </ProductFrame>
  );
}

const ProductSpecsStrip = ({ specs }: { specs: [name: string, value: string][] }) => {
  const styles = useStyles();
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.specs}>
      {specs.map(([name, value]) => (
        <View key={name} style={styles.spec}>
          <Text numberOfLines={1} style={styles.specValue}>
            {value}
          </Text>
          <Text numberOfLines={1} style={styles.specName}>
            {name}
          </Text>
        </View>
      ))}
    </ScrollView>
  );
};

/** Strips that are there only when they have something to show. */
function OtherProducts({ productId, navigation }: Pick<ScreenProps, 'navigation'> & { productId: number }) {
  const strips = [
    { heading: messages.relatedHeading, list: useRelatedProducts(productId) },
    { heading: messages.similarHeading, list: useSimilarProducts(productId) },
  ];
  return strips.map(
    ({ heading, list }) =>
      (list.data.length > 0 || Boolean(list.error)) && (
        <ProductsSlidingList
          key={heading.id}
          heading={heading}
          list={list}
          onPress={(params) => goTo(navigation, 'productDetail', params)}
        />
      ),
  );
}

const useStyles = themed((colors) => ({
  content: {
    minHeight: '100%',
    paddingTop: 0,
    paddingBottom: 90 + Metrics.bottomSpacing,
    backgroundColor: colors.white,
  },
  text: { paddingHorizontal: Metrics.space2x },
  specs: { gap: Metrics.space1x, padding: Metrics.space2x },
  spec: {
    minWidth: 96,
    alignItems: 'center',
    padding: Metrics.space2x,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.primaryColor,
  },
  specValue: { fontSize: textSize.heading, lineHeight: 24, fontWeight: '700', color: colors.textBlack },
  specName: { fontSize: textSize.caption, lineHeight: 16, color: colors.textGrey },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: Metrics.space2x, paddingHorizontal: Metrics.space2x },
  card: { width: 50, height: 50 },
}));
