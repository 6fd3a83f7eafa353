import { StyleSheet, View, type ViewStyle } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { borders } from '@/design/theme/borders';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { openMessageQuickActionsWithReactions } from '../../actions/openMessageQuickActionsWithReactions';
import { MessageAttachments } from '../attachments/MessageAttachments';
import { getBubbleColor, getBubbleCorners } from './bubble';
import { Forwarded } from './Forwarded';
import type { MessagePartsProps } from './MessageBubble';
import { useBubbleWidth } from './useBubbleWidth';

const SIZE = 232;

/** The files of a message, below its bubble. */
export function MessageFiles({ message, variant, stamp }: MessagePartsProps) {
  const { id, conversationId, attachments, payload, position } = message;
  const { key } = useTheme();
  const { line } = useColours();
  const bubbleWidth = useBubbleWidth();
  // Files below a text are narrower. Without a text, limit the width of a voice message: on wide screens its bars would be
  // too far apart.
  const $sound = { width: payload ? SIZE : Math.min(bubbleWidth, 380) };

  const side = variant === 'inbound' ? 'start' : 'end';
  // An automatic greeting has the company's colour only in its bubble; its files are grey.
  const look = variant === 'outbound' ? 'outbound' : 'inbound';
  const $picture = { ...$square, borderColor: line };
  const isForwarded = message.forwarded && !payload;
  return (
    <View
      style={isForwarded && [$frame, getBubbleCorners(side, position), { backgroundColor: getBubbleColor(key, side) }]}
    >
      {isForwarded && <Forwarded variant={look} />}
      <MessageAttachments
        attachments={attachments}
        conversationId={conversationId}
        isVisible={message.isVisible}
        preset={look}
        stamp={stamp}
        onLongPress={withHaptic(() => openMessageQuickActionsWithReactions(conversationId, id))}
        containerStyle={[$files, Boolean(payload) && $narrow]}
        adaptiveStyle={{ pdf: $page, image: $picture, video: $picture, document: $file, audio: $sound }}
      />
    </View>
  );
}

const $frame: ViewStyle = { padding: 8 };
const $files: ViewStyle = { gap: 4 };
const $narrow: ViewStyle = { width: SIZE };
const $page: ViewStyle = { width: SIZE, height: SIZE, borderRadius: borders.xlg };
const $square: ViewStyle = { ...$page, borderWidth: StyleSheet.hairlineWidth };
const $file: ViewStyle = { width: SIZE };
