import { store } from '@/core/store/store';
import { icons } from '@/design/icons/icons';
import { closeThen, toRow } from '@/design/quickActions/menuEntries';
import type { QuickActionItem } from '@/design/quickActions/types';
import { getTranslator } from '@/i18n/getTranslator';
import { archiveChat } from '../state/chatActions';
import { getChat } from '../state/selectDirects';

/** The menu of a direct chat in the overview. */
export function getVerticalQuickActionsForArchiveChat(chatId: string): QuickActionItem[] {
  async function archive() {
    // Only now: a message that has arrived while the menu was open has to be marked as read too.
    const fallback = getChat(store.getState(), chatId);
    if (fallback) await store.dispatch(archiveChat({ id: chatId, fallback }));
  }
  return [toRow({ title: getTranslator().bottomSheet.archiveChat.archive(), Icon: icons.archive }, closeThen(archive))];
}
