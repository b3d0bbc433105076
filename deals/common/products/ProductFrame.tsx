import type { ReactNode } from 'react';
import { messagesOf } from '../../../platform/messages';
import { number } from '../../../platform/read';
import type { LabelText } from '../../kit/Label';
import { LoadState } from '../../kit/LoadState';
import { Metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { themed } from '../../kit/theme';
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
  /** What the screen is called already; without it the header comes later, as above a page that begins with pictures. */
  title?: LabelText;
  /** Says that it could not be loaded. */
  failed?: LabelText;
  children: (product: Product) => ReactNode;
};

/** The screen of one product or card, also while there is none. */
export function ProductFrame<Product>({
  testID,
  navigation,
  entry,
  title,
  failed = messages.failed,
  children,
}: Props<Product>) {
  const styles = useStyles();
  if (entry.data) return children(entry.data);
  return (
    <Screen
      testID={testID}
      navigation={navigation}
      title={title}
      headerThreshold={title ? 0 : 200}
      headerVisibilityThreshold={title ? 0 : 200}
      contentContainerStyle={styles.content}
    >
      <LoadState entry={entry} failed={failed} />
    </Screen>
  );
}

const useStyles = themed((colors) => ({
  content: { flexGrow: 1, paddingTop: Metrics.headerHeight + Metrics.space2x, backgroundColor: colors.white },
}));
