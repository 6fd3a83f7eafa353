import { Modal, type ModalType } from '@/model/modal';
import { useThemeStore } from '../theme/themeStore';
import { withAlpha } from '../theme/withAlpha';

/** The background of a sheet. It shows where the sheet's content draws none of its own. */
export function getSheetBackgroundColor(kind?: ModalType) {
  const { colors } = useThemeStore.getState().theme;
  if (kind === Modal.NoAccess) return colors.common.transparent;
  return kind === Modal.Note ? colors.note.dark : colors.background.primary;
}

/** The colour of the layer that dims the screen behind a sheet. */
export const getModalBackgroundColor = () => withAlpha(useThemeStore.getState().theme.colors.background.primary, 0.8);
