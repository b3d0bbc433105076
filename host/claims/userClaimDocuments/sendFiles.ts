import { RequestFailure } from '../../../platform/faults';
import { list, text } from '../../../platform/read';
import { expectYes } from '../../shell/domain';
import { api, type Removal, type Upload } from './api';
import { requirementOf } from './requirement';

/** The addresses of what the insurer holds for a requirement; nothing when that can't be read. */
export async function readHeld(of: Removal): Promise<string[] | undefined> {
  try {
    const requirements = list(expectYes(await api.fetch(of)).data, requirementOf);
    return requirements.find(({ id }) => String(id) === String(of.documentId))?.documents ?? [];
  } catch {
    return undefined;
  }
}

/**
 * Uploads files and gives their addresses. Without an answer they may have arrived all the same: the server is asked
 * at once what has come since. Later it could be another paper, from another device.
 */
async function sendNow(upload: Upload): Promise<string[]> {
  const { documents } = upload;
  /**
   * More or fewer than were sent are not these alone: a paper that came twice does less harm than one that is missing.
   */
  const arrivedSince = (before?: string[], now?: string[]) => {
    const added = before && now?.filter((address) => !before.includes(address));
    return added?.length === documents.length ? added : undefined;
  };

  const before = await readHeld(upload);
  try {
    return list(expectYes(await api.submit(upload)).data, text);
  } catch (error) {
    if (!(error instanceof RequestFailure)) throw error;
    const arrived = arrivedSince(before, await readHeld(upload));
    if (arrived) return arrived;
    throw error;
  }
}

const lastSending = new Map<string, Promise<unknown>>();

/** Sends one after the other for the same requirement: only so can be told whose files have arrived. */
export function sendFiles(upload: Upload): Promise<string[]> {
  const place = `${upload.claimId}/${upload.documentId}`;
  const sending = (lastSending.get(place) ?? Promise.resolve()).then(() => sendNow(upload));
  lastSending.set(
    place,
    sending.catch(() => {}),
  );
  return sending;
}
