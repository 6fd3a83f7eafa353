import { useEffect, useEffectEvent } from 'react';
import { View, type ViewStyle } from 'react-native';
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
import { openTemplates } from '@/features/templates/logic/openTemplates';
import { Subject } from '@/features/timeline/components/mail/Subject';
import { useChatRoute } from '@/features/timeline/hooks/useChatRoute';
import { useMessageToReplyStore } from '@/features/timeline/state/useMessageToReplyStore';
import { useLocalization } from '@/i18n/useLocalization';
import type { LocalAttachment } from '@/model/files';
import { dismissKeyboard } from '@/platform/keyboard';
import { useController } from '../hooks/useController';
import { useIncomingFiles } from '../hooks/useIncomingFiles';
import { useNoteMode } from '../hooks/useNoteMode';
import { AttachmentStrip } from './AttachmentStrip';
import { $actions, ComposerBox } from './ComposerBox';
import { MessageToReply } from './MessageToReply';
import { Hideable } from './note/Hideable';
import { ModeSwitch } from './note/ModeSwitch';
import { NoteActions } from './note/NoteActions';
import { NoteField } from './note/NoteField';

const ignore = () => {};

/** Writes to the customer: text and files, as an answer to one of their messages or not. Or a note to the colleagues. */
export function ConversationActionSheet({ conversationId }: { conversationId: string }) {
  const { t } = useLocalization();
  const { subject } = useChatRoute().params;
  const { type } = useAppSelector((state) => getInboxConversationType(state, conversationId));
  const { message, setMessage, attachments, setAttachments, removeAttachment, sendMessage } =
    useController(conversationId);
  const mode = useNoteMode(conversationId);
  const { isNote, switchTo, messageField } = mode;
  // Notes have no files. Taken here, one would go to the customer with the next message.
  const { area, isOver } = useIncomingFiles(attachments, isNote ? ignore : setAttachments);
  const replyTo = useMessageToReplyStore(conversationId);
  const isEmpty = message.trim() === '' && attachments.length === 0;

  // Whoever chooses a message to answer goes on with the answer.
  const answer = useEffectEvent(() => switchTo(false));
  useEffect(() => {
    if (replyTo) answer();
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
      <ComposerBox ref={area} isHighlighted={isOver && !isNote} isNote={isNote}>
        {type === 'MAIL' && !!subject && !isNote && <Subject title={subject} numberOfLines={1} />}
        <Hideable isShown={!isNote}>
          <View style={$input}>
            <ComposerInput
              ref={messageField}
              value={message}
              onChangeText={setMessage}
              onEnter={send}
              placeholder={t.conversation.controller.placeholder()}
            />
          </View>
        </Hideable>
        <NoteField mode={mode} />
        {!isNote && <AttachmentStrip attachments={attachments} onRemovePress={removeAttachment} />}
        <View style={$actions}>
          {mode.canSwitch && <ModeSwitch isNote={isNote} onPress={() => switchTo(!isNote)} />}
          {isNote ? (
            <NoteActions mode={mode} />
          ) : (
            <>
              <ControllerAction
                Icon={CONTROLLER_ICONS.attachment}
                label={t.conversation.sendAttachment()}
                onPress={selectAttachments}
              />
              <ControllerAction
                Icon={CONTROLLER_ICONS.template}
                label={t.conversation.selectTemplate.title()}
                disabled={!!replyTo}
                onPress={withHaptic(() => openTemplates(conversationId))}
              />
              <Send disabled={isEmpty} onPress={send} style={$send} />
            </>
          )}
        </View>
      </ComposerBox>
    </>
  );
}

const $input: ViewStyle = { paddingTop: spacing.xxs, paddingHorizontal: spacing.md };
const $send: ViewStyle = { marginLeft: 'auto' };
