import { createAction } from '@reduxjs/toolkit';

/** Names the type of a domain's action. */
export type TypeOf = (name: string, step: 'fetch' | 'fetchSuccess' | 'fetchFailure') => string;

const inCapitals: TypeOf = (name, step) => `app/${name}/${step.replace(/[A-Z]/, '_$&').toUpperCase()}`;

/** The three actions of a fetch under a domain's name. */
export const fetchActions = <Params = void, Data = unknown, Failure = unknown>(name: string, typeOf = inCapitals) => ({
  fetch: createAction<Params>(typeOf(name, 'fetch')),
  fetchSuccess: createAction<Data>(typeOf(name, 'fetchSuccess')),
  fetchFailure: createAction<Failure>(typeOf(name, 'fetchFailure')),
});

/** The three actions of a submission under a domain's name. */
export const submitActions = <Params = void, Data = unknown, Failure = unknown>(name: string) => ({
  submit: createAction<Params>(`app/${name}/SUBMIT`),
  submitSuccess: createAction<Data>(`app/${name}/SUBMIT_SUCCESS`),
  submitFailure: createAction<Failure>(`app/${name}/SUBMIT_FAILURE`),
});

/** The store key of a domain: "UserPolicies" is kept under "userPolicies". */
export const keyOfName = (name: string) => name.charAt(0).toLowerCase() + name.slice(1);

/** Writes fields into a reducer's state. Unlike with `Object.assign`, a misspelt field doesn't compile. */
export const patch = <S extends object>(state: S, fields: Partial<NoInfer<S>>): void =>
  void Object.assign(state, fields);
