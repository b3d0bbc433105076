import { useState } from 'react';
import { Filters } from '../../common/filters/Filters';
import { sheetOptions } from './sheetOptions';
import type { Listing } from './useListing';

/** The order of the listing, or its filters. */
export function ListingSheet({ listing, isCompact }: { listing: Listing; isCompact?: boolean }) {
  const { sheet, value, openSheet, applyFilter } = listing;
  // On its way out the sheet keeps what it showed.
  const [shown, setShown] = useState(sheet);
  if (sheet && sheet !== shown) setShown(sheet);
  return (
    <Filters
      {...sheetOptions(shown ?? 'filter', isCompact)}
      value={value}
      active={Boolean(sheet)}
      closeFilter={() => openSheet()}
      applyFilter={applyFilter}
    />
  );
}
