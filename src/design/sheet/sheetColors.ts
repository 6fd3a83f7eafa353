import { Modal, type ModalType } from '@/model/modal';
import { useThemeStore } from '../theme/themeStore';
import { withAlpha } from '../theme/withAlpha';

/** The background of a sheet. Its content draws the theme's surface colour above it. */
export function getSheetBackgroundColor(kind?: ModalType) {
  const { colors } = useThemeStore.getState().theme;
  if (kind === Modal.NoAccess) return colors.common.transparent;
  return kind === Modal.Note ? colors.note.dark : colors.background.primary;
}

export const getModalBackgroundColor = () => withAlpha(useThemeStore.getState().theme.colors.background.primary, 0.8);
