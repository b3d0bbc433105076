// The places that the customer has opened since the SDK started, in their order; a place visited twice stands there twice.
const journey: (number | string)[] = [];

export const getJourney = (): (number | string)[] => [...journey];

export function setVisitedEntity(entityId: number | string): void {
  journey.push(entityId);
}
