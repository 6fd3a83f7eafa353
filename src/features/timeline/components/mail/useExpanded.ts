import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { forgetAfter } from '@/core/store/endings';

/** Which mails the user has expanded or collapsed. Not a state of the row, which is lost when it scrolls away. */
const choices = new Map<string, boolean>();
forgetAfter('workspace', () => choices.clear());
/** With more choices than this all are forgotten, so that they do not take up more and more memory. */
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
