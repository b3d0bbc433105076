/** The action of an application that has arrived. What belongs to it alone ends there. */
export const SUBMITTED = 'app/ApplicationSubmit/submitSuccess';
