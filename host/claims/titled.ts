import { type Reader, record, text } from '../../platform/read';

export type Titled = { id: string | number; title: string };

/** A record of the server with an id, which goes back to it as it came, and a title. */
export const titled: Reader<Titled> = (value) => {
  const { id, title } = record(value);
  return typeof id === 'string' || typeof id === 'number' ? { id, title: text(title) ?? '' } : undefined;
};
