import { type Endpoint, Refusal, text, tokenFor } from './service';

export const notificationEndpoints: Endpoint[] = [
  {
    name: 'notification/register',
    path: 'api/v1/device/register',
    answer: ({ body }) => {
      const uuid = text(body.uuid);
      if (!uuid || !body.platform) throw new Refusal('The device does not name itself');
      return { data: { token: tokenFor('device', uuid) } };
    },
  },
];
