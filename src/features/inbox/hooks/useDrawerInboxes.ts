import { useDrawerStatus } from '@react-navigation/drawer';
import { useInboxes } from './useInboxes';

/** Loads the inboxes whenever the drawer opens, and aborts the load when it closes. */
export const useDrawerInboxes = () => useInboxes({ isOpen: useDrawerStatus() === 'open', isEachTime: true });
