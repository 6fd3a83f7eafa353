/*
 * Lays out everything around a message's content: side, width, space above, sender, reactions and
 * the line for a failed message. The callers pass the bubble and files as children, and those
 * share one press area, so a long press opens the menu for the message as a whole. Reactions and
 * the failure line stand outside that area, below it.
 */
import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useLocalization } from '@/i18n/useLocalization';
import { openMessageQuickActionsWithReactions } from '../../actions/openMessageQuickActionsWithReactions';
import { getSender, type SenderVariant } from '../../logic/getSender';
import { Bar } from '../reactions/Bar';
import { BubblePress } from './BubblePress';
import { getTopSpace, SIDE_SPACE } from './bubble';
import { FailedToSendLine } from './FailedToSendLine';
import { SENDER_SIZE, Sender } from './Sender';
import type { MessageProps } from './types';
import { useBubbleWidth } from './useBubbleWidth';

/**
 * Without onDoublePress, the undefined value is passed on to BubblePress as it is.
 */
type Props = { message: MessageProps; variant: SenderVariant; onDoublePress?: () => void; children: ReactNode };

/** The row of a message: left for the customer, right for the company, with the sender and the reactions. */
export function MessageRow({ message, variant, onDoublePress, children }: Props) {
  const { id, conversationId, position, reactions } = message;
  const { t } = useLocalization();
  const maxWidth = useBubbleWidth();
  const isInbound = variant === 'inbound';
  // Aligns the children within the column, so a narrow bubble above wider files stays at its own
  // edge. It also places the failure line.
  const $side = isInbound ? $start : $end;
  return (
    <View style={[$item, { marginTop: getTopSpace(position) }]}>
      <View style={[$row, isInbound ? $rowStart : $rowEnd]}>
        <BubblePress
          about={message.payload ?? undefined}
          onLongPress={() => openMessageQuickActionsWithReactions(conversationId, id)}
          onDoublePress={onDoublePress}
          style={[$column, $side, { maxWidth }]}
        >
          {children}
        </BubblePress>
        {/* Received messages show no sender here, so the row need not read the contact from the store. */}
        {!isInbound && <Sender sender={getSender(message, t)} />}
      </View>
      {!!reactions?.length && (
        <Bar
          variant="inbox"
          reactions={reactions}
          messageId={id}
          conversationId={conversationId}
          style={[$reactions, isInbound ? $rowStart : $rowEnd, !isInbound && $besideSender]}
        />
      )}
      {message.deliveryStatus === 'FAILED' && (
        <View style={[$side, !isInbound && $besideSender]}>
          <FailedToSendLine />
        </View>
      )}
    </View>
  );
}

/**
 * Part of two sums that must agree: the space between bubble and sender, and the margin in
 * $besideSender.
 */
const GAP = 4;

const $item: ViewStyle = { paddingHorizontal: SIDE_SPACE };
/**
 * The sender stands at the lower end of the message, however tall the bubble is.
 */
const $row: ViewStyle = { flexDirection: 'row', alignItems: 'flex-end', gap: GAP };
const $rowStart: ViewStyle = { justifyContent: 'flex-start' };
const $rowEnd: ViewStyle = { justifyContent: 'flex-end' };
/**
 * Shrinking lets the column give way to the sender when its maximum width and the sender do not
 * both fit.
 */
const $column: ViewStyle = { flexShrink: 1, gap: 4 };
/** The reactions overlap the lower edge of the bubble. */
const $reactions: ViewStyle = { width: 'auto', marginTop: -6, paddingHorizontal: 8, zIndex: 2 };
/**
 * In a column, alignItems sets the horizontal place; in a row, justifyContent does. That is why
 * there are two pairs of styles for left and right.
 */
const $start: ViewStyle = { alignItems: 'flex-start' };
const $end: ViewStyle = { alignItems: 'flex-end' };
/**
 * Reactions and the failure line are not in the row with the sender. This margin skips the sender
 * and the gap, so they end at the bubble's right edge.
 */
const $besideSender: ViewStyle = { marginRight: SENDER_SIZE + GAP };
