/** A file on its way to a server. In a browser `file` holds what is sent; on a phone it is read from `uri`. */
export type FormFile = { uri: string; type: string; name: string; file?: Blob };
