import type { PickedFile } from '../../../platform/device/filePicker';
import { appendFile } from '../../../platform/network/formFile';
import { request } from '../../shell/request';
import type { ClaimId } from '../userClaimLodge';
import type { ClaimRequirement } from './requirement';

type DocumentOf = { documentId: ClaimRequirement['id']; claimId: ClaimId };
export type Upload = DocumentOf & {
  documents: PickedFile[];
  /** The customer's code at the insurer. */
  nphCode?: string;
  /** Whether the claim is just being lodged. */
  claimType: 'new' | 'old';
};
export type Removal = DocumentOf;

const path = (claimId: ClaimId, rest: string) => `/public/client/claim/${encodeURIComponent(claimId)}/${rest}`;

function toForm({ documents, documentId, claimType }: Upload): FormData {
  const form = new FormData();
  for (const [index, picked] of documents.entries()) {
    const { file } = picked;
    appendFile(
      form,
      'documents[]',
      'path' in picked
        ? { uri: picked.path, type: picked.mime, name: `photo${index}.jpg`, file }
        : { uri: picked.uri, type: picked.type, name: `file${index}.pdf`, file },
    );
  }
  form.append('documentType', String(documentId));
  form.append('claimType', claimType);
  return form;
}

export const api = {
  fetch: ({ claimId }: { claimId: ClaimId }) => request({ url: path(claimId, 'requirements') }),
  submit: (upload: Upload) =>
    request({
      url: path(upload.claimId, `nph_code/${encodeURIComponent(upload.nphCode ?? '')}/upload-documents`),
      method: 'POST',
      headers: { channelcode: 'QV2' },
      body: toForm(upload),
      bodyParsing: 'form',
      timeoutMs: 60_000 * Math.min(30, 5 + 2 * upload.documents.length), // the line may be slow
    }),
  remove: ({ documentId, claimId }: Removal) =>
    request({ url: path(claimId, 'delete-document'), method: 'POST', body: { documentType: documentId } }),
};
