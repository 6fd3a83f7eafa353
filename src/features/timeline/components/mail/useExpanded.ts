import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { forgetAfter } from '@/core/store/endings';

/** Whether a mail was last shown expanded. Not a state of its row, which is lost when the row scrolls away. */
const shown = new Map<string, boolean>();
forgetAfter('workspace', () => shown.clear());
/** With more mails than this the oldest are forgotten, so that they do not take up more and more memory. */
const MOST = 500;

export function useExpanded(id: string, isFirst: boolean) {
  const visit = useContext(NavigationRouteContext)?.key;
  const name = `${visit} ${id}`;
  const [isExpanded, setIsExpanded] = useState(() => shown.get(name) ?? isFirst);

  // Not only after a press: the first mail has to stay expanded for its reader when a newer one has arrived.
  useEffect(() => {
    shown.set(name, isExpanded);
    const [oldest = ''] = shown.keys();
    if (shown.size > MOST) shown.delete(oldest);
  }, [name, isExpanded]);

  return { isExpanded, toggle: () => setIsExpanded(!isExpanded) };
}
