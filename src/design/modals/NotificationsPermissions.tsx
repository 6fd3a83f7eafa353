/*
 * Explains that notifications are off and offers two ways on: the system settings or the support.
 * Both buttons use `leaveTo`, so the sheet closes before anything opens.
 */
import { openSupport } from '@/core/helpers/openSupport';
import { useLocalization } from '@/i18n/useLocalization';
import { openSystemSettings } from '@/platform/links';
import { supportChat } from '@/platform/supportChat';
import { Dialog } from './Dialog';
import type { ModalContentProps } from './types';

/** Shown instead of the notification settings if the system does not allow the app to show notifications. */
export default function NotificationsPermissions({ dismiss }: ModalContentProps) {
  const { t } = useLocalization();
  const texts = t.notifications.new;
  // Returns a press handler and runs nothing yet. `dismiss` resolves when the sheet has closed, so
  // `open` never starts above a closing sheet. If `dismiss` rejects, nothing opens.
  const leaveTo = (open: () => Promise<void>) => async () => {
    await dismiss?.();
    await open();
  };
  return (
    <Dialog.Container>
      <Dialog.Title title={texts.disabledTitle()} />
      <Dialog.Description title={texts.disabledDescription()} />
      <Dialog.Action title={texts.toSettings()} onPress={leaveTo(openSystemSettings)} />
      <Dialog.Action
        title={texts.help()}
        onPress={leaveTo(() => openSupport(supportChat.openMessageComposer))}
        variant="cancel"
      />
    </Dialog.Container>
  );
}
