import { toFileFormData } from '@/core/api/endpoints/toFileFormData';
import { getError } from '@/core/api/errors';
import { RestApi } from '@/core/api/RestApi';
import { Toast, ToastType } from '@/design/toasts/Toast';
import { type FileUsageType, FileUsageTypes, type LocalAttachment } from '@/model/files';
import { uploadProgress } from './uploadProgress';

/** One request for all of them. */
async function upload(files: readonly LocalAttachment[], type: FileUsageType): Promise<string[]> {
  const report = (part?: number) => {
    for (const { id } of files) uploadProgress.set(id, part);
  };
  report(0);
  try {
    const { data } = await RestApi.uploadFiles({ files: await toFileFormData([...files]), type, onProgress: report });
    return data.fileIds ?? [];
  } finally {
    report(undefined);
  }
}

async function uploadGif(giphyId: string, type: FileUsageType): Promise<string[]> {
  const { data } = await RestApi.uploadGiphy({ giphyId, type });
  return data.fileIds ?? [];
}

/** Turns the files of one message into ids that the platform knows. Good for one upload. */
export class CorvalineAttachment {
  constructor(readonly attachments: readonly LocalAttachment[] = []) {}

  /** The header of a template, which is a single file. */
  async uploadForWhatsAppHeader(): Promise<string | null> {
    const [first] = this.attachments;
    if (!first) return null;
    if (first.fileId) return first.fileId;
    const [id] = await upload(this.attachments, FileUsageTypes.whatsAppHeader);
    return id ?? null;
  }

  /** Ids of files that were stored before come first, then those of files, then those of GIFs. */
  async uploadForConversation(type: FileUsageType): Promise<string[]> {
    const isGif = ({ variant }: LocalAttachment) => variant === 'giphy';
    const stored = this.attachments.flatMap(({ fileId }) => fileId || []);
    const fresh = this.attachments.filter(({ fileId }) => !fileId);
    const files = fresh.filter((one) => !isGif(one));
    try {
      const ids = [...stored, ...(files.length > 0 ? await upload(files, type) : [])];
      for (const { id } of fresh.filter(isGif)) if (id) ids.push(...(await uploadGif(id, type)));
      return ids;
    } catch (failure) {
      const title = (getError(failure) as Partial<Error> | undefined)?.message;
      Toast.show({ type: ToastType.error, props: { title }, autoHide: false, bottomOffset: 140 });
      throw failure;
    }
  }

  uploadForTeamChat() {
    return this.uploadForConversation(FileUsageTypes.teamchat);
  }
}
