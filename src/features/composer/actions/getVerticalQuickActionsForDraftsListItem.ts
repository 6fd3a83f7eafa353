/*
 * Builds the edit and delete entries of a draft's menu. Both share one wrapper that gives haptic
 * feedback, closes the menu, waits and only then calls the handler.
 */
import type { ApiClient } from '@/core/api/query/ApiClient';
import { haptic } from '@/core/helpers/haptic';
import { sleep } from '@/core/helpers/sleep';
import { icons } from '@/design/icons/icons';
import type { QuickActionItem } from '@/design/quickActions/types';
import { useThemeStore } from '@/design/theme/themeStore';
import { getTranslator } from '@/i18n/getTranslator';
import type { Draft } from '@/model/draft';

/** So long the menu takes to go: what opens next must not come up under it. */
const CLOSING = 500;

type Handlers = { onEditDraft: () => void; onDeleteDraft: () => void };

export function getVerticalQuickActionsForDraftsListItem(
  _draft: Draft,
  _apiClient: ApiClient,
  { onEditDraft, onDeleteDraft }: Handlers,
): QuickActionItem[] {
  const texts = getTranslator().drafts.draftListItem.quickActions;
  const color = useThemeStore.getState().theme.colors.lunar.alert;
  // Pressing delete, for example, asks the menu to close at once and calls `onDeleteDraft` 500 ms
  // later. Without a `close` function the wait and the action still happen. The handler must
  // therefore not assume that the screen is the same as at the press.
  const run = (action: () => void) => async (close?: () => void) => {
    haptic.medium();
    close?.();
    await sleep(CLOSING);
    action();
  };
  return [
    { title: texts.edit(), Icon: icons.pencil, iconProps: { size: 24 }, onPress: run(onEditDraft) },
    {
      title: texts.delete(),
      Icon: icons.trash2,
      iconProps: { size: 24 },
      iconStyle: { color },
      titleStyle: { color },
      onPress: run(onDeleteDraft),
    },
  ];
}
