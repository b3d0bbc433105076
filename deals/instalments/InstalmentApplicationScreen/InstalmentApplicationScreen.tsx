import { useRef, useState } from 'react';
import { KeyboardAvoidingView, type TextInput as NativeInput, Platform, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { number } from '../../../platform/read';
import { ContactFields } from '../../common/contact/ContactFields';
import { SendingOverlay } from '../../common/contact/SendingOverlay';
import { useContactForm } from '../../common/contact/useContactForm';
import { useInstalmentProduct } from '../../common/products/instalmentProduct';
import { ProductFrame, readId } from '../../common/products/ProductFrame';
import { ProductIntro } from '../../common/products/ProductIntro';
import type { InstalmentProductRecord } from '../../common/products/record';
import { askInstalments } from '../../common/products/services';
import { useSendOnce } from '../../common/sending/useSendOnce';
import { stepBack } from '../../kit/BackButton';
import { Button } from '../../kit/Button';
import { ErrorMessage } from '../../kit/ErrorMessage';
import { Metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { themed } from '../../kit/theme';
import type { ScreenProps } from '../../shell/navigation/types';
import { InstalmentCardSelect, InstalmentPlanSelect } from './pickers';

const messages = messagesOf('instalment.screens.ApplicationScreen', {
  header: 'Applying',
  nameLabel: 'Your Good Name:',
  namePlaceholder: 'Enter your full name',
  nameError: 'Invalid name',
  emailLabel: 'Your Email Address:',
  emailPlaceholder: 'Example: name@example.com',
  emailError: 'Invalid email address',
  phoneLabel: 'Your Contact Number:',
  phonePlaceholder: 'Format: 03XXXXXXXXX',
  phoneError: 'Invalid number',
  cnicLabel: 'Your CNIC Number:',
  cnicPlaceholder: 'Enter your valid CNIC number',
  cnicError: 'Invalid CNIC number',
  apply: 'Send Application',
  refused: 'Your application could not be sent. Please try again.',
});

const fields = ['name', 'email', 'phone', 'cnic'] as const;
const texts = {
  name: { label: messages.nameLabel, placeholder: messages.namePlaceholder, error: messages.nameError },
  email: { label: messages.emailLabel, placeholder: messages.emailPlaceholder, error: messages.emailError },
  phone: { label: messages.phoneLabel, placeholder: messages.phonePlaceholder, error: messages.phoneError },
  cnic: { label: messages.cnicLabel, placeholder: messages.cnicPlaceholder, error: messages.cnicError },
};

const NONE = -1;

type Params = { productId: number | string; tenure: number; cardId: number };

/** The customer applies for a product with a card and one of its plans. */
export function InstalmentApplicationScreen({ navigation, route }: ScreenProps<Params>) {
  const { productId, tenure, cardId } = route.params ?? {};
  return (
    <ProductFrame testID="applicationScreen" navigation={navigation} entry={useInstalmentProduct(readId(productId))}>
      {(product) => (
        <Application
          product={product}
          navigation={navigation}
          chosen={{ tenure: number(tenure) ?? 6, cardId: number(cardId) ?? NONE }}
        />
      )}
    </ProductFrame>
  );
}

type Props = Pick<ScreenProps, 'navigation'> & {
  product: InstalmentProductRecord;
  chosen: { tenure: number; cardId: number };
};

function Application({ product, navigation, chosen }: Props) {
  const styles = useStyles();
  const [choice, setChoice] = useState(chosen);
  const form = useContactForm(fields);
  const firstField = useRef<NativeInput>(undefined);
  const { isSending, isSent, failure, submit } = useSendOnce({
    request: `apply ${product.id}`,
    header: messages.header,
    refused: messages.refused,
  });
  const { tenure, cardId } = choice;
  const isReady = form.isComplete && form.hasBegun && cardId !== NONE && tenure !== NONE;
  const send = () =>
    submit(() => askInstalments('product/apply', { productId: product.id, cardId, tenure, user: form.values }));
  return (
    <View style={fill}>
      <KeyboardAvoidingView behavior={Platform.OS === 'ios' ? 'padding' : undefined} style={fill}>
        <Screen
          testID="applicationScreen"
          navigation={navigation}
          title={messages.header}
          headerThreshold={0}
          contentContainerStyle={styles.content}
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
          <View style={styles.form}>
            <ContactFields
              form={form}
              texts={texts}
              isMasked
              firstRef={(input) => {
                firstField.current = input;
              }}
            />
            {failure && <ErrorMessage msg={failure} fullWidth />}
            {isReady && (
              <Button
                secondary
                label={messages.apply}
                disabled={isSending}
                onPress={() => void send()}
                buttonStyle={styles.send}
              />
            )}
          </View>
        </Screen>
      </KeyboardAvoidingView>
      <SendingOverlay submitting={isSending} contactSend={isSent} prompt onEnd={() => stepBack(navigation)} />
    </View>
  );
}

const fill = { flex: 1 } as const;

const useStyles = themed((colors) => ({
  content: { flexGrow: 1, paddingTop: Metrics.headerHeight, backgroundColor: colors.white },
  form: { gap: Metrics.space2x, padding: Metrics.space2x },
  send: { alignSelf: 'center', minWidth: Metrics.screenWidth / 2 },
}));
