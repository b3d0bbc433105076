import { RequestFailure } from '../../../platform/faults';
import { list, text } from '../../../platform/read';
import { expectYes } from '../../shell/domain';
import { api, type Upload } from './api';
import { requirementOf } from './requirement';

/**
 * Uploads files and gives their addresses. Without an answer they may have arrived all the same: the server is asked
 * whether it has more than the addresses `held` before, now and once more before the same files are sent again.
 */
export async function sendFiles(upload: Upload, held?: string[]): Promise<string[]> {
  const findArrived = async () => {
    if (!held) return;
    const requirements = list(expectYes(await api.fetch(upload)).data, requirementOf);
    const { documents = [] } = requirements.find(({ id }) => String(id) === String(upload.documentId)) ?? {};
    const arrived = documents.filter((address) => !held.includes(address));
    return arrived.length >= upload.documents.length ? arrived : undefined;
  };
  const lookForThem = () => findArrived().catch(() => undefined);

  const before = upload.isRepeated ? await lookForThem() : undefined;
  if (before) return before;
  try {
    return list(expectYes(await api.submit(upload)).data, text);
  } catch (error) {
    const arrived = error instanceof RequestFailure ? await lookForThem() : undefined;
    if (arrived) return arrived;
    throw error;
  }
}
