import { list, type Reader, record, text } from '../../../platform/read';
import { type Titled, titled } from '../titled';

/** A document that the insurer asks for. */
export type ClaimRequirement = Titled & {
  requested_date?: string;
  /** Set once the insurer has received the documents. */
  received_date?: string;
  /** Addresses of what was uploaded for it. */
  documents: string[];
  /** How an upload for it, or the removal of its documents, goes. */
  submitting?: boolean;
  success?: boolean;
  error?: string | false;
  removing?: boolean;
  removed?: boolean;
};

export const requirementOf: Reader<ClaimRequirement> = (value) => {
  const asked = titled(value);
  const { requested_date, received_date, documents } = record(value);
  return (
    asked && {
      ...asked,
      requested_date: text(requested_date),
      received_date: text(received_date),
      documents: list(documents, text),
    }
  );
};
