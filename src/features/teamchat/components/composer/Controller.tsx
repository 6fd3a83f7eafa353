/*
 * Sets up `Composer` for a chat: it supplies the placeholder and sends both the image and the
 * camera button to the same attachment sheet.
 */
import { openBottomSheet } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/store';
import { useLocalization } from '@/i18n/useLocalization';
import { dismissKeyboard } from '@/platform/keyboard';
import { getChatName } from '../../logic/getChatName';
import { getChat } from '../../state/selectDirects';
import { Composer } from './Composer';
import type { PickFiles } from './WriteActions';

/**
 * Renames the controller's members to the props of the sheet, which gets the files already
 * attached as its selection.
 */
const openGallery: PickFiles = ({ attachments: selected, replaceAttachments: onSelect, rememberCamera: onCamera }) => {
  dismissKeyboard();
  openBottomSheet('SelectAttachments', { selected, onSelect, onCamera });
};

/** The composer of a chat. */
export function Controller({ chatId }: { chatId: string }) {
  const { t } = useLocalization();
  // Without a name the placeholder is the general one.
  const name = useAppSelector((state) => getChatName(getChat(state, chatId, null)));
  return (
    <Composer
      chatId={chatId}
      placeholder={name ? t.teamchat.chat.controller.placeholder(name) : t.conversation.controller.placeholder()}
      onImage={openGallery}
      onCamera={openGallery}
    />
  );
}
