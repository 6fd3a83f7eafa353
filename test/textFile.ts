import type { LocalAttachment } from '@/model/files';

/** A picked file that can really be uploaded. */
export const textFile = (id: string): LocalAttachment => ({
  id,
  name: `${id}.txt`,
  type: 'text/plain',
  uri: `data:text/plain,${id}`,
});
