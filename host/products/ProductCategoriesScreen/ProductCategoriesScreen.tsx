/*
 * Loads the categories for the chosen family and shows them as a carousel, followed by a card that
 * leads to the advisor form. Picking a category stores its id, which opens the product list over
 * the screen; picking a product there closes the list and navigates to its details. The loader and
 * the failure notice appear only while there are no categories to show, so a reload or a late
 * error leaves the carousel in place.
 */
import { useState } from 'react';
import { messagesOf } from '../../../platform/messages';
import { Card } from '../../kit/Card';
import { Loader } from '../../kit/Loader';
import { Notice } from '../../kit/Notice';
import { Screen } from '../../kit/Screen';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { useFamily } from '../../shell/preferences';
import { useProductCategories } from '../productCategories';
import { CategoryCarousel } from './CategoryCarousel';
import { ProductListModal } from './ProductListModal';

const messages = messagesOf('app.screens.ProductCategoriesScreen', {
  header: 'Products',
  assistanceHeading: 'Need advice on which financial planning is best suited to your life needs?',
  sendAdvisorLabel: 'Send an Advisor',
  failed: 'Our products could not be loaded.',
});

/** `onBackPress` and `isActive` come from the home tabs. */
type Props = ScreenProps & { onBackPress?: () => void; isActive?: boolean };

/** What the insurer offers, by category. */
export default function ProductCategoriesScreen({ navigation, onBackPress, isActive }: Props) {
  // Selects the categories and also keys the carousel, so another family gets a fresh one,
  // scrolled to the start.
  const { type } = useFamily();
  const { fetching, data = [], error, reload } = useProductCategories({ type });
  const [activeId, setActiveId] = useState<string>();
  // Looked up on each render, so the list shows the current record. If a reload no longer holds
  // that id, this is undefined and the list closes.
  const active = data.find(({ id }) => id === activeId);
  const close = () => setActiveId(undefined);
  return (
    <Screen
      testID="productCategoriesScreen"
      navigation={navigation}
      onBackPress={onBackPress}
      isActive={isActive}
      headerTitle={messages.header}
    >
      {fetching && !data.length && <Loader />}
      {data.length > 0 && <CategoryCarousel key={type} categories={data} onSelect={setActiveId} />}
      {Boolean(error) && !data.length && <Notice message={messages.failed} onPress={reload} />}
      <Card
        withElevation={false}
        heading={messages.assistanceHeading}
        actions={[
          {
            key: 'sendAdvisor',
            label: messages.sendAdvisorLabel,
            onPress: () => goTo(navigation, 'sendAdvisor'),
          },
        ]}
      />
      <ProductListModal
        category={active}
        onClose={close}
        onSelect={(productId) => {
          // Clears the selection before leaving, otherwise the list would still be open over this
          // screen on the way back.
          close();
          goTo(navigation, 'productDetail', { productId });
        }}
      />
    </Screen>
  );
}
