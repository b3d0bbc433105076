import { createAction } from '@reduxjs/toolkit';
import { useRef } from 'react';
import { every, fetchActions, outcome, renderProp, useOperations } from '../../../platform/store';
import { useCurrentUser } from '../../account/authentication';
import { authSuccess, UPDATE_STATUS } from '../../account/authentication/domain';
import { createUserDomain } from '../../shell/domain';
import { request } from '../../shell/request';
import { transformResponse } from '../../shell/transformResponse';

export type InboxNotification = {
  id: number | string;
  title: string;
  shortDescription?: string;
  shareText?: string;
  date?: string;
  /** 0 unread, 1 read. */
  readStatus: number;
  iconUrl?: string;
  imageUrl?: string;
  /** Markdown. */
  detailDescription?: string;
  /** A web address, the name of a route, or the deals area. */
  actionUrl?: string;
  actionParams?: object;
};

const fieldNames = {
  not_id: 'id',
  not_title: 'title',
  not_message: 'shortDescription',
  not_share_text: 'shareText',
  not_send_date: 'date',
};

export const NO_LIST = 'No Notification found';

type NotificationsState = { fetching: boolean; data: InboxNotification[]; error: { error: unknown } | '' };
const initialState: NotificationsState = { fetching: false, data: [], error: '' };

export const { fetch, fetchSuccess, fetchFailure } = fetchActions<void, InboxNotification[], { error: unknown }>(
  'Notifications',
);
export const updateStatus = createAction<{ notId: number | string }>(UPDATE_STATUS);

const toNotification = (entry: object): InboxNotification => {
  const notification = transformResponse<InboxNotification>(entry, fieldNames);
  return { ...notification, readStatus: Number(notification.readStatus) };
};

async function fetchInbox(): Promise<InboxNotification[]> {
  const { notification } = await request<{ notification?: object[] }>({ url: '/public/notification' });
  if (!Array.isArray(notification)) throw NO_LIST;
  return notification.map(toNotification);
}

export const fetchSaga = outcome<void, InboxNotification[]>(fetchInbox, fetchSuccess, (error) =>
  fetchFailure({ error }),
);

export async function updateStatusSaga({ notId }: { notId: number | string }) {
  await request({ url: '/public/notification/update/status', params: { notId } }).catch(() => {});
}

export const notifications = createUserDomain<NotificationsState>({
  key: 'notifications',
  initialState,
  effects: [every(fetch.type, fetchSaga), every(UPDATE_STATUS, updateStatusSaga)],
  reducer: (builder) =>
    builder
      .addCase(authSuccess, () => initialState)
      .addCase(fetch, (state) => ({ ...state, fetching: true, error: '' }))
      .addCase(fetchSuccess, (_, { payload }) => ({ fetching: false, data: payload, error: '' }))
      .addCase(fetchFailure, (state, { payload }) => ({ ...state, fetching: false, error: payload }))
      // What was opened must not be counted twice.
      .addCase(updateStatus, (state, { payload }) => ({
        ...state,
        data: state.data.map((one) => (one.id === payload.notId ? { ...one, readStatus: 1 } : one)),
      })),
});
export const selectNotificationsDomain = notifications.select;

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
  return { ...state, ...operations, fetching: state.fetching || !isAsked.current };
}

export const Notifications = renderProp(useNotifications);
