import { type PropsWithChildren, useSyncExternalStore } from 'react';
import { Provider } from 'react-redux';
import { persistor } from '@/core/store/persistence';
import { store } from '@/core/store/store';

/** Draws nothing until the stored slices have been restored. */
export function StoreProvider({ children }: PropsWithChildren) {
  const isRestored = useSyncExternalStore(persistor.subscribe, persistor.getSnapshot);
  return <Provider store={store}>{isRestored && children}</Provider>;
}
