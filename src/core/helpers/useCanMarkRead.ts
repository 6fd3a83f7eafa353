import { useIsFocused } from '@react-navigation/native';
import { useNetworkState } from '@/platform/network';
import { AppStateTypes, useAppState } from './useAppState';

/** Whether the user sees the screen and there is a connection, so that its messages can be marked as read. */
export function useCanMarkRead(): boolean {
  const isFocused = useIsFocused();
  const isActive = useAppState() === AppStateTypes.ACTIVE;
  const { isConnected } = useNetworkState();
  return isFocused && isActive && isConnected !== false;
}
