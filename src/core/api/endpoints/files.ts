/*
 * Uploads files as multipart forms and registers GIFs by their id. The three form uploads share
 * `upload` and differ in the usage type, which tells the platform what the file is for.
 */
import { type FileUploadResult, type FileUsageType, FileUsageTypes } from '@/model/files';
import { httpClient } from '../clients';
import type { ByActor } from '../createHttpClient';

type Upload = {
  files: FormData;
  type?: FileUsageType;
  /** Called with the uploaded part of the bytes, from 0 to 1. */
  onProgress?: (part: number) => void;
} & ByActor;

/**
 * Carries only an id, so this request has a JSON body and no progress to report.
 */
type Gif = { giphyId: string; type?: FileUsageType } & ByActor;

/** `form` comes from `toFileFormData`. */
const upload = (form: FormData, usageType: FileUsageType, { onProgress, actor }: Omit<Upload, 'files' | 'type'>) =>
  httpClient.post<FileUploadResult>('/files', form, {
    params: { usageType },
    headers: { 'Content-Type': 'multipart/form-data' },
    actor,
    onUploadProgress: onProgress && (({ progress }) => onProgress(progress ?? 0)),
  });

export const files = {
  // The default type is filled in here, because `upload` requires one.
  uploadFiles: ({ files: form, type = FileUsageTypes.attachment, ...options }: Upload) => upload(form, type, options),
  uploadGiphy: ({ giphyId, type = FileUsageTypes.attachment, actor }: Gif) =>
    httpClient.post<FileUploadResult>('/files/giphy', { usageType: type, giphyId }, { actor }),
  // `by` stands in for the options of `upload`; without `onProgress`, no progress listener is set.
  uploadProfilePicture: (form: FormData, by: ByActor) => upload(form, FileUsageTypes.profilePicture, by),
  uploadBugReportAttachments: (form: FormData, by: ByActor) => upload(form, FileUsageTypes.bugReport, by),
};
