import { toFileFormData } from '@/core/api/endpoints/toFileFormData';
import { ApiException } from '@/core/api/errors';
import { RestApi } from '@/core/api/RestApi';
import { type Actor, getActor } from '@/core/session/Actor';
import { getFailureReason } from '@/design/toasts/showFailure';
import { Toast, ToastType } from '@/design/toasts/Toast';
import { type FileUploadResult, type FileUsageType, FileUsageTypes, type LocalAttachment } from '@/model/files';
import { sentFiles } from '../state/sentFiles';
import { uploadProgress } from '../state/uploadProgress';

/**
 * The platform's ids of files that are uploaded already. A draft uploads its files before the message is sent, and a
 * failed message is sent again: neither must upload them twice.
 */
const uploaded = new WeakMap<LocalAttachment, { id: string; type: FileUsageType }>();
/** The running upload of each file. */
const underWay = new WeakMap<LocalAttachment, Promise<unknown>>();

/** Remembers the upload while it runs: a message can be sent while its draft still uploads the same file. */
async function track<Result>(files: readonly LocalAttachment[], request: Promise<Result>): Promise<Result> {
  for (const file of files) underWay.set(file, request);
  try {
    return await request;
  } finally {
    for (const file of files) underWay.delete(file);
  }
}

/** Returns the ids of the answer, and remembers them. */
function takeIds({ fileIds }: FileUploadResult, files: readonly LocalAttachment[], type: FileUsageType): string[] {
  // Otherwise the message would be sent without the missing files.
  if (fileIds.length < files.length) throw new ApiException({ message: 'The platform has not stored all files' });
  for (const [index, file] of files.entries()) {
    const id = fileIds[index];
    if (!id) continue;
    uploaded.set(file, { id, type });
    sentFiles.set(id, file.uri);
  }
  return fileIds;
}

/** The platform's id of an uploaded file. An upload is valid for one type of use only. */
export function getStoredId(file: LocalAttachment, type: FileUsageType) {
  const known = uploaded.get(file);
  return file.fileId || (known?.type === type ? known.id : undefined);
}

/** Uploads all files in one request. */
async function upload(files: readonly LocalAttachment[], type: FileUsageType, actor: Actor): Promise<string[]> {
  const report = (part?: number) => {
    for (const { id } of files) uploadProgress.set(id, part);
  };
  report(0);
  try {
    const form = await toFileFormData([...files]);
    const { data } = await RestApi.uploadFiles({ files: form, type, onProgress: report, actor });
    return takeIds(data, files, type);
  } finally {
    report(undefined);
  }
}

async function uploadGif(gif: LocalAttachment, type: FileUsageType, actor: Actor): Promise<string[]> {
  const { data } = await RestApi.uploadGiphy({ giphyId: gif.id, type, actor });
  return takeIds(data, [gif], type);
}

/** The distance of the error message from the bottom of the screen. */
const ABOVE_COMPOSER = 140;

/** Uploads the files of one message and returns their ids. */
export class CorvalineAttachment {
  constructor(
    private readonly attachments: readonly LocalAttachment[] = [],
    /** The user and workspace that send the message. Others may be active when the upload starts. */
    private readonly actor = getActor(),
  ) {}

  /** Uploads the single file in the header of a template. */
  async uploadForWhatsAppHeader(): Promise<string | null> {
    const [id] = await this.uploadForConversation(FileUsageTypes.whatsAppHeader, { isQuiet: true });
    return id ?? null;
  }

  /**
   * Returns the ids of files uploaded earlier, then those of new files, then those of GIFs. `isQuiet` shows no message
   * when the upload fails: the caller reports it, or the user did not start the upload.
   */
  async uploadForConversation(type: FileUsageType, { isQuiet = false } = {}): Promise<string[]> {
    const getRunning = () => this.attachments.flatMap((file) => underWay.get(file) ?? []);
    // Again after each wait: if an upload fails, another one that waited for it may have started the next.
    while (getRunning().length > 0) await Promise.allSettled(getRunning());
    const isGif = ({ variant }: LocalAttachment) => variant === 'giphy';
    const stored = this.attachments.flatMap((file) => getStoredId(file, type) || []);
    const fresh = this.attachments.filter((file) => !getStoredId(file, type));
    const files = fresh.filter((one) => !isGif(one));
    try {
      const ids = [...stored, ...(files.length > 0 ? await track(files, upload(files, type, this.actor)) : [])];
      for (const gif of fresh.filter(isGif)) {
        // The draft uploads them one after the other too, and may have begun with this one in the meantime.
        while (underWay.has(gif)) await Promise.allSettled([underWay.get(gif)]);
        const id = getStoredId(gif, type);
        ids.push(...(id ? [id] : await track([gif], uploadGif(gif, type, this.actor))));
      }
      return ids;
    } catch (failure) {
      if (isQuiet) throw failure;
      const title = getFailureReason(failure);
      Toast.show({ type: ToastType.error, props: { title }, autoHide: false, bottomOffset: ABOVE_COMPOSER });
      throw failure;
    }
  }

  uploadForTeamChat() {
    return this.uploadForConversation(FileUsageTypes.teamchat);
  }
}
