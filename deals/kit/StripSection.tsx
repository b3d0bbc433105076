import { Fragment, type ReactNode } from 'react';
import { HorizontalScroller } from './HorizontalScroller';
import type { LabelText } from './Label';
import { LoadFailure } from './LoadFailure';
import { SkeletonStrip } from './SkeletonStrip';
import { WidgetSection } from './WidgetSection';

/** The texts of a strip that could not be loaded. Each strip gives them message ids of its own. */
export const stripFailure = { noResult: 'Oops, your connection seems off ...', tryAgain: 'Try Again' };

type Props<Item> = {
  heading: LabelText;
  texts: Record<keyof typeof stripFailure, LabelText>;
  list: { data: readonly Item[]; fetching?: boolean; error?: unknown; reload?: () => void };
  keyOf: (item: Item) => string | number | undefined;
  renderItem: (item: Item, index: number) => ReactNode;
  /** The size of an item's picture. */
  width: number;
  height: number;
  /** How far a press of the arrow leads. */
  step?: number;
};

/** A titled strip of things to press, while it loads, when it is there and when it could not be loaded. */
export function StripSection<Item>({ heading, texts, list, keyOf, renderItem, width, height, step }: Props<Item>) {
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
      {!fetching && error && !data.length ? (
        <LoadFailure message={texts.noResult} tryAgain={texts.tryAgain} onRetry={reload} />
      ) : null}
    </WidgetSection>
  );
}
