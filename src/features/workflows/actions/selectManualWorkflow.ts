import { replaceToStackSheet } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { getRealId } from '@/features/composer/state/composer';
import { startManualWorkflow } from '../state/actions';

/** Replaces the open sheet by the list of workflows, and starts the chosen one. */
export const selectManualWorkflow = (conversationId: string, contactId?: string) =>
  replaceToStackSheet('SelectManualWorkflow', {
    conversationId,
    contactId,
    onSelect: ({ pending, ...workflow }) => {
      if (pending) return;
      store.dispatch(startManualWorkflow({ conversationId: getRealId(conversationId), contactId, workflow }));
    },
  });
