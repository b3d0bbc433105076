import { ANY_CARD, type InstalmentPlanSetRecord } from '../../common/products/record';

/** The plans that a card is offered: its own, else those for any card. */
export const plansFor = (sets: InstalmentPlanSetRecord[], card: number): InstalmentPlanSetRecord | undefined =>
  sets.find(({ cardId }) => cardId === card) ?? sets.find(({ cardId }) => cardId === ANY_CARD);
