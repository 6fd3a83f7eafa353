/*
 * Sets up `Composer` for a thread, where the image and camera buttons call the controller directly
 * instead of opening the attachment sheet of a chat.
 */
import { useLocalization } from '@/i18n/useLocalization';
import { Composer } from './Composer';
import type { PickFiles } from './WriteActions';

/**
 * `void` drops the result, since `PickFiles` returns nothing.
 */
const pickImages: PickFiles = (controller) => void controller.pickImages();
const recordVideo: PickFiles = (controller) => void controller.recordVideo();

/** The composer of a thread. */
export function ThreadController({ chatId, threadId }: { chatId: string; threadId: string }) {
  const { t } = useLocalization();
  return (
    <Composer
      chatId={chatId}
      threadId={threadId}
      placeholder={t.teamchat.chat.controller.threadPlaceholder()}
      onImage={pickImages}
      onCamera={recordVideo}
    />
  );
}
