import { useQuery, useQueryClient } from '@tanstack/react-query';
import axios from 'axios';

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

/** Remembers the height of a page for each width, so that it has the right height before it has loaded again. */
export function usePageHeight(address: string, width: number) {
  const client = useQueryClient();
  const queryKey = ['mail height', address, width];
  return {
    recall: () => (address ? client.getQueryData<number>(queryKey) : undefined) ?? 0,
    remember: (height: number) => address && client.setQueryData(queryKey, height),
  };
}
