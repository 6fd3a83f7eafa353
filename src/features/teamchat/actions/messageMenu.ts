import { haptic } from '@/core/helpers/haptic';
import { getCurrentRoute } from '@/core/navigation/navigationService';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import { getEra } from '@/core/store/thunks';
import { icons } from '@/design/icons/icons';
import { closeThen, toCopyAction } from '@/design/quickActions/menuEntries';
import { toStyledActions } from '@/design/quickActions/toStyledActions';
import type { QuickActionDivider, QuickActionEntry, QuickActionItem } from '@/design/quickActions/types';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useThemeStore } from '@/design/theme/themeStore';
import { showFailure } from '@/design/toasts/showFailure';
import { isWrittenBy } from '@/features/composer/logic/toArrival';
import { getEditPlace } from '@/features/composer/state/composer';
import { composerMoved } from '@/features/composer/state/composers';
import { getTranslator } from '@/i18n/getTranslator';
import type { TeamchatTimelineItem } from '@/model/teamChat';
import { IS_MESSAGE } from '../logic/toChatRows';
import { deleteMessage } from '../state/messageActions';
import { recountReplies } from '../state/recountReplies';
import { getChatMessage, getMessageToEdit } from '../state/selectChats';
import { getThreadMessage } from '../state/selectThread';
import { beginEdit, leaveEdit } from './editMessage';
import { openThread } from './openThread';

type Deletion = Parameters<typeof deleteMessage>[0];

async function remove(deletion: Deletion) {
  const before = store.getState();
  const era = getEra();
  const edited = getMessageToEdit(before);
  // Otherwise the edited text would become a new message, although this one comes back if its deletion is refused.
  if (edited && deletion.ids.includes(edited.id)) leaveEdit();
  const outcome = await store.dispatch(deleteMessage(deletion));
  // A load during the request may have counted the replies without this one already.
  const { chatId, id: threadId } = deletion;
  if (chatId && era === getEra()) store.dispatch(recountReplies({ chatId, threadId }, before));
  // The message is there again: say why.
  if (deleteMessage.rejected.match(outcome))
    return showFailure(getTranslator().teamChat.messageActions.new.delete(), outcome.payload);
  // Its live event does the same, but can be missed. Nobody could then open the edited text again.
  for (const id of deletion.ids) store.dispatch(composerMoved({ from: getEditPlace(id), to: deletion.id }));
}

/** The menu of a message. Only its author can edit or delete it. `answer` opens the thread. */
function toActions(message: TeamchatTimelineItem, deletion: Deletion, answer?: () => void): QuickActionEntry[] {
  const t = getTranslator().teamChat.messageActions.new;
  const isMine = isWrittenBy(getSignedInUserIds(store.getState()), message.createdByUser);
  const isInChat = ['Thread', 'TeamchatChat'].includes(getCurrentRoute()?.name ?? '');
  const backgroundColor = adaptable(useThemeStore.getState().key, colors.lunar.dark150, colors.greyscale.grey930);
  const divider: QuickActionDivider = { type: 'divider', style: { height: 1, marginVertical: 8, backgroundColor } };
  const red = { color: colors.lunar.alert };

  const rows: (QuickActionItem | false)[] = [
    isMine &&
      isInChat && {
        title: t.edit(),
        Icon: icons.pencil,
        onPress: closeThen(() => beginEdit(message)),
      },
    !!answer && {
      title: t.thread(),
      Icon: icons.messageSquareText,
      onPress: closeThen(answer),
    },
    !!message.text && toCopyAction(t.copy(), message.text),
  ];
  const shown = rows.filter((row) => row !== false);
  const deletionRow: QuickActionItem = {
    title: t.delete(),
    Icon: icons.trash2,
    iconProps: red,
    titleStyle: red,
    onPress: (close) => {
      haptic.medium();
      close();
      void remove(deletion);
    },
  };
  const own = isMine ? [...(shown.length > 0 ? [divider] : []), deletionRow] : [];
  return toStyledActions([divider, ...shown, ...own]);
}

/** The menu of a message in a chat. */
export function getV2TeamChatMessageActions(chatId: string, messageId: string): QuickActionEntry[] {
  const message = getChatMessage(store.getState(), chatId, messageId);
  if (!message) return [];
  const answer = () => openThread(chatId, messageId);
  const fileIds = message.attachments?.map(({ id }) => id);
  const deletion = { id: chatId, ids: [messageId], fileIds };
  return toActions(message, deletion, IS_MESSAGE[message.type] ? answer : undefined);
}

/** The menu of a reply. `threadId` is the id of the thread's first message. */
export function getThreadMessageActions(chatId: string, threadId: string, messageId: string): QuickActionEntry[] {
  const message = getThreadMessage(store.getState(), threadId, messageId);
  return message ? toActions(message, { id: threadId, ids: [messageId], chatId }) : [];
}
