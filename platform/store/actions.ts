import { createAction } from '@reduxjs/toolkit';

/** The three actions of a fetch under a domain's name. */
export const fetchActions = <Params = void, Data = unknown, Failure = unknown>(name: string) => ({
  fetch: createAction<Params>(`app/${name}/FETCH`),
  fetchSuccess: createAction<Data>(`app/${name}/FETCH_SUCCESS`),
  fetchFailure: createAction<Failure>(`app/${name}/FETCH_FAILURE`),
});

/** The three actions of a submission under a domain's name. */
export const submitActions = <Params = void, Data = unknown, Failure = unknown>(name: string) => ({
  submit: createAction<Params>(`app/${name}/SUBMIT`),
  submitSuccess: createAction<Data>(`app/${name}/SUBMIT_SUCCESS`),
  submitFailure: createAction<Failure>(`app/${name}/SUBMIT_FAILURE`),
});

/** The store key of a domain: "UserPolicies" is kept under "userPolicies". */
export const keyOfName = (name: string) => name.charAt(0).toLowerCase() + name.slice(1);
