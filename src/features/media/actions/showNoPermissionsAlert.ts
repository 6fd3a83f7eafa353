import { getTranslator } from '@/i18n/getTranslator';
import { showAlert } from '@/platform/alert';
import { openSystemSettings } from '@/platform/links';

/** Photos or camera were refused: only the system's settings can change that. */
export function showNoPermissionsAlert() {
  const t = getTranslator();
  const { title, description, toSettings } = t.selectAttachments.permissions;
  showAlert(title(), description(), [
    { text: t.common.cancel(), style: 'cancel' },
    { text: toSettings(), onPress: openSystemSettings },
  ]);
}
