/*
 * Decides whether a message gets a bubble at all, then fills it from top to bottom: forwarded
 * label, template header, and the text with footer and stamp. When it returns nothing, the files
 * or buttons have to carry the message, and MessageFiles then shows the forwarded label itself.
 */
import { View } from 'react-native';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';
import type { SenderVariant } from '../../logic/getSender';
import { TemplateHeader } from '../template/TemplateHeader';
import { $bubble, getBubbleColor, getBubbleCorners } from './bubble';
import type { DeliveryStampProps } from './DeliveryStamp';
import { Forwarded } from './Forwarded';
import { StampedContent } from './StampedContent';
import type { MessageProps } from './types';

export type MessagePartsProps = { message: MessageProps; variant: SenderVariant; stamp?: DeliveryStampProps };

/** The bubble with the text of a message. Nothing for a message that has only files or buttons. */
export function MessageBubble({ message, variant, stamp }: MessagePartsProps) {
  const { payload, conversationId = '', attachments, buttons, sections } = message;
  const { key } = useTheme();
  const { t } = useLocalization();
  // Line breaks at the end would otherwise put the stamp below empty lines.
  const text = (payload ?? '').trimEnd();
  // The lists can be null in live events, hence `parts?.length`. An empty payload with one
  // attachment ends here; an empty payload with three empty or null lists goes on and gets the
  // text for blank messages.
  if (!payload && [attachments, buttons, sections].some((parts) => parts?.length)) return null;

  const side = variant === 'inbound' ? 'start' : 'end';
  // Whatever is not inbound counts as outbound here, while MessageFiles counts whatever is not
  // outbound as inbound. Keep the two tests different: an automatic greeting relies on it.
  const look = variant === 'inbound' ? 'inbound' : 'outbound';
  const hasHeader = Boolean(message.headerPayload || message.headerAttachment);
  // A message without any content shows a text that says so.
  const isBlank = !payload && !hasHeader;
  return (
    <View style={[$bubble, getBubbleCorners(side, message.position), { backgroundColor: getBubbleColor(key, side) }]}>
      {message.forwarded && <Forwarded variant={look} />}
      {hasHeader && (
        <TemplateHeader
          type={message.headerFormatType ?? undefined}
          payload={message.headerPayload ?? undefined}
          attachment={message.headerAttachment ?? undefined}
          conversationId={conversationId}
          isVisible={message.isVisible}
        />
      )}
      <StampedContent
        title={isBlank ? t.conversation.timeline.notSupported.title() : text}
        footer={message.footer?.trimEnd()}
        variant={look}
        stamp={stamp}
      />
    </View>
  );
}
