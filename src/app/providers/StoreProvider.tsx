import { type PropsWithChildren, useSyncExternalStore } from 'react';
import { Provider } from 'react-redux';
import { persistor } from '@/core/store/persistence';
import { store } from '@/core/store/store';

/** Draws nothing until the kept slices are back. */
export function StoreProvider({ children }: PropsWithChildren) {
  const isRestored = useSyncExternalStore(persistor.subscribe, persistor.getSnapshot, persistor.getSnapshot);
  return <Provider store={store}>{isRestored && children}</Provider>;
}
