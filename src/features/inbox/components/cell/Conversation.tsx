import { createContext, type ReactNode, use } from 'react';
import { View, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { useTimeText } from '@/core/helpers/useTimeText';
import { navigate } from '@/core/navigation/navigationService';
import { useGlobalAppContext } from '@/core/session/GlobalAppContext';
import { isShare } from '@/core/session/shareMode';
import { store, useAppSelector } from '@/core/store/store';
import { Press } from '@/design/buttons/Press';
import { useMemoizedCallback } from '@/design/shared/useMemoizedCallback';
import { getConversationName } from '@/features/timeline/logic/getConversationName';
import { useControlLabels } from '@/i18n/controlLabels';
import { useLocalization } from '@/i18n/useLocalization';
import { dismissKeyboard } from '@/platform/keyboard';
import { toggleSelection } from '../../actions/toggleSelection';
import { getConversationTime } from '../../logic/getConversationTime';
import { ROW } from '../../logic/getRowHeight';
import { getCurrentSortByFilter } from '../../state/filterSelectors';
import { rowDeparture } from '../../state/rowDeparture';
import { getIsConversationSelected, isMultiSelection } from '../../state/selection';
import type { InboxConversation } from '../../state/types';
import { ConversationCellParts as Parts } from './ConversationCellParts';
import { Preview } from './Preview';

/**
 * The conversation that a row shows. While the list scrolls it gives the same row one conversation after another.
 * Through this context only the parts that read the conversation render again, not the whole row.
 */
const Shown = createContext<InboxConversation>({ id: '' });
const useShown = () => use(Shown);

/** As in the opened conversation. Not every contact has a display name. */
function useName() {
  const { t } = useLocalization();
  return getConversationName(t, useShown());
}

/** One row of the inbox. */
export function Conversation(conversation: InboxConversation) {
  const { id, status = 'OPEN' } = conversation;

  const press = useMemoizedCallback(() => {
    // The second tap of a double tap was meant for a row that has just left the list.
    if (rowDeparture.hasMoved(id)) return;
    // Lets the row be drawn as pressed first: opening the conversation takes longer than one frame.
    requestAnimationFrame(() => {
      haptic.medium();
      dismissKeyboard();
      if (isMultiSelection(store.getState())) toggleSelection(id, status);
      else navigate('Chat', { conversationId: id });
    });
  }, [id, status]);
  const longPress = useMemoizedCallback(() => {
    haptic.medium();
    toggleSelection(id, status);
  }, [id, status]);

  return (
    <Shown value={conversation}>
      <Parts.Swipeable
        id={id}
        onPress={press}
        // In the share extension a press chooses the receiver, and nothing can be selected.
        onLongPress={isShare ? undefined : longPress}
        control={!isShare && <Selection />}
      >
        <Content />
      </Parts.Swipeable>
    </Shown>
  );
}

function Content() {
  const { showAssigneesInConversationList: withUsers, showInboxesInConversationList: withInbox } =
    useGlobalAppContext().presentationOptions;
  return (
    <>
      <View style={$side}>
        <Channel />
        {withUsers && <Users />}
      </View>
      <Main isLow={withUsers && !withInbox}>
        <View style={$top}>
          <Name />
          <Timestamp />
        </View>
        {withInbox && <Inbox />}
        <View style={$line}>
          <LastActivity />
          <Badge />
        </View>
        <Labels />
      </Main>
    </>
  );
}

/** `isLow`: the row has few lines of text, so it needs a minimum height for the pictures of the assigned users. */
function Main({ isLow, children }: { isLow?: boolean; children: ReactNode }) {
  const hasUsers = Boolean(useShown().assignedUsers?.length);
  return <View style={[$main, isLow && hasUsers && $high]}>{children}</View>;
}

/** The invisible checkbox that selects the conversation. It covers the channel's icon, which shows the selection. */
function Selection() {
  const { id, status = 'OPEN' } = useShown();
  const labels = useControlLabels();
  const name = useName();
  const isSelected = useAppSelector((state) => getIsConversationSelected(state, id));
  const press = useMemoizedCallback(() => {
    if (rowDeparture.hasMoved(id)) return;
    dismissKeyboard();
    haptic.medium();
    toggleSelection(id, status);
  }, [id, status]);
  return (
    <Press
      role="checkbox"
      label={`${labels.select}: ${name}`}
      checked={isSelected}
      onPress={press}
      style={$selection}
    />
  );
}

function Channel() {
  const { id, type } = useShown();
  return <Parts.Icon type={type} id={id} />;
}

function Timestamp() {
  const sorting = useAppSelector(getCurrentSortByFilter);
  const shown = useShown();
  return <Parts.Timestamp title={useTimeText(() => getConversationTime(shown, sorting))} />;
}

function LastActivity() {
  const { id, lastActivity, unreadCount = 0 } = useShown();
  return <Preview id={id} lastActivity={lastActivity} isUnread={unreadCount > 0} />;
}

const Name = () => <Parts.Name title={useName()} />;
const Users = () => <Parts.Users users={useShown().assignedUsers} />;
const Inbox = () => <Parts.Inbox title={useShown().inbox?.name} />;
const Badge = () => <Parts.Badge count={useShown().unreadCount} />;
const Labels = () => <Parts.Labels labels={useShown().labels} />;

const $selection: ViewStyle = { position: 'absolute', top: ROW.padding, left: 10, width: ROW.icon, height: ROW.icon };
const $side: ViewStyle = { width: 36, alignItems: 'center', gap: ROW.faceGap };
const $main: ViewStyle = { flex: 1, gap: ROW.gap };
const $top: ViewStyle = { minHeight: ROW.top, flexDirection: 'row', alignItems: 'baseline', gap: 8 };
const $line: ViewStyle = { minHeight: ROW.line, flexDirection: 'row', alignItems: 'center', gap: 8 };
const $high: ViewStyle = { minHeight: ROW.top + ROW.gap + ROW.leastDetails };
