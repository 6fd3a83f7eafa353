import { replaceToStackSheet } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { startManualWorkflow } from '../state/actions';

/** From a sheet of the conversation: lets the user choose an automation, in place of that sheet, and starts it. */
export const selectManualWorkflow = (conversationId: string, contactId?: string) =>
  replaceToStackSheet('SelectManualWorkflow', {
    conversationId,
    contactId,
    onSelect: ({ pending, ...workflow }) => {
      if (!pending) store.dispatch(startManualWorkflow({ conversationId, contactId, workflow }));
    },
  });
