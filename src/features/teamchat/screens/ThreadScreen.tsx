import { type RouteProp, useRoute } from '@react-navigation/native';
import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLoads } from '@/core/helpers/useLoads';
import type { RouteParams } from '@/core/navigation/types';
import { useReactNavigationBeforeRemoveListener } from '@/core/navigation/useReactNavigationBeforeRemoveListener';
import { store, useAppSelector } from '@/core/store/store';
import { useLeaveRoute } from '@/design/shared/useLeaveRoute';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { CLIPPED } from '@/design/theme/constants';
import { useLocalization } from '@/i18n/useLocalization';
import { KeyboardStickyView, useKeyboardOverWindow } from '@/platform/KeyboardAvoidance';
import { leaveEdit } from '../actions/editMessage';
import { DeletedMember } from '../components/chat/DeletedMember';
import { ThreadController } from '../components/composer/ThreadController';
import { ThreadTimeline } from '../components/thread/ThreadTimeline';
import { useCloseLostChat } from '../hooks/useCloseLostChat';
import { useThreadParent } from '../hooks/useThreadParent';
import { isDirectChat } from '../logic/chatTypes';
import { getChatName } from '../logic/getChatName';
import { toAuthor } from '../logic/toAuthor';
import { getChat as loadChat } from '../state/chatActions';
import { getChat } from '../state/selectDirects';

export default function ThreadScreen() {
  const { params } = useRoute<RouteProp<RouteParams, 'Thread'>>();
  // A notification can change the thread of an open screen. The key resets its state then.
  return <Thread key={params.threadId} {...params} />;
}

/** The first message of a thread, its replies and the composer. */
function Thread({ id, threadId, messageId, attachmentId }: RouteParams['Thread']) {
  const { t } = useLocalization();
  const { bottom } = useSafeAreaInsets();
  const leave = useLeaveRoute();
  const chat = useAppSelector((state) => getChat(state, id, null));
  const parent = useThreadParent({ chatId: id, threadId, staysOpen: !!(messageId || attachmentId) });
  useCloseLostChat(chat);
  // After a notification the chat can be unknown, and its own screen loads nothing while the thread covers it.
  useLoads(() => (getChat(store.getState(), id, null) ? undefined : store.dispatch(loadChat(id))), {
    key: id,
    isQuiet: true,
  });
  useReactNavigationBeforeRemoveListener(leaveEdit);
  useKeyboardOverWindow();

  const chatName = getChatName(chat);
  const author = parent ? toAuthor(t, parent.createdByUser).name : '';
  const isPartnerDeleted = isDirectChat(chat) && chat.participant?.isDeleted;
  return (
    <StackSheet.Container>
      <StackSheet.InfoHeader
        BackIcon={StackSheet.Back}
        onBackPress={leave}
        title={t.teamchat.thread.title()}
        // With only one of the names the dash between them would stand alone.
        description={
          chatName && author ? t.teamchat.thread.description(chatName, author) : chatName || author || undefined
        }
      />
      <View style={$content}>
        <KeyboardStickyView offset={offset} style={$fill}>
          <ThreadTimeline chatId={id} threadId={threadId} parent={parent} />
          {isPartnerDeleted ? (
            <DeletedMember style={{ marginBottom: (bottom || 20) + 10 }} />
          ) : (
            <ThreadController chatId={id} threadId={threadId} />
          )}
        </KeyboardStickyView>
      </View>
    </StackSheet.Container>
  );
}

const offset = { opened: 20 };

const $fill: ViewStyle = { flex: 1 };
/** The keyboard pushes the content up, which must not cover the header. */
const $content: ViewStyle = { flex: 1, ...CLIPPED };
