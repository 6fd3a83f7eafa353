/*
 * Shows one chat, with its timeline above a composer that moves with the keyboard. The current
 * chat supplies the id and data for both, and a notice replaces the composer if the other person
 * of a direct chat is deleted. Timeline and composer are keyed by the id, so another chat mounts
 * them afresh and no state of the previous one remains. Their keys differ because they are
 * siblings.
 */
import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardStickyViewOffset } from '@/core/helpers/useKeyboardStickyViewOffset';
import { useLoads } from '@/core/helpers/useLoads';
import { useReactNavigationBeforeRemoveListener } from '@/core/navigation/useReactNavigationBeforeRemoveListener';
import { store } from '@/core/store/store';
import { useDynamicHeader } from '@/design/headers/useDynamicHeader';
import { CLIPPED } from '@/design/theme/constants';
import { useColours } from '@/design/theme/useColours';
import { withConnectionToast } from '@/design/toasts/withConnectionToast';
import { KeyboardStickyView } from '@/platform/KeyboardAvoidance';
import { leaveEdit } from '../actions/editMessage';
import { ChatHeader } from '../components/chat/ChatHeader';
import { ChatTimeline } from '../components/chat/ChatTimeline';
import { DeletedMember } from '../components/chat/DeletedMember';
import { Controller } from '../components/composer/Controller';
import { useCurrentChat } from '../hooks/useCurrentChat';
import { useMedia } from '../hooks/useMedia';
import { isDirectChat, isGroupChat } from '../logic/chatTypes';
import { getGroupMembers } from '../state/chatActions';

/**
 * Created once, so that `useDynamicHeader` gets the same element in every render.
 */
const header = <ChatHeader />;

/** A direct chat or a group: the messages and the composer. */
function ChatScreen() {
  const { id, chat } = useCurrentChat();
  const { ground } = useColours();
  const { bottom } = useSafeAreaInsets();
  const offset = useKeyboardStickyViewOffset();
  useDynamicHeader(header);
  useReactNavigationBeforeRemoveListener(leaveEdit);
  // Stays below the hooks, since React needs the same hook calls in each render, with or without
  // an id.
  if (!id) return null;
  // While the chat is unknown this is false, so the composer shows until the other person turns
  // out to be deleted.
  const isPartnerDeleted = isDirectChat(chat) && chat.participant?.isDeleted;
  return (
    <View style={[$screen, { backgroundColor: ground }]}>
      <Surroundings id={id} isGroup={isGroupChat(chat)} />
      <KeyboardStickyView offset={offset} style={$fill}>
        <ChatTimeline key={id} id={id} chat={chat} />
        {isPartnerDeleted ? (
          <DeletedMember style={{ marginBottom: bottom || 24 }} />
        ) : (
          <Controller key={`${id}_composer`} chatId={id} />
        )}
      </KeyboardStickyView>
    </View>
  );
}

/** Loads the files and members of a chat. A component of its own, so that these loads do not render the chat. */
function Surroundings({ id, isGroup }: { id: string; isGroup: boolean }) {
  useMedia(id);
  // The key is empty for direct chats and for a chat whose type is not known yet. It changes to
  // the id as soon as the chat proves to be a group.
  useLoads(() => store.dispatch(getGroupMembers({ id })), { key: isGroup ? id : '', isQuiet: true });
  return null;
}

export default withConnectionToast(ChatScreen, 'top');

/** The keyboard pushes the content up, which must not cover the header. */
const $screen: ViewStyle = { flex: 1, ...CLIPPED };
const $fill: ViewStyle = { flex: 1 };
