export type MessagingPermission = 'authorized' | 'denied' | 'not-determined' | 'provisional';
