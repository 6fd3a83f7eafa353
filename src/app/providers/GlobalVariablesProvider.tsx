import type { PropsWithChildren } from 'react';
import { useAppState } from '@/core/helpers/useAppState';
import { isShareExtension, setIsShare } from '@/core/session/shareMode';

export type LaunchProperties = { presentation?: string };

/** Sets the share-mode flag while drawing, so that everything inside finds it. */
export function GlobalVariablesProvider({ children, presentation }: PropsWithChildren<LaunchProperties>) {
  setIsShare(isShareExtension(presentation));
  useAppState({ onApplicationWillEnterForeground: () => setIsShare(isShareExtension(presentation)) });
  return children;
}
