// The places that the customer has opened since the SDK started, in their order; a place visited twice stands there twice.
let journey: (number | string)[] = [];

export const getJourney = (): (number | string)[] => journey;

export function setVisitedEntity(entityId: number | string): void {
  journey = [...journey, entityId];
}

/** Each start has a journey of its own: it may be another customer's. */
export function beginJourney(): void {
  journey = [];
}
