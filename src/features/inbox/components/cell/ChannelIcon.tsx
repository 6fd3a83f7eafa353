import { useAppSelector } from '@/core/store/store';
import { useIsExpiring } from '../../hooks/useIsExpiring';
import { getIsConversationSelected } from '../../state/selection';
import { getConversationExpirationTime } from '../../state/selectors';
import { ChannelWithClock } from './ChannelWithClock';

/** The channel of a conversation, with what the list knows of it: its selection and the end of its reply window. */
export function ChannelIcon({ type = 'MAIL', id = '' }: { type?: string; id?: string }) {
  const isSelected = useAppSelector((state) => getIsConversationSelected(state, id));
  const isExpiring = useIsExpiring(useAppSelector((state) => getConversationExpirationTime(state, id)));
  return <ChannelWithClock type={type} size={32} isSelected={isSelected} isExpiring={isExpiring} />;
}
