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

  async function load(isWanted: () => boolean) {
    if (!contactId) return;
    try {
      await store.dispatch(getContact(contactId)).unwrap();
      await store.dispatch(fetchMessageChannels(contactId)).unwrap();
      await store.dispatch(fetchUserConversations(contactId)).unwrap();
      if (isWanted()) setStatus('loaded');
    } catch (failure) {
      if (!isWanted()) return;
      setStatus('failed');
      ErrorMsg.showWithRetry(t, failure, () => load(isWanted));
    }
  }

  const start = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: loads for another contact only
  useEffect(() => {
    let isWanted = true;
    start(() => isWanted);
    return () => {
      isWanted = false;
    };
  }, [contactId]);
  return { status, retry: () => load(() => true) };
}
