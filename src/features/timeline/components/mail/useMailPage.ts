import { useQuery } from '@tanstack/react-query';
import axios from 'axios';
import { forgetAfter } from '@/core/store/endings';

/** In ms. */
const LONGEST_WAIT = 30_000;

/** Loads the HTML body of a mail. It is on a public file server, so the request must not contain our token. */
export function useMailPage(address: string, isNeeded: boolean) {
  return useQuery({
    queryKey: ['mail page', address],
    enabled: isNeeded && address !== '',
    queryFn: async ({ signal }) => {
      const { data } = await axios.get<string>(address, { responseType: 'text', signal, timeout: LONGEST_WAIT });
      return data;
    },
    staleTime: Number.POSITIVE_INFINITY,
    retry: false,
    refetchOnReconnect: false,
    refetchOnWindowFocus: false,
  });
}

const heights = new Map<string, number>();
forgetAfter('workspace', () => heights.clear());

/** Remembers the height of a page for each width, so that it has the right height before it has loaded again. */
export function getPageHeight(address: string, width: number) {
  const key = `${width} ${address}`;
  return {
    recall: () => heights.get(key) ?? 0,
    remember: (height: number) => address && heights.set(key, height),
  };
}
