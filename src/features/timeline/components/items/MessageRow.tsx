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

type Props = { message: MessageProps; variant: SenderVariant; onDoublePress?: () => void; children: ReactNode };

/** Puts a message on its side, with its sender beside it and its reactions below. A long press opens its menu. */
export function MessageRow({ message, variant, onDoublePress, children }: Props) {
  const { id, conversationId, position, reactions } = message;
  const { t } = useLocalization();
  const maxWidth = useBubbleWidth();
  const isInbound = variant === 'inbound';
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
        {/* The customer's name is not shown here, so the row asks the store for nothing. */}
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
        <View style={[$side, variant === 'outbound' && $besideSender]}>
          <FailedToSendLine />
        </View>
      )}
    </View>
  );
}

const GAP = 4;

const $item: ViewStyle = { paddingHorizontal: SIDE_SPACE };
const $row: ViewStyle = { flexDirection: 'row', alignItems: 'flex-end', gap: GAP };
const $rowStart: ViewStyle = { justifyContent: 'flex-start' };
const $rowEnd: ViewStyle = { justifyContent: 'flex-end' };
const $column: ViewStyle = { flexShrink: 1, gap: 4 };
/** They overlap the bubble's edge. */
const $reactions: ViewStyle = { width: 'auto', marginTop: -6, paddingHorizontal: 8, zIndex: 2 };
const $start: ViewStyle = { alignItems: 'flex-start' };
const $end: ViewStyle = { alignItems: 'flex-end' };
const $besideSender: ViewStyle = { marginRight: SENDER_SIZE + GAP };
