import { haptic } from '@/core/helpers/haptic';
import { store } from '@/core/store/store';
import { icons } from '@/design/icons/icons';
import { closeThen, toRow } from '@/design/quickActions/menuEntries';
import type { QuickActionItem } from '@/design/quickActions/types';
import { getTranslator } from '@/i18n/getTranslator';
import { readAllThreadMessages } from '../state/chatActions';

/** The menu of the list of threads. */
export function getVerticalQuickActionsForReadThreadMessages(): QuickActionItem[] {
  async function readAll() {
    const outcome = await store.dispatch(readAllThreadMessages());
    if (readAllThreadMessages.rejected.match(outcome)) haptic.error();
  }
  return [
    toRow({ title: getTranslator().teamchat.threads.markAllAsRead(), Icon: icons.circleCheck }, closeThen(readAll)),
  ];
}
