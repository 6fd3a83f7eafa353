import { getNetworkState } from '@/platform/network';

export const Network = {
  /** A monitor that cannot answer counts as no network. */
  isNetworkAvailable: () =>
    getNetworkState().then(
      ({ isConnected }) => isConnected === true,
      () => false,
    ),
};
