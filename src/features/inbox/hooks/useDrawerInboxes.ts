import { useDrawerStatus } from '@react-navigation/drawer';
import { useLoads } from '@/core/helpers/useLoads';
import { store } from '@/core/store/store';
import { fetchInboxes } from '../state/actions';

/** Loads the inboxes whenever the drawer opens, and aborts the load when it closes. */
export function useDrawerInboxes() {
  const isOpen = useDrawerStatus() === 'open';
  const { refresh } = useLoads(() => store.dispatch(fetchInboxes()), {
    key: 'inboxes',
    isOpen,
    isEachTime: true,
  });
  return { refresh };
}
