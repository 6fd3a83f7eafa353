import { icons } from '@/design/icons/icons';
import { closeThen } from '@/design/quickActions/menuEntries';
import type { QuickActionItem } from '@/design/quickActions/types';
import { useThemeStore } from '@/design/theme/themeStore';
import { getTranslator } from '@/i18n/getTranslator';

type Handlers = { onEditDraft: () => void; onDeleteDraft: () => void };

export function getVerticalQuickActionsForDraftsListItem({ onEditDraft, onDeleteDraft }: Handlers): QuickActionItem[] {
  const texts = getTranslator().drafts.draftListItem.quickActions;
  const color = useThemeStore.getState().theme.colors.lunar.alert;
  return [
    { title: texts.edit(), Icon: icons.pencil, iconProps: { size: 24 }, onPress: closeThen(onEditDraft) },
    {
      title: texts.delete(),
      Icon: icons.trash2,
      iconProps: { size: 24 },
      iconStyle: { color },
      titleStyle: { color },
      onPress: closeThen(onDeleteDraft),
    },
  ];
}
