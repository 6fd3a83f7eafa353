import { type ReactNode, useEffect } from 'react';
import { returnFocus } from '@/platform/returnFocus';

/**
 * Contains a screen or a part of one. When it is closed, the keyboard focus in it returns to where it was before, in the
 * browser.
 */
export function FocusReturn({ children }: { children: ReactNode }) {
  useEffect(() => returnFocus, []);
  return children;
}
