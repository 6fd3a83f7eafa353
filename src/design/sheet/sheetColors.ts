import { Modal, type ModalType } from '@/model/modal';
import { useThemeStore } from '../theme/themeStore';
import { withAlpha } from '../theme/withAlpha';

/** The fill of a sheet by kind. Its content draws the surface of the current look above it. */
export function getSheetBackgroundColor(kind?: ModalType) {
  const { colors } = useThemeStore.getState().theme;
  if (kind === Modal.NoAccess) return colors.common.transparent;
  return kind === Modal.Note ? colors.note.dark : colors.background.primary;
}

export const getModalBackgroundColor = () => withAlpha(useThemeStore.getState().theme.colors.background.primary, 0.8);

/** "extend" lets the sheet grow to its highest snap point while the keyboard is open, "interactive" moves it. */
export const getKeyboardBehavior = (kind?: ModalType) => (kind === Modal.ReviewConfig ? 'extend' : 'interactive');
