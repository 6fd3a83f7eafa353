/*
 * Assembles the row of a message from a bubble, optional template buttons and optional files, in
 * this order. The variant and the stamp are worked out once here and handed to both the bubble and
 * the files, so that the two agree.
 */
import { openBottomSheet } from '@/core/navigation/navigationService';
import { useTheme } from '@/design/theme/useTheme';
import { getSenderVariant } from '../../logic/getSender';
import { getStamp } from '../../logic/getStamp';
import { TemplateButtons } from '../template/TemplateButtons';
import { MessageBubble } from './MessageBubble';
import { MessageFiles } from './MessageFiles';
import { MessageRow } from './MessageRow';
import { rowMemo } from './rowMemo';
import type { MessageProps } from './types';

/** A message of a chat channel that quotes no other one. */
export const UsualMessage = rowMemo(function UsualMessage(message: MessageProps) {
  const { payload, attachments, buttons, sections, listButtonTitle } = message;
  const { key } = useTheme();
  const variant = getSenderVariant(message);
  // Empty lists count as no buttons: a length of 0 is falsy, just like a missing list.
  const hasButtons = Boolean(buttons?.length || sections?.length);
  const parts = { message, variant, stamp: getStamp(message, variant, key) };

  // With a null or empty payload there is nothing to select, so the row gets no handler for a
  // double press.
  const openText = payload ? () => openBottomSheet('SelectText', { text: payload }) : undefined;

  return (
    <MessageRow message={message} variant={variant} onDoublePress={openText}>
      <MessageBubble {...parts} />
      {hasButtons && <TemplateButtons buttons={buttons} sections={sections} title={listButtonTitle ?? ''} />}
      {!!attachments?.length && <MessageFiles {...parts} />}
    </MessageRow>
  );
});
