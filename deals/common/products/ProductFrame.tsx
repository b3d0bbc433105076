import { type ReactNode, useRef } from 'react';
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
  /** The id of the product or card that is shown. */
  id: number | undefined;
  entry: { data: Product | undefined; fetching: boolean; error: unknown; reload: () => void };
  /**
   * The screen's title while there is no product yet. Without a title the header only appears when the page is
   * scrolled.
   */
  title?: LabelText;
  /** Says that it could not be loaded. */
  failed?: LabelText;
  children: (product: Product) => ReactNode;
};

/** The screen of one product or card, also while it is loaded. Another product begins at the top of the page. */
export const ProductFrame = <Product,>(props: Props<Product>) => <Frame key={props.id} {...props} />;

function Frame<Product>({ testID, navigation, entry, title, failed = messages.failed, children }: Props<Product>) {
  const styles = useStyles();
  // A product that is missing after a reload stays in view: otherwise a half-filled form on its page would be lost.
  const held = useRef(entry.data);
  held.current = entry.data ?? held.current;
  if (held.current) return children(held.current);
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
