/*
 * Draws an inbound message that came from an advertisement. One bubble holds the optional
 * forwarded label, the preview of the advertisement and the text with its stamp, and the
 * attachments follow below it in the same row. The stamp is computed once and goes to both the
 * text and the files.
 */
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { $presets } from '@/design/text/presets';
import { typography } from '@/design/theme/typography';
import { useTheme } from '@/design/theme/useTheme';
import { getStamp } from '../../logic/getStamp';
import { Ad } from './Ad';
import { $bubble, getBubbleColor, getBubbleCorners } from './bubble';
import { Forwarded } from './Forwarded';
import { MessageFiles } from './MessageFiles';
import { MessageRow } from './MessageRow';
import { rowMemo } from './rowMemo';
import { StampedContent } from './StampedContent';
import type { MessageProps } from './types';
import { useBubbleWidth } from './useBubbleWidth';

/** The customer's first message after a press on an advertisement, shown below that advertisement. */
export const Click2Chat = rowMemo(function Click2Chat(received: MessageProps) {
  const { payload, attachments, adPreviewUrl, adMediaType, adTitle, adDescription, adSourceUrl } = received;
  // Ignore the delivery status: a received message cannot have failed.
  const message: MessageProps = { ...received, deliveryStatus: 'DELIVERED' };
  const { key } = useTheme();
  // Used as a fixed width, not as a maximum: the bubble keeps its full width even when the text is
  // a single word.
  const width = useBubbleWidth();
  // Made from the copy with the status DELIVERED. MessageRow gets the same copy, so its line for a
  // failed message cannot appear here.
  const stamp = getStamp(message, 'inbound', key);
  return (
    <MessageRow message={message} variant="inbound">
      <View
        style={[
          $bubble,
          $high,
          getBubbleCorners('start', message.position),
          { width, backgroundColor: getBubbleColor(key, 'start') },
        ]}
      >
        {message.forwarded && <Forwarded />}
        <Ad
          attachment={adPreviewUrl ? { type: adMediaType, url: adPreviewUrl } : undefined}
          title={adTitle}
          description={adDescription}
          link={adSourceUrl}
        />
        <StampedContent title={(payload ?? '').trimEnd()} style={$text} stamp={stamp} />
      </View>
      {!!attachments?.length && <MessageFiles message={message} variant="inbound" stamp={stamp} />}
    </MessageRow>
  );
});

/**
 * Only a minimum, so a long text still makes the bubble taller.
 */
const $high: ViewStyle = { minHeight: 158 };
const $text: TextStyle = { ...$presets['Body mb'], fontWeight: typography.weights.regular };
