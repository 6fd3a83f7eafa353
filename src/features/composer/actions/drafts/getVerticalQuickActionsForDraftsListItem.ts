/*
 * Builds the edit and delete entries of a draft's menu from the caller's handlers. Both run
 * through `closeThen`, so the menu is gone before the next screen or sheet opens.
 */
import { icons } from '@/design/icons/icons';
import { closeThen } from '@/design/quickActions/menuEntries';
import type { QuickActionItem } from '@/design/quickActions/types';
import { useThemeStore } from '@/design/theme/themeStore';
import { getTranslator } from '@/i18n/getTranslator';

const ICON = { width: 24, height: 24 };

type Handlers = { onEditDraft: () => void; onDeleteDraft: () => void };

export function getVerticalQuickActionsForDraftsListItem({ onEditDraft, onDeleteDraft }: Handlers): QuickActionItem[] {
  const texts = getTranslator().drafts.draftListItem.quickActions;
  // Read once when the menu is built: a later change of theme does not recolour these entries.
  const color = useThemeStore.getState().theme.colors.lunar.alert;
  return [
    { title: texts.edit(), Icon: icons.pencil, iconProps: ICON, onPress: closeThen(onEditDraft) },
    {
      title: texts.delete(),
      Icon: icons.trash2,
      iconProps: ICON,
      iconStyle: { color },
      titleStyle: { color },
      onPress: closeThen(onDeleteDraft),
    },
  ];
}
