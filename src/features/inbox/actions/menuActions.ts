import type { ApiClient } from '@/core/api/query/ApiClient';
import { replaceToBottomSheet } from '@/core/navigation/navigationService';
import { getSignedInUser } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import { icons } from '@/design/icons/icons';
import { swap, toRow } from '@/design/quickActions/menuEntries';
import type { QuickActionItem } from '@/design/quickActions/types';
import { Toast, ToastType } from '@/design/toasts/Toast';
import { getTranslator } from '@/i18n/getTranslator';
import { batchChangeConversationReadStatusMutation } from '../queries/unreadConversations';
import { type BatchChange, updateConversationsReadStatus } from '../state/batchActions';

/** Also brings the workspace's list of unread conversations in line, once the platform knows. */
export async function changeReadStatus(apiClient: ApiClient, change: BatchChange, readStatus: 'read' | 'unread') {
  const outcome = await store.dispatch(updateConversationsReadStatus({ ...change, status: readStatus }));
  if (updateConversationsReadStatus.fulfilled.match(outcome))
    batchChangeConversationReadStatusMutation(apiClient, { conversationsIds: change.ids, readStatus });
}

function confirmExport() {
  const title = getTranslator().conversationExport.toast.title();
  Toast.show({ type: ToastType.success, props: { title, variant: 'medium' } });
}

export function getExportRow(conversationId: string): QuickActionItem {
  const defaultEmail = getSignedInUser(store.getState())?.email ?? '';
  return toRow(
    { title: getTranslator().inbox.quickActions.vertical.exportChat(), Icon: icons.fileOutput },
    swap(() =>
      replaceToBottomSheet('ConversationExport', { conversationId, defaultEmail, onAfterExport: confirmExport }),
    ),
  );
}
