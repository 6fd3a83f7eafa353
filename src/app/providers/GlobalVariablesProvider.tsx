import type { PropsWithChildren } from 'react';
import { useAppState } from '@/core/helpers/useAppState';
import { isShareExtension, setIsShare } from '@/core/session/shareMode';

export type LaunchProperties = { presentation?: string };

/**
 * Sets `isShare` during rendering, not in an effect, so that all components inside can read it. Each return to the app
 * sets it again: how the process was started always decides.
 */
export function GlobalVariablesProvider({ children, presentation }: PropsWithChildren<LaunchProperties>) {
  setIsShare(isShareExtension(presentation));
  useAppState({ onApplicationWillEnterForeground: () => setIsShare(isShareExtension(presentation)) });
  return children;
}
