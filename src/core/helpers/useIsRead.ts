import { useIsFocused } from '@react-navigation/native';
import { useNetworkState } from '@/platform/network';
import { AppStateTypes, useAppState } from './useAppState';

/** Whether the user sees the screen, and what they read can be reported. */
export function useIsRead(): boolean {
  const isFocused = useIsFocused();
  const isActive = useAppState() === AppStateTypes.ACTIVE;
  const { isConnected } = useNetworkState();
  return isFocused && isActive && isConnected !== false;
}
