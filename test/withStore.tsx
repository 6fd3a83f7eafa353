import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/core/store/store';

/** Options of `render` and `renderHook` for what reads the app's store: `renderHook(useCurrentUser, withStore)`. */
export const withStore = {
  wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
};
