import { Toast, ToastType } from '@/design/toasts/Toast';
import { getTranslator } from '@/i18n/getTranslator';
import { isCanAddAttachments } from '../logic/isCanAddAttachments';

/** Returns whether the files are small enough for one message. If not, it tells the user why they were not added. */
export function checkMessageSize(attachments: readonly { size?: number }[]) {
  const fits = isCanAddAttachments(attachments);
  const title = getTranslator().errors.attachmentsToBig();
  // At the bottom the toast would cover the text field.
  if (!fits) Toast.show({ type: ToastType.error, position: 'top', topOffset: 120, props: { title } });
  return fits;
}
