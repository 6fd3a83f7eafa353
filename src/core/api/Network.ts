import { getNetworkState } from '@/platform/network';

export const Network = {
  /** If the state of the network cannot be read, it counts as "no network". */
  isNetworkAvailable: () =>
    getNetworkState().then(
      ({ isConnected }) => isConnected === true,
      () => false,
    ),
};
