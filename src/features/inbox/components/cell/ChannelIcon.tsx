import { View } from 'react-native';
import { useAppSelector } from '@/core/store/store';
import { Channel } from '@/design/shared/Channel';
import { useIsExpiring } from '../../hooks/useIsExpiring';
import { ROW } from '../../logic/getRowHeight';
import { getIsConversationSelected } from '../../state/selection';
import { getConversationExpirationTime } from '../../state/selectors';
import { ExpiredClock } from './ExpiredClock';

/**
 * The icon of a conversation's channel. It also shows whether the conversation is selected, and whether it can soon no
 * longer be answered.
 */
export function ChannelIcon({ type = 'MAIL', id }: { type?: string; id: string }) {
  const isSelected = useAppSelector((state) => getIsConversationSelected(state, id));
  const isExpiring = useIsExpiring(useAppSelector((state) => getConversationExpirationTime(state, id)));
  return (
    <View>
      <Channel type={type} size={ROW.icon} isSelected={isSelected} />
      <ExpiredClock isVisible={isExpiring} />
    </View>
  );
}
