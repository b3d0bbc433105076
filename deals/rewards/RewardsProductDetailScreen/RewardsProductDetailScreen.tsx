/*
 * Shows one rewards product, named by the route's productId, with its pictures, its points on each
 * card, its description and similar products. ProductFrame gets the store entry and hands the
 * product to a render function, which spreads it over Summary, SimilarProducts and Footer. The
 * cards are read once at the top and passed down to both parts that show points. The parts are
 * components of their own because hooks may not be called inside the render function.
 */
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { text } from '../../../platform/read';
import { type RewardCardRecord, useRewardAssociationList } from '../../common/cards/rewardAssociationList';
import { GallerySlider } from '../../common/products/GallerySlider';
import { ProductFrame, readId } from '../../common/products/ProductFrame';
import { ProductPoints } from '../../common/products/ProductPoints';
import { type ProductParams, ProductsSlidingList } from '../../common/products/ProductsSlidingList';
import type { RewardProductRecord } from '../../common/products/record';
import { Tag } from '../../common/tags/Tag';
import { Button } from '../../kit/Button';
import { ButtonBar } from '../../kit/ButtonBar';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { MarkdownText } from '../../kit/MarkdownText';
import { Metrics } from '../../kit/metrics';
import { NoResult } from '../../kit/NoResult';
import { Screen } from '../../kit/Screen';
import { textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { WidgetSectionDefault } from '../../kit/WidgetSection';
import { Communications } from '../../shell/communications';
import { getConfigs, isDisabledFeature } from '../../shell/configs';
import { WidgetIds } from '../../shell/features';
import { goToInRewards as goTo, type ScreenProps } from '../../shell/navigation/types';
import { useRewardsProduct } from '../productDetail';
import { useSimilarProducts } from '../similarProducts';

/**
 * The patterns in braces carry the product's own name, which is put in as a value when the screen
 * renders. The title therefore has to be made anew for each product, by spreading the message and
 * adding values.
 */
const screenMessages = messagesOf('app.screens.ProductDetailScreen', {
  header: '{name}',
  similarProducts: '"Similar Products"',
});
const galleryMessages = messagesOf('app.components.GallerySlider', { heading: '{name}' });
const messages = messagesOf('app.components.ProductDetails', {
  noImages: 'No Images Available',
  titleLabel: '{titleLabel}',
  tagLabel: 'Code: {code}',
  shortDescription: '{description}',
  descriptionHeading: 'Product Detail',
  call: 'Call',
  applyNow: 'Apply',
});

/**
 * Each parameter may be missing, since the screen can be opened without them; the empty object
 * used in that case makes both productId and city undefined.
 */
type Params = Partial<ProductParams> & { city?: string };

/** A product with the points that it costs on each card. */
export function RewardsProductDetailScreen({ navigation, route }: ScreenProps<Params>) {
  const styles = useStyles();
  const { productId, city } = route.params ?? {};
  // The same id goes to the frame and to the product hook. Where it is undefined the hook is still
  // called, as the order of hooks requires, but it gets null for its key and requests nothing.
  const wanted = readId(productId);
  const cards = useRewardAssociationList();
  return (
    <ProductFrame testID="productDetail" navigation={navigation} id={wanted} entry={useRewardsProduct(wanted)}>
      {(product) => {
        // The gallery has three cases. A missing one shows the notice, which brings its own space
        // under the header. An empty array still counts as present, so the slider is drawn and the
        // content gets the underHeader padding. With pictures there is no padding, and they reach
        // up behind the header. The comparison with 0 is false for undefined, which keeps the
        // notice from being pushed down twice.
        const { id, name, richContents } = product;
        const title = { ...screenMessages.header, values: { name } };
        return (
          <Screen
            testID="productDetail"
            navigation={navigation}
            title={title}
            headerThreshold={200}
            headerVisibilityThreshold={200}
            contentContainerStyle={[styles.content, richContents?.gallery?.length === 0 && styles.underHeader]}
            footer={<Footer productId={id} navigation={navigation} />}
          >
            {richContents?.gallery ? (
              <GallerySlider
                navigation={navigation}
                images={richContents.gallery}
                title={{ ...galleryMessages.heading, values: { name } }}
              />
            ) : (
              <View style={styles.noImages}>
                <NoResult message={messages.noImages} />
              </View>
            )}
            <Summary product={product} associations={cards.data} />
            <SimilarProducts product={product} city={text(city)} associations={cards.data} navigation={navigation} />
          </Screen>
        );
      }}
    </ProductFrame>
  );
}

/**
 * What Summary and SimilarProducts share. The associations are the loaded cards, against which the
 * points of a product are shown.
 */
type PartProps = { product: RewardProductRecord; associations: RewardCardRecord[] };

/**
 * Draws the name and the points for each product, but the code, the short text and the description
 * only where they hold something, so an absent or empty one leaves no bare label or heading
 * behind. The description stands outside the padded block because its section has a heading and
 * spacing of its own.
 */
function Summary({ product, associations }: PartProps) {
  const styles = useStyles();
  const { name, code, shortDescription, description, points } = product;
  return (
    <>
      <View style={styles.summary}>
        <FormattedMessage
          {...messages.titleLabel}
          values={{ titleLabel: name }}
          numberOfLines={2}
          accessibilityRole="header"
          style={styles.name}
        />
        {code ? <Tag type="accent" label={{ ...messages.tagLabel, values: { code } }} style={styles.code} /> : null}
        {shortDescription ? (
          <FormattedMessage
            {...messages.shortDescription}
            values={{ description: shortDescription }}
            style={styles.lead}
          />
        ) : null}
        <ProductPoints data={points} associations={associations} showBreakdown />
      </View>
      {description ? (
        <WidgetSectionDefault heading={messages.descriptionHeading}>
          <View style={styles.description}>
            <MarkdownText>{description}</MarkdownText>
          </View>
        </WidgetSectionDefault>
      ) : null}
    </>
  );
}

/**
 * Needs the brand of the product to find others like it. The city is optional: when undefined, it
 * becomes null in the request through the default of useSimilarProducts.
 */
function SimilarProducts({
  product: { id, brandId },
  city,
  associations,
  navigation,
}: PartProps & Pick<ScreenProps, 'navigation'> & { city?: string }) {
  // The hook has to run before the early return, so that the number of hooks stays the same when
  // the brand appears or goes. Without a brand it asks for nothing, and the next line leaves out
  // the whole section. A brandId of 0 still counts as a brand, because the test is for undefined.
  const similar = useSimilarProducts(id, brandId, city);
  if (brandId === undefined) return null;
  return (
    <ProductsSlidingList
      heading={screenMessages.similarProducts}
      list={similar}
      associations={associations}
      onPress={(params) => goTo(navigation, 'productDetail', params)}
    />
  );
}

/**
 * Offers a call and, unless the REWARDS_APPLY feature is disabled, the way to redeem this product.
 * Both buttons have flex, so the call button takes the whole bar when it stands alone. The id
 * comes from the loaded product and not from the route.
 */
function Footer({ productId, navigation }: Pick<ScreenProps, 'navigation'> & { productId: number }) {
  return (
    <ButtonBar isRaised>
      <Button
        flex
        icon="phone"
        label={messages.call}
        // A phone number of digits alone arrives from the configuration as a number, not as a text.
        onPress={() => void Communications.call(text(getConfigs('phoneNumber')))}
      />
      {!isDisabledFeature(WidgetIds.REWARDS_APPLY) && (
        <Button
          flex
          secondary
          label={messages.applyNow}
          onPress={() => goTo(navigation, 'productRedemption', { productId })}
        />
      )}
    </ButtonBar>
  );
}

/**
 * The top padding of 0 is the ground on which underHeader is laid: it comes later in the style
 * array and so wins. The bottom padding adds Metrics.bottomSpacing to a fixed 80.
 */
const useStyles = themed((colors) => ({
  content: { paddingTop: 0, paddingBottom: 80 + Metrics.bottomSpacing, backgroundColor: colors.white },
  // Without pictures the back button would stand over the product's name.
  underHeader: { paddingTop: Metrics.headerHeight },
  noImages: { paddingTop: Metrics.headerHeight, backgroundColor: colors.primary1Color },
  summary: { gap: Metrics.space2x, padding: Metrics.space2x },
  name: {
    paddingBottom: Metrics.space2x,
    borderBottomWidth: 1,
    borderBottomColor: colors.primary2Color,
    fontSize: textSize.title,
    lineHeight: 28,
    fontWeight: '700',
    color: colors.textBlack,
  },
  code: { alignSelf: 'flex-start' },
  lead: { fontSize: textSize.text, lineHeight: 23, color: colors.textBlack },
  description: { paddingHorizontal: Metrics.space2x },
}));
