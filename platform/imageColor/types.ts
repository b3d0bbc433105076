/** The colour that a picture is mostly made of, such as "#8a1c0f". Rejects when the picture can't be read. */
export type GetImageColor = (address: string) => Promise<string>;
