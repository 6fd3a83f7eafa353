import { useQuery, useQueryClient } from '@tanstack/react-query';
import axios from 'axios';

/** The body page of a mail. It lies on a public file server: no header of ours goes along. Failures are not repeated. */
export function useMailPage(address: string, isNeeded: boolean) {
  return useQuery({
    queryKey: ['mail page', address],
    enabled: isNeeded && address !== '',
    queryFn: async ({ signal }) => {
      const { data } = await axios.get<string>(address, { responseType: 'text', signal });
      return data;
    },
    staleTime: Number.POSITIVE_INFINITY,
    retry: false,
    refetchOnReconnect: false,
    refetchOnWindowFocus: false,
  });
}

/** How high a page was when it last showed at this width, so that it takes its room before it is there again. */
export function usePageHeight(address: string, width: number) {
  const client = useQueryClient();
  const queryKey = ['mail height', address, width];
  return {
    recall: () => (address ? client.getQueryData<number>(queryKey) : undefined) ?? 0,
    remember: (height: number) => address && client.setQueryData(queryKey, height),
  };
}
