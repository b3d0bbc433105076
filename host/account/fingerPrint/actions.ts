/*
 * Names the requests and answers by which stored fingerprint sign-in is looked up, set, used and
 * reset; the sagas take the requests and put the answers, and the reducer turns both into state.
 */
import { createAction } from '@reduxjs/toolkit';

export type FingerPrintPayload = { id: string; password: string; provider: string };
type Found = { fingerPrint: boolean; fingerPrintSupport: boolean };

export const fetchFingerPrint = createAction('app/FingerPrint/FETCH_FINGERPRINT');
export const fetchFingerPrintSuccess = createAction<Found>('app/FingerPrint/FETCH_FINGERPRINT_SUCCESS');
/**
 * Carries the same fields as the success, so that one reducer function serves both.
 */
export const fetchFingerPrintfailure = createAction<Found>('app/FingerPrint/FETCH_FINGERPRINT_FAILURE');
export const setFingerPrint = createAction<FingerPrintPayload>('app/FingerPrint/SET_FINGERPRINT');
export const setFingerPrintSuccess = createAction<{ fingerPrint: true }>('app/FingerPrint/SET_FINGERPRINT_SUCCESS');
export const setFingerPrintFailure = createAction<{ fingerPrint: false }>('app/FingerPrint/SET_FINGERPRINT_FAILURE');
export const fingerPrintLogin = createAction('app/FingerPrint/FINGERPRINT_LOGIN');
export const reset = createAction('app/FingerPrint/RESET');
