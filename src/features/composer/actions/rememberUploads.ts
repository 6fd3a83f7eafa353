import { store } from '@/core/store/store';
import { getStoredId } from '@/features/media/actions/CorvalineAttachment';
import type { FileUsageType, LocalAttachment } from '@/model/files';
import { filesUploaded } from '../state/composers';

/** Saves the ids of uploaded files, so that they are not uploaded again, not even after a restart. */
export function rememberUploads(id: string, files: readonly LocalAttachment[], type: FileUsageType) {
  const uploads = files.flatMap((file) => (file.fileId ? [] : { id: file.id, fileId: getStoredId(file, type) }));
  if (uploads.length > 0) store.dispatch(filesUploaded({ id, uploads }));
}
