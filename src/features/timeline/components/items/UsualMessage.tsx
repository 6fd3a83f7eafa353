import { View, type ViewStyle } from 'react-native';
import { openBottomSheet } from '@/core/navigation/navigationService';

import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';
import type { TimelineMessage } from '@/model/timeline';
import { getSender, getSenderVariant } from '../../logic/getSender';
import { getStamp } from '../../logic/getStamp';
import { openMessageQuickActionsWithReactions } from '../../logic/openMessageQuickActionsWithReactions';
import { Bar } from '../reactions/Bar';
import { TemplateButtons } from '../template/TemplateButtons';
import { BubblePress } from './BubblePress';
import { BUBBLE_WIDTH, getTopSpace, SIDE_SPACE } from './bubble';
import { FailedToSendLine } from './FailedToSendLine';
import { MessageBubble } from './MessageBubble';
import { MessageFiles } from './MessageFiles';
import { rowMemo } from './rowMemo';
import { SENDER_SIZE, Sender } from './Sender';
import type { RowProps } from './types';

export type UsualMessageProps = TimelineMessage & RowProps;

/** A message of a chat channel: the customer's stands at the start, the company's at the end. */
export const UsualMessage = rowMemo(function UsualMessage(message: UsualMessageProps) {
  const { id, conversationId, payload, position, reactions, attachments, buttons, sections, listButtonTitle } = message;
  const { key } = useTheme();
  const { t } = useLocalization();
  const variant = getSenderVariant(message);
  const isInbound = variant === 'inbound';
  const $side = isInbound ? $start : $end;
  const hasButtons = Boolean(buttons?.length || sections?.length);
  const parts = { message, variant, stamp: getStamp(message, variant, key) };

  const openActions = () => openMessageQuickActionsWithReactions(conversationId, id);
  const openText = () => openBottomSheet('SelectText', { text: payload });

  return (
    <View style={[$item, { marginTop: getTopSpace(position) }]}>
      <View style={[$row, isInbound ? $rowStart : $rowEnd]}>
        <BubblePress onLongPress={openActions} onDoublePress={payload ? openText : undefined} style={[$column, $side]}>
          <MessageBubble {...parts} />
          {hasButtons && <TemplateButtons buttons={buttons} sections={sections} title={listButtonTitle ?? ''} />}
          {attachments?.length > 0 && <MessageFiles {...parts} onLongPress={openActions} />}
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
});

const GAP = 4;

const $item: ViewStyle = { paddingHorizontal: SIDE_SPACE };
const $row: ViewStyle = { flexDirection: 'row', alignItems: 'flex-end', gap: GAP };
const $rowStart: ViewStyle = { justifyContent: 'flex-start' };
const $rowEnd: ViewStyle = { justifyContent: 'flex-end' };
const $column: ViewStyle = { maxWidth: BUBBLE_WIDTH, flexShrink: 1, gap: 4 };
/** They overlap the bubble's edge. */
const $reactions: ViewStyle = { width: 'auto', marginTop: -6, paddingHorizontal: 8, zIndex: 2 };
const $start: ViewStyle = { alignItems: 'flex-start' };
const $end: ViewStyle = { alignItems: 'flex-end' };
const $besideSender: ViewStyle = { marginRight: SENDER_SIZE + GAP };
