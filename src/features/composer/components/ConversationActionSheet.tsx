import { type ComponentRef, useEffect, useRef } from 'react';
import { type TextInput, View, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/store';
import { ComposerInput } from '@/design/composer/ComposerInput';
import { ControllerAction } from '@/design/composer/ControllerAction';
import { CONTROLLER_ICONS } from '@/design/composer/controllerIcons';
import { Send } from '@/design/composer/Send';
import { spacing } from '@/design/theme/spacing';
import { getInboxConversationType } from '@/features/inbox/state/selectors';
import { Subject } from '@/features/timeline/components/mail/Subject';
import { useChatRoute } from '@/features/timeline/hooks/useChatRoute';
import { useMessageToReplyStore } from '@/features/timeline/state/useMessageToReplyStore';
import { useLocalization } from '@/i18n/useLocalization';
import type { LocalAttachment } from '@/model/files';
import { dismissKeyboard } from '@/platform/keyboard';
import { useController } from '../hooks/useController';
import { useIncomingFiles } from '../hooks/useIncomingFiles';
import { AttachmentStrip } from './AttachmentStrip';
import { ComposerBox } from './ComposerBox';
import { MessageToReply } from './MessageToReply';

/** Writes to the customer: text and files, as an answer to one of their messages or not. */
export function ConversationActionSheet({ conversationId }: { conversationId: string }) {
  const { t } = useLocalization();
  const { subject } = useChatRoute().params;
  const { type } = useAppSelector((state) => getInboxConversationType(state, conversationId));
  const { message, setMessage, attachments, setAttachments, removeAttachment, sendMessage } =
    useController(conversationId);
  const { area, isOver } = useIncomingFiles(attachments, setAttachments);
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  const replyTo = useMessageToReplyStore(conversationId);
  const isEmpty = message.trim() === '' && attachments.length === 0;

  // Whoever chooses a message to answer goes on with the answer.
  useEffect(() => {
    if (replyTo) input.current?.focus();
  }, [replyTo]);

  const send = () => {
    if (isEmpty) return;
    haptic.medium();
    void sendMessage();
  };
  const selectAttachments = withHaptic(() => {
    dismissKeyboard();
    openBottomSheet('SelectAttachments', {
      selected: attachments,
      // What came back meanwhile from a message that could not be sent is not the sheet's to drop.
      onSelect: (selected) =>
        setAttachments((current) => [
          ...current.filter((file) => !attachments.includes(file)),
          ...(selected as LocalAttachment[]),
        ]),
    });
  });

  return (
    <>
      <MessageToReply conversationId={conversationId} />
      <ComposerBox ref={area} isHighlighted={isOver}>
        {type === 'MAIL' && !!subject && <Subject title={subject} numberOfLines={1} />}
        <View style={$input}>
          <ComposerInput
            ref={input}
            value={message}
            onChangeText={setMessage}
            onEnter={send}
            placeholder={t.conversation.controller.placeholder()}
          />
        </View>
        <AttachmentStrip attachments={attachments} onRemovePress={removeAttachment} />
        <View style={$actions}>
          <ControllerAction
            Icon={CONTROLLER_ICONS.attachment}
            label={t.conversation.sendAttachment()}
            onPress={selectAttachments}
          />
          <Send disabled={isEmpty} onPress={send} style={$send} />
        </View>
      </ComposerBox>
    </>
  );
}

const $input: ViewStyle = { paddingTop: spacing.xxs, paddingHorizontal: spacing.md };
const $actions: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.md,
  minHeight: 40,
  paddingHorizontal: spacing.sm,
};
const $send: ViewStyle = { marginLeft: 'auto' };
