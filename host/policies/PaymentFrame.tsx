import type { ReactNode } from 'react';
import { defineMessages } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Button } from '../kit/Button';
import { colors } from '../kit/colors';
import { FormattedMessage } from '../kit/FormattedMessage';
import { LoadingOverlay } from '../kit/LoadingOverlay';
import { metrics } from '../kit/metrics';
import { Screen } from '../kit/Screen';
import type { Navigation } from '../shell/navigation/types';
import { useCurrentPayment } from './payment';

const scope = 'app.components.PaymentFrame';
const messages = defineMessages({
  nothingDue: { id: `${scope}.nothingDue`, defaultMessage: 'There is nothing to pay at the moment.' },
  error: { id: `${scope}.error`, defaultMessage: 'We could not load your payments. Nothing was charged.' },
  retry: { id: `${scope}.retry`, defaultMessage: 'Try again' },
});

type Props = { testID: string; navigation: Navigation; headerTitle: ReactNode; children: ReactNode };

/** A screen about what can be paid: loading, failed, with nothing to pay, or with its content. */
export function PaymentFrame({ children, ...screen }: Props) {
  const { data, error, fetching, submitting, load } = useCurrentPayment();
  return (
    <Screen {...screen} overlay={(fetching || submitting) && <LoadingOverlay />}>
      {data?.length
        ? children
        : !fetching && (
            <View style={styles.state}>
              <FormattedMessage {...(error ? messages.error : messages.nothingDue)} style={styles.text} />
              {error && (
                <Button label={<FormattedMessage {...messages.retry} isFragment />} type="secondary" onPress={load} />
              )}
            </View>
          )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  state: { margin: metrics.space5x, gap: metrics.space3x },
  text: { fontSize: metrics.fontInput, lineHeight: 24, textAlign: 'center', color: colors.textGrey },
});
