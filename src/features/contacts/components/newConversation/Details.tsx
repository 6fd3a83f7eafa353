/*
 * Sums up the chosen contact and channel and, on the button, opens the conversation they lead to.
 * Handle and entrypoint are combined into a beginning, which also finds the draft of an earlier
 * mail in the store. Pressing a summary field calls back to the parent, which owns both choices.
 * The button opens the existing conversation if there is one and no subject is involved, and
 * otherwise begins a new one.
 */
import { useState } from 'react';
import { ScrollView, type ViewStyle } from 'react-native';
import { replace } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/store';
import { Press } from '@/design/buttons/Press';
import { TextInputField } from '@/design/inputs/TextInputField';
import { useBusy } from '@/design/shared/useBusy';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { type Beginning, getNewPlace } from '@/features/composer/state/composer';
import { getComposer } from '@/features/composer/state/selectors';
import { useLocalization } from '@/i18n/useLocalization';
import { beginConversation } from '../../actions/beginConversation';
import {
  getConversationType,
  type SelectedContactHandle,
  type SelectedEntrypoint,
  toEntrypointType,
} from '../../logic/newConversation';
import { InputField } from './InputField';

/**
 * Prefers the id and name of the contact, and falls back on those of the handle. A contact that
 * was just added is selected without a contact object, so it depends on this fallback. The contact
 * itself is taken out of the handle first.
 */
const toBeginning = ({ contact, ...handle }: SelectedContactHandle, entrypoint: SelectedEntrypoint): Beginning => ({
  type: getConversationType(entrypoint.type),
  contact: { id: contact?.id || handle.contactId || '', displayName: contact?.displayName || handle.displayName },
  inboxId: entrypoint.parent.id,
  messageChannelConfiguration: { id: entrypoint.id },
  contactHandleId: handle.id,
});

type Props = {
  handle?: SelectedContactHandle;
  entrypoint?: SelectedEntrypoint;
  onSelectHandlesPress: () => void;
  onSelectEntrypointsPress: () => void;
};

/**
 * Accepts the type of a handle as well as that of a channel, and also undefined while one of them
 * isn't chosen.
 */
const isMail = (type?: string) => toEntrypointType(type) === 'MAIL';

/** The last step: shows the chosen contact and channel, and opens the conversation. */
export function Details({ handle, entrypoint, onSelectHandlesPress, onSelectEntrypointsPress }: Props) {
  const { t } = useLocalization();
  const texts = t.startConversation.createConversation.details;
  // Stays undefined until both are chosen, and then no draft is looked up either.
  const beginning = handle && entrypoint && toBeginning(handle, entrypoint);
  // A mail that was begun earlier is continued, with its subject.
  const earlier = useAppSelector((state) => beginning && getComposer(state, getNewPlace(beginning))?.subject);
  const [typed, setTyped] = useState<string>();
  // Typed text wins over the draft, and with ?? this holds for an empty text too: a user who
  // clears the subject doesn't get the earlier one back.
  const subject = typed ?? earlier ?? '';
  const [isChannelMissing, setIsChannelMissing] = useState(false);
  // Takes the error away as soon as a channel is chosen. Setting state while rendering is fine
  // here, because the condition is false in the next pass and so can't loop.
  if (isChannelMissing && entrypoint) setIsChannelMissing(false);
  const { begin } = useBusy();
  // Either one is enough, so the subject field already shows for an e-mail address before a
  // channel is chosen.
  const hasSubject = isMail(handle?.type) || isMail(entrypoint?.type);

  // The checks go from the one the user can correct to the one that marks the start. Asking begin
  // last means that a press without a channel only shows the error and doesn't count as a start.
  const start = () => {
    if (!entrypoint) return setIsChannelMissing(true);
    if (!beginning || !begin()) return;
    const { existingConversationId } = entrypoint;
    // A new mail always begins a new conversation, though there may be another one with the contact.
    if (existingConversationId && !hasSubject)
      // Open it for a message even if a note was left unfinished there: otherwise only colleagues would get the text.
      replace('Chat', { conversationId: existingConversationId, initialInputType: 'CONTENT' });
    else beginConversation(beginning, hasSubject ? { subject } : {});
  };

  return (
    <StackSheet.Container>
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={$fields}
      >
        <Press feedback="dim" onPress={onSelectHandlesPress}>
          <InputField
            title={texts.handles.title()}
            value={handle?.displayName || t.common.anonymous()}
            subtitle={handle?.contact?.displayName}
          />
        </Press>
        <Press feedback="dim" onPress={onSelectEntrypointsPress}>
          <InputField
            display="folder"
            title={texts.entryPoints.title()}
            placeholder={texts.entryPoints.placeholder()}
            value={entrypoint?.parent.name}
            subtitle={entrypoint?.name}
            conversationType={entrypoint && getConversationType(entrypoint.type)}
            error={isChannelMissing ? texts.entryPoints.empty() : ''}
          />
        </Press>
        {hasSubject && (
          <TextInputField
            title={texts.subject.title()}
            placeholder={texts.subject.title()}
            helper={texts.subject.helper()}
            description={texts.subject.description()}
            value={subject}
            onChangeText={setTyped}
            editable
          />
        )}
      </ScrollView>
      <StackSheet.FloatingSave title={texts.save()} onPress={start} />
    </StackSheet.Container>
  );
}

/**
 * The large bottom padding lets the last field scroll clear of the floating button.
 */
const $fields: ViewStyle = { padding: 16, paddingBottom: 120, gap: 4 };
