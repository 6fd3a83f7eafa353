/*
 * Holds what the menus for conversations share: the change of the read status and the row that
 * exports a chat. Both read the store or session when called, so they need no hook or component.
 */
import { withHaptic } from '@/core/helpers/withHaptic';
import { replaceToBottomSheet } from '@/core/navigation/navigationService';
import { getActor } from '@/core/session/Actor';
import { getSignedInUser } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import { refreshUnread } from '@/core/unread/refreshUnread';
import { icons } from '@/design/icons/icons';
import { toRow } from '@/design/quickActions/menuEntries';
import type { QuickActionItem } from '@/design/quickActions/types';
import { Toast, ToastType } from '@/design/toasts/Toast';
import { getTranslator } from '@/i18n/getTranslator';
import { type BatchChange, updateConversationsReadStatus } from '../state/batchActions';

export async function changeReadStatus(change: BatchChange, status: 'read' | 'unread') {
  // Read before the await: another workspace may be open once the platform has answered, and the
  // unread counts have to be loaded for the one that was changed. That refresh is not awaited, so
  // callers only wait for the change itself.
  const { workspaceId } = getActor();
  await store.dispatch(updateConversationsReadStatus({ ...change, status }));
  // The app cannot tell how many messages are unread after this: the platform decides.
  if (status === 'unread') void refreshUnread(workspaceId);
}

function confirmExport() {
  const title = getTranslator().conversationExport.toast.title();
  Toast.show({ type: ToastType.success, props: { title, variant: 'medium' } });
}

/**
 * The e-mail is read when the row is built, but the sheet opens only on a press. The sheet gets
 * `confirmExport` as a callback.
 */
export function getExportRow(conversationId: string): QuickActionItem {
  const defaultEmail = getSignedInUser(store.getState())?.email ?? '';
  return toRow(
    { title: getTranslator().inbox.quickActions.vertical.exportChat(), Icon: icons.fileOutput },
    withHaptic(() =>
      replaceToBottomSheet('ConversationExport', { conversationId, defaultEmail, onAfterExport: confirmExport }),
    ),
  );
}
