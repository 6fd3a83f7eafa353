import { isEqual } from '@/core/helpers/isEqual';
import { useAppSelector } from '@/core/store/store';
import { getConversationContactAndHelpers } from '@/features/inbox/state/selectors';
import { useLocalization } from '@/i18n/useLocalization';
import {
  getSender,
  getSenderVariant,
  type SenderFields,
  type SenderIdentity,
  type SenderVariant,
} from '../logic/getSender';

type Result = { sender: SenderIdentity; variant: SenderVariant };

/** The sender of an entry, and the side on which it is shown. `id` is that of the conversation. */
export function useSender({ message, id }: { message: SenderFields; id: string }): Result {
  const { t } = useLocalization();
  const context = useAppSelector((state) => getConversationContactAndHelpers(state, id), isEqual);
  return { sender: getSender(message, t, context), variant: getSenderVariant(message) };
}
