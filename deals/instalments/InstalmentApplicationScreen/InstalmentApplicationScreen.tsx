import { useRef, useState } from 'react';
import type { TextInput as NativeInput } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { number } from '../../../platform/read';
import { useInstalmentCards } from '../../common/cards/instalmentCards';
import { ApplicationFrame, applicationTexts } from '../../common/contact/ApplicationFrame';
import { useContactForm } from '../../common/contact/useContactForm';
import { useInstalmentProduct } from '../../common/products/instalmentProduct';
import { ProductFrame, readId } from '../../common/products/ProductFrame';
import { ProductIntro } from '../../common/products/ProductIntro';
import type { InstalmentProductRecord } from '../../common/products/record';
import { askInstalments } from '../../common/products/services';
import type { ScreenProps } from '../../shell/navigation/types';
import { useProductPlans } from '../productPlans';
import { plansFor } from '../productPlans/plans';
import { InstalmentCardSelect, InstalmentPlanSelect } from './pickers';

const messages = messagesOf('instalment.screens.ApplicationScreen', {
  ...applicationTexts,
  cnicLabel: 'Your CNIC Number:',
  cnicPlaceholder: 'Enter your valid CNIC number',
  cnicError: 'Invalid CNIC number',
});

const fields = ['name', 'email', 'phone', 'cnic'] as const;

const NONE = -1;

type Params = { productId: number | string; tenure: number; cardId: number };

/** The customer applies for a product with a card and one of its plans. */
export function InstalmentApplicationScreen({ navigation, route }: ScreenProps<Params>) {
  const { productId, tenure, cardId } = route.params ?? {};
  const id = readId(productId);
  const entry = useInstalmentProduct(id);
  return (
    <ProductFrame testID="applicationScreen" navigation={navigation} title={messages.header} id={id} entry={entry}>
      {(product) => (
        <Application
          product={product}
          reload={entry.reload}
          navigation={navigation}
          chosen={{ tenure: number(tenure) ?? 6, cardId: number(cardId) ?? NONE }}
        />
      )}
    </ProductFrame>
  );
}

type Props = Pick<ScreenProps, 'navigation'> & {
  product: InstalmentProductRecord;
  reload: () => void;
  chosen: { tenure: number; cardId: number };
};

function Application({ product, reload, navigation, chosen }: Props) {
  const [{ tenure, cardId }, setChoice] = useState(chosen);
  // The card or plan may be gone since it was chosen. Nobody should apply with one that the form doesn't show.
  const cards = useInstalmentCards();
  const isCardShown = cards.data.some(({ id }) => id === cardId);
  const offered = useProductPlans(product);
  const plans = plansFor(offered.data, cardId)?.plans;
  const isPlanShown = Boolean(plans?.some(({ months }) => months === tenure));
  const form = useContactForm(fields);
  const firstField = useRef<NativeInput>(undefined);
  const { id: productId } = product;
  const send = () => {
    const user = { ...form.given, name: form.values.name }; // the name exactly as it was entered
    return askInstalments('product/apply', { productId, cardId, tenure, user });
  };
  return (
    <ApplicationFrame
      testID="applicationScreen"
      navigation={navigation}
      messages={messages}
      form={form}
      firstRef={(input) => {
        firstField.current = input;
      }}
      request={`apply ${productId}`}
      send={send}
      onRefused={() => {
        for (const source of [{ reload }, offered, cards]) source.reload();
      }}
      isReady={isCardShown && isPlanShown}
    >
      <ProductIntro product={product} navigation={navigation} showGallery={false} />
      <InstalmentCardSelect
        cardId={cardId}
        onChange={({ id }) => {
          if (id !== cardId) setChoice({ cardId: Number(id), tenure: NONE });
        }}
      />
      {cardId !== NONE && (
        <InstalmentPlanSelect
          product={product}
          cardId={cardId}
          tenure={tenure}
          onChange={(months) => {
            setChoice({ cardId, tenure: months });
            firstField.current?.focus();
          }}
        />
      )}
    </ApplicationFrame>
  );
}
