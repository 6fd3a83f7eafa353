import { useAppSelector } from '@/core/store/store';
import { getContactById } from '@/features/contacts/state/selectors';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { useLocalization } from '@/i18n/useLocalization';

/**
 * A greeting with the customer's first name, which a single space inserts. `undefined` while no first name is known.
 */
export function useControllerQuickInput(conversationId: string): string | undefined {
  const { t } = useLocalization();
  const firstName = useAppSelector((state) => {
    const contact = getInboxConversationById(state, conversationId)?.contact;
    return (getContactById(state, contact?.id) ?? contact)?.firstName;
  });
  return firstName ? t.conversation.timeline.controllerQuickMessage.message(firstName) : undefined;
}
