import { useEffect, useState } from 'react';
import { Logger } from '@/core/helpers/Logger';
import { type SharedItem, shareBridge } from '@/platform/shareBridge';

const isText = ({ type }: SharedItem) => type === 'text';

/** The texts and files that the other app has shared. The texts are joined to one message, which can be edited. */
export function useSharedData() {
  const [isLoading, setIsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const [message, setMessage] = useState('');
  const [attachments, setAttachments] = useState<SharedItem[]>([]);

  useEffect(() => {
    shareBridge
      .getItems()
      .then((items) => {
        const texts = items.filter(isText).map(({ value }) => value);
        setMessage(texts.join('\n'));
        const files = items.filter((item) => !isText(item));
        setAttachments(files.filter(({ value }) => value));
        // Files that could not be read have no path.
        setHasFailed(files.some(({ value }) => !value));
      })
      .catch((error) => {
        Logger.warn('Share Extension', 'The shared data could not be read', error);
        setHasFailed(true);
      })
      .finally(() => setIsLoading(false));
  }, []);

  return { isLoading, hasFailed, message, setMessage, attachments };
}
