export const RESET = 'app/Payment/RESET';
export const LEAVE = 'app/Payment/LEAVE';

/** The ends of a payment: what it may have changed is asked for anew. */
export const paymentEnds = [RESET, LEAVE];
