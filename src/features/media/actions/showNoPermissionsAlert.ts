import { getTranslator } from '@/i18n/getTranslator';
import { showAlert } from '@/platform/alert';
import { openSystemSettings } from '@/platform/links';

/** Offers to open the phone's settings: after a refusal only they can allow access to photos or the camera. */
export function showNoPermissionsAlert() {
  const t = getTranslator();
  const { title, description, toSettings } = t.selectAttachments.permissions;
  showAlert(title(), description(), [
    { text: t.common.cancel(), style: 'cancel' },
    { text: toSettings(), onPress: openSystemSettings },
  ]);
}
