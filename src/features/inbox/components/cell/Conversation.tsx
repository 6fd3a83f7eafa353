import { View, type ViewStyle } from 'react-native';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { haptic } from '@/core/helpers/haptic';
import { navigate } from '@/core/navigation/navigationService';
import { useGlobalAppContext } from '@/core/session/GlobalAppContext';
import { store, useAppSelector } from '@/core/store/store';
import { Press } from '@/design/buttons/Press';
import { useLocale } from '@/i18n/useLocale';
import { dismissKeyboard } from '@/platform/keyboard';
import { getConversationTime } from '../../logic/getConversationTime';
import { ROW } from '../../logic/getRowHeight';
import { IS_MULTIPLE_SELECTION_ENABLED } from '../../logic/listSettings';
import { openConversationMenu } from '../../logic/openConversationMenu';
import { getCurrentSortByFilter } from '../../state/filterSelectors';
import { isMultiSelection } from '../../state/selection';
import type { InboxConversation } from '../../state/types';
import { ConversationCellParts as Parts } from './ConversationCellParts';
import { Preview } from './Preview';
import { toggleSelection } from './toggleSelection';

/** After the system has told of a long press: another one in that time is the same. */
const LONG_PRESS_WAIT = 100;

/** One row of the inbox. */
export function Conversation(conversation: InboxConversation) {
  const { id, status = 'OPEN', type, contact, inbox, assignedUsers, labels, unreadCount = 0, temporary } = conversation;
  const sorting = useAppSelector(getCurrentSortByFilter);
  const locale = useLocale();
  const apiClient = useWorkspaceApiClient();
  const { showAssigneesInConversationList: withUsers, showInboxesInConversationList: withInbox } =
    useGlobalAppContext().presentationOptions;
  if (temporary) return null;

  const press = () =>
    requestAnimationFrame(() => {
      haptic.medium();
      dismissKeyboard();
      if (isMultiSelection(store.getState())) toggleSelection(id, status);
      else navigate('Chat', { conversationId: id });
    });
  const longPress = () =>
    setTimeout(() => {
      haptic.medium();
      toggleSelection(id, status);
    }, LONG_PRESS_WAIT);
  const openMenu = () => {
    haptic.medium();
    dismissKeyboard();
    void openConversationMenu(id, apiClient);
  };
  const pressIcon = () => {
    dismissKeyboard();
    haptic.medium();
    toggleSelection(id, status);
  };

  const icon = <Parts.Icon type={type} id={id} />;
  // The faces under the icon need their room.
  const isLow = withUsers && !withInbox && Boolean(assignedUsers?.length);
  return (
    <Parts.Swipeable id={id} onPress={press} onLongPress={IS_MULTIPLE_SELECTION_ENABLED ? longPress : openMenu}>
      <View style={$side}>
        {IS_MULTIPLE_SELECTION_ENABLED ? (
          <Press feedback="shrink" role="checkbox" onPress={pressIcon}>
            {icon}
          </Press>
        ) : (
          icon
        )}
        {withUsers && <Parts.Users users={assignedUsers} />}
      </View>
      <View style={[$main, isLow && $high]}>
        <View style={$top}>
          <Parts.Name title={contact?.displayName ?? ''} />
          <Parts.Timestamp title={getConversationTime(conversation, sorting, locale)} />
        </View>
        {withInbox && <Parts.Inbox title={inbox?.name} />}
        <View style={$line}>
          <Preview id={id} lastActivity={conversation.lastActivity} isUnread={unreadCount > 0} />
          <Parts.Badge count={unreadCount} />
        </View>
        <Parts.Labels labels={labels} />
      </View>
    </Parts.Swipeable>
  );
}

const $side: ViewStyle = { width: 36, alignItems: 'center', gap: ROW.faceGap };
const $main: ViewStyle = { flex: 1, gap: ROW.gap };
const $high: ViewStyle = { minHeight: ROW.top + ROW.gap + ROW.leastDetails };
const $top: ViewStyle = { minHeight: ROW.top, flexDirection: 'row', alignItems: 'baseline', gap: 8 };
const $line: ViewStyle = { minHeight: ROW.line, flexDirection: 'row', alignItems: 'center', gap: 8 };
