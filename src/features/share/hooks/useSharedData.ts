import { useEffect, useState } from 'react';
import { Logger } from '@/core/helpers/Logger';
import { type SharedItem, shareBridge } from '@/platform/shareBridge';

const isText = ({ type }: SharedItem) => type === 'text';

/** What the other app has shared: its texts as a message to go on writing, and its files. */
export function useSharedData() {
  const [isLoading, setIsLoading] = useState(true);
  const [message, setMessage] = useState('');
  const [attachments, setAttachments] = useState<SharedItem[]>([]);

  useEffect(() => {
    shareBridge
      .getItems()
      .then((items) => {
        const texts = items.filter(isText).map(({ value }) => value);
        setMessage(texts.join('\n'));
        setAttachments(items.filter((item) => !isText(item)));
      })
      .catch((error) => Logger.warn('Share Extension', 'The system hands nothing over', error))
      .finally(() => setIsLoading(false));
  }, []);

  return { isLoading, message, setMessage, attachments };
}
