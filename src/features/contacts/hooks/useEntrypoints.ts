import { useState } from 'react';
import { useLoads } from '@/core/helpers/useLoads';
import { store } from '@/core/store/store';
import type { EntrypointGroup } from '../logic/newConversation';
import { getContactEntrypoints } from '../state/newConversationActions';

const NONE: EntrypointGroup[] = [];

/** Loads the channels that can reach an address. A late answer for another address is ignored. */
export function useEntrypoints({ contactHandleId = '' }: { contactHandleId?: string }) {
  const [answer, setAnswer] = useState({ id: '', entrypoints: NONE });
  const [failedId, setFailedId] = useState('');
  const { refresh, retry } = useLoads(
    () => {
      setFailedId('');
      const load = store.dispatch(getContactEntrypoints({ contactHandleId }));
      load.then((outcome) => {
        if (getContactEntrypoints.fulfilled.match(outcome))
          setAnswer({ id: contactHandleId, entrypoints: outcome.payload });
        else if (!outcome.meta.aborted) setFailedId(contactHandleId);
      });
      return load;
    },
    { key: contactHandleId },
  );
  const isAnswered = answer.id === contactHandleId;
  // Without an address nothing is loaded, and there are no channels.
  const isKnown = isAnswered || !contactHandleId;
  const hasFailed = !isKnown && failedId === contactHandleId;
  return {
    entrypoints: isAnswered ? answer.entrypoints : NONE,
    isLoading: !isKnown && !hasFailed,
    hasFailed,
    refresh,
    retry,
  };
}
