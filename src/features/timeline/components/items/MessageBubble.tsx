import { View, type ViewStyle } from 'react-native';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';
import type { SenderVariant } from '../../logic/getSender';
import type { getStamp } from '../../logic/getStamp';
import { scrollToRepliedMessage } from '../../logic/scrollToRepliedMessage';
import { TemplateHeader } from '../template/TemplateHeader';
import { BUBBLE_PADDING, getBubbleColor, getBubbleCorners } from './bubble';
import { DeliveryStamp, getStampSpace } from './DeliveryStamp';
import { Forwarded } from './Forwarded';
import { MessageContent } from './MessageContent';
import { Quote } from './Quote';
import type { UsualMessageProps } from './UsualMessage';

export type MessagePartsProps = {
  message: UsualMessageProps;
  variant: SenderVariant;
  stamp: ReturnType<typeof getStamp>;
};

/** The text of a message and what belongs to it. A message of files or buttons alone has none. */
export function MessageBubble({ message, variant, stamp }: MessagePartsProps) {
  const {
    payload,
    conversationId = '',
    repliedToMessage,
    attachments = [],
    buttons = [],
    sections,
    adTitle,
    adDescription,
  } = message;
  const { key } = useTheme();
  const { t } = useLocalization();
  const text = (payload ?? '').trimEnd();
  const isAlone = attachments.length + buttons.length + (sections?.length ?? 0) === 0;
  const hasQuote = Boolean(repliedToMessage || adTitle || adDescription);
  if (!payload && !hasQuote && !isAlone) return null;

  const side = variant === 'inbound' ? 'start' : 'end';
  const look = variant === 'inbound' ? 'inbound' : 'outbound';
  // Nothing that could be shown still has to say so.
  const hasHeader = Boolean(message.headerPayload || message.headerAttachment);
  const isBlank = !payload && !hasQuote && !hasHeader;
  const hasStamp = Boolean(stamp.timestamp);
  return (
    <View style={[$bubble, getBubbleCorners(side, message.position), { backgroundColor: getBubbleColor(key, side) }]}>
      {message.forwarded && <Forwarded enabled variant={look} />}
      {hasQuote && (
        <Quote
          variant={look}
          title={adTitle}
          onPress={repliedToMessage ? () => scrollToRepliedMessage(conversationId, repliedToMessage.id) : undefined}
          text={adDescription || repliedToMessage?.payload || repliedToMessage?.attachments?.[0]?.fileName}
        />
      )}
      {hasHeader && (
        <TemplateHeader
          type={message.headerFormatType ?? undefined}
          payload={message.headerPayload ?? undefined}
          attachment={message.headerAttachment ?? undefined}
          conversationId={conversationId}
          isVisible={message.isVisible}
        />
      )}
      <MessageContent
        title={isBlank ? t.conversation.timeline.notSupported.title() : text}
        footer={message.footer?.trimEnd()}
        variant={look}
        endSpace={hasStamp ? getStampSpace(stamp.status) : 0}
      />
      {hasStamp && (
        <View style={$stamp}>
          <DeliveryStamp {...stamp} />
        </View>
      )}
    </View>
  );
}

const $bubble: ViewStyle = {
  minWidth: 64,
  maxWidth: '100%',
  paddingHorizontal: BUBBLE_PADDING,
  paddingVertical: 7,
  zIndex: 1,
};
const $stamp: ViewStyle = { position: 'absolute', right: BUBBLE_PADDING, bottom: 6 };
