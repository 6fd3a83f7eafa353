import { useEffect, useEffectEvent, useState } from 'react';
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { store } from '@/core/store/store';
import { useLocalization } from '@/i18n/useLocalization';
import { getContact } from '../state/actions';
import { fetchMessageChannels, fetchUserConversations } from '../state/messageChannelActions';

/** Loads a contact, then the channels that can reach it, then its conversations. */
export function useContactConversations(contactId?: string) {
  const { t } = useLocalization();
  const [status, setStatus] = useState<'loading' | 'failed' | 'loaded'>('loading');
  const [retries, setRetries] = useState(0);
  const retry = () => setRetries((count) => count + 1);

  const load = useEffectEvent(async (isWanted: () => boolean) => {
    if (!contactId) return;
    setStatus('loading');
    try {
      await store.dispatch(getContact(contactId)).unwrap();
      // The store has the channels of one contact only: do not replace those of a contact chosen meanwhile.
      if (!isWanted()) return;
      await store.dispatch(fetchMessageChannels(contactId)).unwrap();
      if (!isWanted()) return;
      await store.dispatch(fetchUserConversations(contactId)).unwrap();
      if (isWanted()) setStatus('loaded');
    } catch (failure) {
      if (!isWanted()) return;
      setStatus('failed');
      ErrorMsg.showWithRetry(t, failure, retry);
    }
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another contact and a retry are the reasons to load
  useEffect(() => {
    let isWanted = true;
    void load(() => isWanted);
    return () => {
      isWanted = false;
    };
  }, [contactId, retries]);
  return { status, retry };
}
