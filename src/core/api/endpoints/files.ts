import { type FileUploadResult, type FileUsageType, FileUsageTypes } from '@/model/files';
import { httpClient } from '../clients';

type Upload = {
  files: FormData;
  type?: FileUsageType;
  /** Hears which part of the bytes has gone out, from 0 to 1. */
  onProgress?: (part: number) => void;
};

/** `form` comes from `toFileFormData`. */
const upload = (form: FormData, usageType: FileUsageType, onProgress?: Upload['onProgress']) =>
  httpClient.post<FileUploadResult>('/files', form, {
    params: { usageType },
    headers: { 'Content-Type': 'multipart/form-data' },
    onUploadProgress: onProgress && (({ progress }) => onProgress(progress ?? 0)),
  });

export const files = {
  uploadFiles: ({ files: form, type = FileUsageTypes.attachment, onProgress }: Upload) =>
    upload(form, type, onProgress),
  uploadGiphy: ({ giphyId, type = FileUsageTypes.attachment }: { giphyId: string; type?: FileUsageType }) =>
    httpClient.post<FileUploadResult>('/files/giphy', { usageType: type, giphyId }),
  uploadProfilePicture: (form: FormData) => upload(form, FileUsageTypes.profilePicture),
  uploadBugReportAttachments: (form: FormData) => upload(form, FileUsageTypes.bugReport),
};
