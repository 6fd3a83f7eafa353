/*
 * Joins the message state, the note mode, incoming files and the recorder into one box. The mode
 * and the expired timer decide together which field and which actions appear and whether dropped
 * files are accepted. Attachments from the strip, the quick actions and the recorder all go
 * through the setter of useController, so sending sees one list.
 */
import { View, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/store';
import { $actions, ComposerBox } from '@/design/composer/ComposerBox';
import { Hideable } from '@/design/shared/Hideable';
import { spacing } from '@/design/theme/spacing';
import { getInboxConversationType } from '@/features/inbox/state/selectors';
import { AttachmentStrip } from '@/features/media/components/AttachmentStrip';
import { RecordingStrip } from '@/features/media/recorder/RecordingStrip';
import { useAnimatedRecorder } from '@/features/media/recorder/useAnimatedRecorder';
import { openTemplates } from '@/features/templates/actions/openTemplates';
import { Subject } from '@/features/timeline/components/mail/Subject';
import { useLocalization } from '@/i18n/useLocalization';
import { dismissKeyboard } from '@/platform/keyboard';
import { getVerticalQuickActionsForController } from '../actions/getVerticalQuickActionsForController';
import { tellNoFiles } from '../actions/tellNoFiles';
import { useController } from '../hooks/useController';
import { useControllerQuickInput } from '../hooks/useControllerQuickInput';
import { useIncomingFiles } from '../hooks/useIncomingFiles';
import { useNoteMode } from '../hooks/useNoteMode';
import { getContent } from '../state/selectors';
import { MessageActions } from './MessageActions';
import { MessageToReply } from './MessageToReply';
import { ModeSwitch } from './note/ModeSwitch';
import { NoteActions } from './note/NoteActions';
import { NoteField } from './note/NoteField';
import { QuickInputHint } from './QuickInputHint';
import { SuggestingInput } from './SuggestingInput';
import { WhatsAppActionSheet, WhatsAppActions } from './WhatsAppActionSheet';

type Props = {
  conversationId: string;
  /** WhatsApp accepts only templates when the customer has not written for some time. */
  isExpiredTimer: boolean;
  /** Whether the platform has a draft of the note. */
  hasNoteDraft: boolean;
};

/**
 * The composer of a conversation, for a message to the customer or a note to the colleagues. A note can still be
 * written when the time for an answer to the customer has ended.
 */
export function ConversationActionSheet({ conversationId, isExpiredTimer, hasNoteDraft }: Props) {
  const { t } = useLocalization();
  const subject = useAppSelector((state) => getContent(state, conversationId).subject);
  const { type } = useAppSelector((state) => getInboxConversationType(state, conversationId));
  // Kept whole as well as taken apart, because useIncomingFiles receives the object itself when
  // files are welcome.
  const controller = useController(conversationId);
  const { message, setMessage, attachments, setAttachments, sendMessage } = controller;
  // Serves as the placeholder and as a shortcut: when the field's whole text becomes one space,
  // the greeting replaces it. With the greeting "Hello Ann", a space in the empty field gives
  // "Hello Ann", while "Hi " stays as typed. Without a greeting the space is kept.
  const greeting = useControllerQuickInput(conversationId);
  // NoteField and NoteActions get this same object, so the field and its buttons work on one
  // state.
  const mode = useNoteMode(conversationId, hasNoteDraft);
  const { isNote, switchTo, messageField, contactId } = mode;
  // Exactly one of isNote, isMessage and isTemplateOnly is true. A note wins over the expired
  // timer: with both set, the note field shows and the template parts do not.
  const isMessage = !isNote && !isExpiredTimer;
  const isTemplateOnly = !isNote && isExpiredTimer;
  // The note is checked first, so in an expired conversation a file dropped on a note is refused
  // with the reason about notes. In message mode with time left this is false, and the controller
  // takes the files.
  const refuseFiles = (isNote && tellNoFiles.inNote) || (isExpiredTimer && tellNoFiles.onlyTemplates);
  const { area, isOver } = useIncomingFiles(refuseFiles || controller);
  const recorder = useAnimatedRecorder(setAttachments);
  const { isRecording } = recorder;
  // While a message is being answered, the template button gets no handler.
  const replyTo = useAppSelector((state) => getContent(state, conversationId).replyTo);
  // Text of spaces only is empty, but one attachment is enough to send. This also takes the
  // handler from the send button.
  const isEmpty = message.trim() === '' && attachments.length === 0;

  const send = () => {
    // Enter calls this function even when the send button has no handler, so the check is needed
    // here too. It comes before the haptic, so an empty field gives no feedback.
    if (isEmpty) return;
    haptic.medium();
    void sendMessage();
  };
  // The quick actions get a callback that leaves the note mode, since the attachments they add
  // belong to the message.
  const openMore = withHaptic(() => {
    dismissKeyboard();
    openBottomSheet('QuickActions', {
      vertical: getVerticalQuickActionsForController(conversationId, setAttachments, () => switchTo(false)),
    });
  });
  const selectAttachments = withHaptic(() => {
    dismissKeyboard();
    // The sheet starts with the current attachments as its selection, so the result goes to
    // replaceAttachments and not to setAttachments.
    const { replaceAttachments: onSelect, rememberCamera: onCamera } = controller;
    openBottomSheet('SelectAttachments', { selected: attachments, onSelect, onCamera });
  });

  // In note mode the message field is passed to Hideable instead of being left out, unlike the
  // parts behind a plain condition. RecordingStrip stands outside the outer Hideable, or it would
  // be hidden with the rest during a recording. Its own flag, hasStrip, decides about it, not
  // isRecording. In a mail Enter gets no handler, and on Instagram recording is turned off.
  return (
    <>
      {isMessage && <MessageToReply conversationId={conversationId} />}
      <ComposerBox ref={area} isHighlighted={isOver} isNote={isNote}>
        <Hideable isShown={!isRecording}>
          {type === 'MAIL' && !!subject && !isNote && <Subject title={subject} numberOfLines={1} />}
          {isTemplateOnly && <WhatsAppActionSheet conversationId={conversationId} />}
          {!isExpiredTimer && (
            <Hideable isShown={!isNote}>
              <View style={$input}>
                <SuggestingInput
                  ref={messageField}
                  value={message}
                  onChangeText={(text) => setMessage(text === ' ' && greeting ? greeting : text)}
                  // A mail has paragraphs: Enter would send it after its salutation.
                  onEnter={type === 'MAIL' ? undefined : send}
                  contactId={contactId}
                  placeholder={greeting ?? t.conversation.controller.placeholder()}
                  aria-label={t.conversation.controller.placeholder()}
                />
                {greeting && !message && <QuickInputHint greeting={greeting} />}
              </View>
            </Hideable>
          )}
          <NoteField mode={mode} />
          {isMessage && <AttachmentStrip attachments={attachments} onChange={setAttachments} />}
          <View style={$actions}>
            {mode.canSwitch && <ModeSwitch isNote={isNote} onPress={() => switchTo(!isNote)} />}
            {isNote && <NoteActions mode={mode} />}
            {isTemplateOnly && <WhatsAppActions conversationId={conversationId} />}
            {isMessage && (
              <MessageActions
                onMore={openMore}
                onAttach={selectAttachments}
                onTemplate={replyTo ? undefined : withHaptic(() => openTemplates(conversationId))}
                onRecord={recorder.start}
                canRecord={type !== 'INSTAGRAM'}
                onSend={isEmpty ? undefined : send}
              />
            )}
          </View>
        </Hideable>
        {recorder.hasStrip && <RecordingStrip recorder={recorder} />}
      </ComposerBox>
    </>
  );
}

/**
 * ControllerLoader repeats these values, so change both together.
 */
const $input: ViewStyle = { paddingTop: spacing.xxs, paddingHorizontal: spacing.md };
