/**
 * Either handler may be left out, and that change is then not reported.
 */
export type KeyboardHandlers = { shown?: () => void; hidden?: () => void };
