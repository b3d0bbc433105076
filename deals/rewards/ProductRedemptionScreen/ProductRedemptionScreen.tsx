/*
 * Lets the customer ask for a rewards product by giving contact details and choosing the card
 * whose points pay for it. The screen checks the product id from the route and mounts the form
 * when there is one. The form joins three sources: the product for display, the contact fields,
 * and the card list that it reads alongside the card selector. Submitting goes through
 * `useSendOnce`, which reports a refusal back to the form or, after success, leads on to the
 * product listing.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { useRewardAssociationList } from '../../common/cards/rewardAssociationList';
import { ContactFields } from '../../common/contact/ContactFields';
import { useContactForm } from '../../common/contact/useContactForm';
import { readId } from '../../common/products/ProductFrame';
import type { RewardProductRecord } from '../../common/products/record';
import { useSendOnce } from '../../common/sending/useSendOnce';
import { Button } from '../../kit/Button';
import { ErrorMessage } from '../../kit/ErrorMessage';
import { FormattedMessage, useFormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { LoadFailure } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { NoResult } from '../../kit/NoResult';
import { Screen } from '../../kit/Screen';
import { textSize } from '../../kit/Text';
import { useToastContext } from '../../kit/Toast';
import { themed } from '../../kit/theme';
import { goToInRewards as goTo, type ScreenProps } from '../../shell/navigation/types';
import { useRewardsProduct } from '../productDetail';
import { redeemProducts } from '../redeem';
import { RedeemAssociationsSelect } from './RedeemAssociationsSelect';

/**
 * `productInfo` holds nothing but the product's name, which is filled in when the message is
 * rendered.
 */
const messages = messagesOf('app.screens.ProductRedemptionScreen', {
  header: 'Redeem Points',
  redeeming: 'Redeeming',
  productInfo: '{name}',
  productFailed: 'This product could not be loaded.',
  name: 'Enter name',
  email: 'Enter email',
  phone: 'Enter contact number',
  invalidName: 'Please use letters, blanks and hyphens only.',
  invalidEmail: 'Invalid Email',
  invalidPhone: 'Invalid Phone Number',
  submitError: 'Error while submitting form',
  sent: 'Your request has been sent.',
});
/**
 * The button's label has its own scope, `ProductRedemptionPage`, while the other messages belong
 * to `ProductRedemptionScreen`.
 */
const { apply } = messagesOf('app.screens.ProductRedemptionPage', { apply: 'Submit' });

/**
 * `as const` keeps the names as literal types, so the contact form knows precisely which fields it
 * has. A field added here also needs its entry in `texts`.
 */
const fields = ['name', 'email', 'phone'] as const;
const texts = {
  name: { placeholder: messages.name, error: messages.invalidName },
  email: { placeholder: messages.email, error: messages.invalidEmail },
  phone: { placeholder: messages.phone, error: messages.invalidPhone },
};

/** The customer asks for a product and names the card that pays with its points. */
export function ProductRedemptionScreen({ navigation, route }: ScreenProps<{ productId: number | string }>) {
  const styles = useStyles();
  // The route may carry the id as a number or a string, or have no params at all. Without a usable
  // id the form isn't mounted, so its hooks can count on a number.
  const productId = readId(route.params?.productId);
  return (
    <Screen
      testID="productRedemptionScreen"
      navigation={navigation}
      title={messages.header}
      headerThreshold={0}
      contentContainerStyle={styles.content}
    >
      {productId ? <RedemptionForm productId={productId} navigation={navigation} /> : <NoResult />}
    </Screen>
  );
}

/**
 * The request needs the product's id and not its record. The fields therefore stay usable while
 * the product is loading or after it failed to load, and the failure has its own retry.
 */
function RedemptionForm({ productId, navigation }: Pick<ScreenProps, 'navigation'> & { productId: number }) {
  const styles = useStyles();
  const { data: product, error, reload } = useRewardsProduct(productId);
  const form = useContactForm(fields, { whileTyping: true });
  const [cardId, setCardId] = useState<number | string>();
  const cards = useRewardAssociationList();
  // The chosen id is checked against the current list instead of being taken as it is. If a reload
  // brings a list without that card, `cardId` still holds the old id, but the button is disabled
  // until another card is chosen.
  const isCardShown = cards.data.some(({ id }) => id === cardId);
  const toast = useToastContext();
  // The toast is given finished text, so the message is formatted here, where hooks may be called,
  // and not in `onSent`.
  const sent = useFormattedMessage(messages.sent);
  // The request's name contains the product, so product 12 gives "redeem 12" and a form for
  // product 15 has another name. A refusal reloads the cards, since their state may have changed.
  const { isSending, failure, submit } = useSendOnce({
    request: `redeem ${productId}`,
    phone: form.given.phone,
    header: messages.header,
    refused: messages.submitError,
    onRefused: cards.reload,
    onSent: () => {
      toast.show?.({ message: sent, delay: 3000, bottomOffset: 96 }); // above the listing's buttons
      // The listing takes the place of the form, so that Back doesn't lead to a form that was sent.
      const all = { categoryId: '_all', categoryName: 'All' };
      // With the routes home, productListing, form, the listing already lies beneath and `goTo` is
      // used. With home, detail, form, there is none, so `replace` puts the listing where the form
      // stood.
      const isBeneath = navigation.getState().routes.some(({ name }) => name === 'productListing');
      if (isBeneath) goTo(navigation, 'productListing', all);
      else navigation.replace('productListing', all);
    },
  });
  return (
    <View style={styles.form}>
      {product ? <Product product={product} /> : null}
      {error ? <LoadFailure message={messages.productFailed} onRetry={reload} /> : null}
      <ContactFields form={form} texts={texts} />
      <RedeemAssociationsSelect cardId={cardId} setCardId={setCardId} />
      {failure && <ErrorMessage msg={failure} />}
      <Button
        secondary
        label={apply}
        disabled={isSending || !form.isComplete || !isCardShown}
        onPress={() => {
          // The disabled button already demands a card from the list, but the type of `cardId`
          // still allows undefined, and this check narrows it. The promise isn't awaited, as its
          // outcome comes back through `failure` and `onSent`.
          if (cardId !== undefined)
            void submit(() => redeemProducts({ ...form.given, cardId, productIds: [productId] }));
        }}
      />
    </View>
  );
}

/**
 * The thumbnail is drawn twice: a blurred, cropped copy fills the frame, and the picture itself
 * lies over it. The backdrop must come first, because later siblings are drawn on top. Without a
 * thumbnail the whole frame is left out and the name remains.
 */
function Product({ product: { name, richContents } }: { product: RewardProductRecord }) {
  const styles = useStyles();
  const thumbnail = richContents?.thumbnail;
  return (
    <View style={styles.product}>
      <FormattedMessage {...messages.redeeming} style={styles.redeeming} />
      <FormattedMessage {...messages.productInfo} values={{ name }} numberOfLines={1} style={styles.name} />
      {thumbnail ? (
        <View style={styles.frame}>
          <Image uri={thumbnail} resizeMode="cover" blurRadius={10} style={styles.backdrop} />
          <Image uri={thumbnail} style={styles.picture} />
        </View>
      ) : null}
    </View>
  );
}

/**
 * `overflow: 'hidden'` cuts the absolutely placed backdrop at the frame's rounded corners.
 */
const useStyles = themed((colors) => ({
  content: { flexGrow: 1, backgroundColor: colors.white },
  form: { gap: Metrics.space2x, padding: Metrics.space2x },
  product: { alignItems: 'center', gap: 3 },
  redeeming: { fontSize: textSize.body, lineHeight: 20, color: colors.textGrey },
  name: { fontSize: textSize.heading, lineHeight: 26, fontWeight: '700', color: colors.textBlack },
  frame: {
    width: '90%',
    height: 200,
    overflow: 'hidden',
    marginVertical: Metrics.space2x,
    borderRadius: Metrics.radius4x,
    borderWidth: 1,
    borderColor: colors.primary2Color,
    backgroundColor: colors.white,
  },
  backdrop: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, opacity: 0.15 },
  // With this blend the white around a product doesn't cover the softened copy behind it.
  picture: { flex: 1, mixBlendMode: 'multiply' },
}));
