import { createContext, type PropsWithChildren, use, useState } from 'react';

type DeepLinks = {
  /** A link that waits until the app can open it. */
  link: string | null;
  setLink: (link: string | null) => void;
  /** The last link that arrived, until its workspace has been looked at. */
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
