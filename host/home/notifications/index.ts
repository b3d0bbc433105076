import { createAction } from '@reduxjs/toolkit';
import { useRef } from 'react';
import { put, select } from 'redux-saga/effects';
import { useAskedOnReconnect } from '../../../platform/network/onReconnect';
import { list, number, record, text, texts } from '../../../platform/read';
import { useReturn } from '../../../platform/screen/onReturn';
import { every, fetchActions, latest, outcome, type StoreState, useOperations } from '../../../platform/store';
import { useCurrentUser } from '../../account/authentication';
import { authSuccess, countUnread, UPDATE_STATUS } from '../../account/authentication/domain';
import { createUserDomain } from '../../shell/domain';
import { request } from '../../shell/request';

const fields = {
  title: 'not_title',
  shortDescription: 'not_message',
  shareText: 'not_share_text',
  date: 'not_send_date',
  iconUrl: 'iconUrl',
  imageUrl: 'imageUrl',
  /** Markdown. */
  detailDescription: 'detailDescription',
  /** A web address, the name of a route, or the deals area. */
  actionUrl: 'actionUrl',
};

export type InboxNotification = Partial<Record<keyof typeof fields, string>> & {
  id: string;
  /** 0 unread, 1 read. */
  readStatus: number;
  actionParams?: object;
};

export const NO_LIST = 'No Notification found';

type NotificationsState = { fetching: boolean; data: InboxNotification[]; error: { error: unknown } | '' };
const initialState: NotificationsState = { fetching: false, data: [], error: '' };

export const { fetch, fetchSuccess, fetchFailure } = fetchActions<void, InboxNotification[], { error: unknown }>(
  'Notifications',
);
export const updateStatus = createAction<{ notId: string }>(UPDATE_STATUS);

function readNotification(value: unknown): InboxNotification | undefined {
  const row = record(value);
  const id = text(row.not_id);
  if (!id) return;
  return { ...texts(row, fields), id, readStatus: number(row.readStatus) ?? 1, actionParams: record(row.actionParams) };
}

async function fetchInbox(): Promise<InboxNotification[]> {
  const { notification } = record(await request({ url: '/public/notification' }));
  if (!Array.isArray(notification)) throw NO_LIST;
  return list(notification, readNotification);
}

const fetchSaga = outcome<void, InboxNotification[]>(fetchInbox, fetchSuccess, (error) => fetchFailure({ error }));

function* countSaga(): Generator<unknown, void, StoreState> {
  const { data } = notifications.select(yield select());
  yield put(countUnread(data.filter(({ readStatus }) => readStatus === 0).length));
}

async function updateStatusSaga({ notId }: { notId: string }) {
  await request({ url: '/public/notification/update/status', params: { notId } }).catch(() => {});
}

export const notifications = createUserDomain<NotificationsState>({
  key: 'notifications',
  initialState,
  effects: [latest(fetch, fetchSaga), every(fetchSuccess, countSaga), every(UPDATE_STATUS, updateStatusSaga)],
  reducer: (builder) =>
    builder
      .addCase(authSuccess, () => initialState)
      .addCase(fetch, (state) => ({ ...state, fetching: true, error: '' }))
      .addCase(fetchSuccess, ({ data }, { payload }) => {
        // What was opened while the inbox was read anew must not turn unread again.
        const read = new Set(data.filter(({ readStatus }) => readStatus !== 0).map(({ id }) => id));
        const inbox = payload.map((one) => (read.has(one.id) ? { ...one, readStatus: 1 } : one));
        return { fetching: false, data: inbox, error: '' };
      })
      .addCase(fetchFailure, (state, { payload }) => ({ ...state, fetching: false, error: payload }))
      // What was opened must not be counted twice.
      .addCase(updateStatus, (state, { payload }) => ({
        ...state,
        data: state.data.map((one) => (one.id === payload.notId ? { ...one, readStatus: 1 } : one)),
      })),
});
export function useNotifications() {
  const state = notifications.useSlice();
  const operations = useOperations({ fetch, updateStatus });
  const { userId } = useCurrentUser();
  const isAsked = useRef(false); // before that, an empty list says nothing
  notifications.useRequest(
    ({ fetching }) => {
      if (!fetching) operations.fetch();
      isAsked.current = true;
    },
    [userId],
  );
  useAskedOnReconnect(Boolean(state.error), operations.fetch);
  useReturn(userId ? operations.fetch : undefined);
  return { ...state, ...operations, fetching: state.fetching || !isAsked.current };
}
