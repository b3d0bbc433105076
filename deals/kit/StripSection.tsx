import { Fragment, type ReactNode } from 'react';
import { messagesOf } from '../../platform/messages';
import { HorizontalScroller } from './HorizontalScroller';
import type { LabelText } from './Label';
import { LoadFailure } from './LoadFailure';
import { SkeletonStrip } from './SkeletonStrip';
import { WidgetSection } from './WidgetSection';

const messages = messagesOf('app.components.StripSection', { noResult: 'Oops, your connection seems off ...' });

type Props<Item> = {
  heading: LabelText;
  list: { data: readonly Item[]; fetching?: boolean; error?: unknown; reload?: () => void };
  keyOf: (item: Item) => string | number | undefined;
  renderItem: (item: Item, index: number) => ReactNode;
  /** Of an item's picture. */
  width: number;
  height: number;
  /** How far a press of the arrow leads. */
  step?: number;
};

/** A titled strip of things to press, while it loads, when it is there and when it could not be loaded. */
export function StripSection<Item>({ heading, list, keyOf, renderItem, width, height, step }: Props<Item>) {
  const { data, fetching, error, reload } = list;
  return (
    <WidgetSection heading={heading}>
      {fetching && !data.length && <SkeletonStrip width={width} height={height} lines={1} />}
      {data.length > 0 && (
        <HorizontalScroller step={step}>
          {data.map((item, index) => (
            <Fragment key={keyOf(item)}>{renderItem(item, index)}</Fragment>
          ))}
        </HorizontalScroller>
      )}
      {!fetching && error && !data.length ? <LoadFailure message={messages.noResult} onRetry={reload} /> : null}
    </WidgetSection>
  );
}
