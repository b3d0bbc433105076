import type { ReactNode } from 'react';
import { messagesOf } from '../../../platform/messages';
import { number } from '../../../platform/read';
import type { LabelText } from '../../kit/Label';
import { LoadingCard } from '../../kit/Loader';
import { LoadFailure } from '../../kit/LoadFailure';
import { NoResult } from '../../kit/NoResult';
import { Screen } from '../../kit/Screen';
import type { ScreenProps } from '../../shell/navigation/types';

const messages = messagesOf('app.components.ProductFrame', { failed: 'This product could not be loaded.' });

/** An id as a route brings it: a whole number, or nothing. */
export function readId(value: unknown): number | undefined {
  const id = number(value);
  return id && Number.isInteger(id) ? id : undefined;
}

type Props<Product> = Pick<ScreenProps, 'navigation'> & {
  testID: string;
  entry: { data: Product | undefined; fetching: boolean; error: unknown; reload: () => void };
  /** Says that it could not be loaded. */
  failed?: LabelText;
  children: (product: Product) => ReactNode;
};

/** The screen of one product or card, also while there is none. */
export function ProductFrame<Product>({
  testID,
  navigation,
  entry,
  failed = messages.failed,
  children,
}: Props<Product>) {
  const { data, fetching, error, reload } = entry;
  if (data) return children(data);
  return (
    <Screen testID={testID} navigation={navigation} title=" " headerThreshold={0}>
      {fetching ? <LoadingCard /> : error ? <LoadFailure message={failed} onRetry={reload} /> : <NoResult />}
    </Screen>
  );
}
