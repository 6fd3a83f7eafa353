import { Toast, ToastType } from '@/design/toasts/Toast';
import { getTranslator } from '@/i18n/getTranslator';
import { isCanAddAttachments } from '../logic/isCanAddAttachments';

/** Whether one message can carry all of them. The user is told when it cannot: nothing else would happen. */
export function fitsIntoMessage(attachments: readonly { size?: number }[]) {
  const fits = isCanAddAttachments(attachments);
  const title = getTranslator().errors.attachmentsToBig();
  // At the bottom it would cover the text that is being written.
  if (!fits) Toast.show({ type: ToastType.error, position: 'top', topOffset: 120, props: { title } });
  return fits;
}
