import { createContext, type PropsWithChildren, use, useRef, useState } from 'react';

type DeepLinks = {
  /** A link that will be opened as soon as the app can show its screen. */
  link: string | null;
  setLink: (link: string | null) => void;
  /** The latest link, until `useActiveWorkspace` has checked which workspace it belongs to. */
  currentLink: string | null;
  /** The same at this moment. Effects run later than the render, and a notification can have dropped the link since. */
  getCurrentLink: () => string | null;
  setCurrentLink: (link: string | null) => void;
};

const DeepLinkContext = createContext<DeepLinks>({
  link: null,
  setLink: () => {},
  currentLink: null,
  getCurrentLink: () => null,
  setCurrentLink: () => {},
});

export const useAuthProtectedDeepLinkingContext = () => use(DeepLinkContext);

export function AuthProtectedDeepLinkingProvider({ children }: PropsWithChildren) {
  const [link, setLink] = useState<string | null>(null);
  const [currentLink, drawCurrentLink] = useState<string | null>(null);
  const latest = useRef<string | null>(null);
  const getCurrentLink = () => latest.current;
  const setCurrentLink = (next: string | null) => {
    latest.current = next;
    drawCurrentLink(next);
  };
  return (
    <DeepLinkContext value={{ link, setLink, currentLink, getCurrentLink, setCurrentLink }}>{children}</DeepLinkContext>
  );
}
