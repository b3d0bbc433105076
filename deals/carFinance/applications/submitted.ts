/** The action of an application that has arrived. What belongs to it alone ends there. */
export const SUBMITTED = 'app/ApplicationSubmit/submitSuccess';
/** Of one that was refused or got no answer, and may have arrived all the same. */
export const NOT_SUBMITTED = 'app/ApplicationSubmit/submitFailure';
