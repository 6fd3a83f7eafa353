import { createContext, type PropsWithChildren, use, useState } from 'react';

type DeepLinks = {
  /** A link that will be opened as soon as the app can show its screen. */
  link: string | null;
  setLink: (link: string | null) => void;
  /** The latest link, until `UserLoginGuard` has checked which workspace it belongs to. */
  currentLink: string | null;
  setCurrentLink: (link: string | null) => void;
};

const DeepLinkContext = createContext<DeepLinks>({
  link: null,
  setLink: () => {},
  currentLink: null,
  setCurrentLink: () => {},
});

export const useAuthProtectedDeepLinkingContext = () => use(DeepLinkContext);

export function AuthProtectedDeepLinkingProvider({ children }: PropsWithChildren) {
  const [link, setLink] = useState<string | null>(null);
  const [currentLink, setCurrentLink] = useState<string | null>(null);
  return <DeepLinkContext value={{ link, setLink, currentLink, setCurrentLink }}>{children}</DeepLinkContext>;
}
