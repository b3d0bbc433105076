import { SortByMessages } from '../../../common/filters/FilterIcons';
import { templateLoader } from '../../../kit/templateLoader';
import { Chips } from '../../common/Chips';
import { KindTabs } from '../../common/KindTabs';
import { toggled } from '../../common/kinds';
import type { Locator } from './useLocator';

type Props = { locator: Locator; onOrderPress: () => void };

const orderOf = ({ locator: { amenities, order, selected }, onOrderPress }: Props) => ({
  order,
  orderLabel: SortByMessages[order],
  onOrderPress,
  active: selected,
  onRetry: amenities.error ? amenities.reload : undefined,
});

function DefaultBar(props: Props) {
  const { kinds, kind, show, selected, select } = props.locator;
  return (
    <>
      <KindTabs kinds={kinds} activeId={kind?.id} onChange={show} />
      <Chips {...orderOf(props)} chips={kind?.chips ?? []} onToggle={(id) => select(toggled(selected, id))} />
    </>
  );
}

/** Kinds and facilities in one row. One of them is always on. */
function CompactBar(props: Props) {
  const { amenities, selected, select } = props.locator;
  const toggle = (id: number) => {
    const next = toggled(selected, id);
    if (next.length) select(next);
  };
  return <Chips {...orderOf(props)} chips={amenities.data} onToggle={toggle} />;
}

/** Narrows and orders the places, in the variant that the configuration names. */
export const LocatorFilterBar = templateLoader<Props>(
  'locatorScreenHeader',
  { compact: CompactBar },
  DefaultBar,
  () => null,
);
