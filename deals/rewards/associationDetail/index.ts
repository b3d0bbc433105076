/*
 * Loads the details of a card by its id and keeps them in entries, one for each card. The answer
 * passes through readCard, so the screens get either a complete record or undefined.
 */
import { number, record, text } from '../../../platform/read';
import { createEntries } from '../../../platform/store';
import { readAmenities } from '../../common/amenities/record';
import { readLookup } from '../../common/filters/lookups';
import { askRewards } from '../../common/products/services';

/** A card with what is told of it. */
function readCard(value: unknown) {
  const card = readLookup(value);
  const id = number(card?.id);
  // An answer without a readable card or a numeric id gives undefined, the same value as the empty
  // entry.
  if (!card || id === undefined) return;
  // These two fields are read from the raw answer, as the lookup serves for the id, name and
  // image.
  const { description, amenities } = record(value);
  return {
    id,
    name: card.name,
    image: card.image,
    description: text(description),
    amenities: readAmenities(amenities),
  };
}

export type RewardCardDetail = NonNullable<ReturnType<typeof readCard>>;

const associationDetail = createEntries<{ cardId: number }, RewardCardDetail | undefined>({
  name: 'RewardsAssociationDetail',
  empty: undefined,
  keyOf: ({ cardId }) => String(cardId),
  load: async ({ cardId }) => readCard(await askRewards('api/v1/cards/detail', { cardId })),
});

/** One card that collects points; without an id there is nothing to ask for. */
export const useRewardCard = (cardId?: number) => associationDetail.useEntry(cardId ? { cardId } : null);
