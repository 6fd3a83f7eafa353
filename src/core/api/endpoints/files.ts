import { type FileUploadResult, type FileUsageType, FileUsageTypes } from '@/model/files';
import { httpClient } from '../clients';

/** `form` comes from `toFileFormData`. */
const upload = (form: FormData, usageType: FileUsageType) =>
  httpClient.post<FileUploadResult>('/files', form, {
    params: { usageType },
    headers: { 'Content-Type': 'multipart/form-data' },
  });

export const files = {
  uploadFiles: ({ files: form, type = FileUsageTypes.attachment }: { files: FormData; type?: FileUsageType }) =>
    upload(form, type),
  uploadGiphy: ({ giphyId, type = FileUsageTypes.attachment }: { giphyId: string; type?: FileUsageType }) =>
    httpClient.post<FileUploadResult>('/files/giphy', { usageType: type, giphyId }),
  uploadProfilePicture: (form: FormData) => upload(form, FileUsageTypes.profilePicture),
  uploadBugReportAttachments: (form: FormData) => upload(form, FileUsageTypes.bugReport),
};
