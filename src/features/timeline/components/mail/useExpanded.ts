import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { forgetAfter } from '@/core/store/endings';

/** By visit and mail. The list forgets rows that are scrolled away; what was opened stays open until the next visit. */
const choices = new Map<string, boolean>();
forgetAfter('visit', () => choices.clear());
const MOST = 500;

export function useExpanded(id: string, isFirst: boolean) {
  const visit = useContext(NavigationRouteContext)?.key;
  const name = `${visit} ${id}`;
  const [isExpanded, setIsExpanded] = useState(() => choices.get(name) ?? isFirst);

  const toggle = () => {
    if (choices.size >= MOST) choices.clear();
    choices.set(name, !isExpanded);
    setIsExpanded(!isExpanded);
  };
  return { isExpanded, toggle };
}
