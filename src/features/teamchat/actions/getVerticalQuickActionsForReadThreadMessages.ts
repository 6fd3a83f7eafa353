/*
 * Builds a menu with a single row that marks the replies of all threads as read. The request
 * starts through `closeThen`, and a rejected one is reported to the user.
 */
import { store } from '@/core/store/store';
import { icons } from '@/design/icons/icons';
import { closeThen, toRow } from '@/design/quickActions/menuEntries';
import type { QuickActionItem } from '@/design/quickActions/types';
import { showFailure } from '@/design/toasts/showFailure';
import { getTranslator } from '@/i18n/getTranslator';
import { readAllThreadMessages } from '../state/chatActions';

/** The menu of the list of threads. */
export function getVerticalQuickActionsForReadThreadMessages(): QuickActionItem[] {
  // Read once when the menu is built, and used both for the row and for the message about a
  // failure.
  const title = getTranslator().teamchat.threads.markAllAsRead();
  async function readAll() {
    const outcome = await store.dispatch(readAllThreadMessages());
    if (readAllThreadMessages.rejected.match(outcome)) showFailure(title, outcome.payload);
  }
  return [toRow({ title, Icon: icons.circleCheck }, closeThen(readAll))];
}
