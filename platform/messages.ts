/**
 * The texts of a screen or component under its scope: the key "header" gives the message "scope.header". The configuration
 * of a client of the deals services names texts by these ids: one that is renamed loses the client's wording.
 */
export const messagesOf = <Scope extends string, Key extends string>(scope: Scope, texts: Record<Key, string>) =>
  Object.fromEntries(
    Object.entries<string>(texts).map(([key, defaultMessage]) => [key, { id: `${scope}.${key}`, defaultMessage }]),
  ) as { [K in Key]: { id: `${Scope}.${K}`; defaultMessage: string } };
