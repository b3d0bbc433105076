type Text = { id: string; defaultMessage: string };

/** The texts of a screen or component under its scope: the key "header" gives the message "scope.header". */
export const messagesOf = <Key extends string>(scope: string, texts: Record<Key, string>) =>
  Object.fromEntries(
    Object.entries<string>(texts).map(([key, defaultMessage]) => [key, { id: `${scope}.${key}`, defaultMessage }]),
  ) as Record<Key, Text>;
