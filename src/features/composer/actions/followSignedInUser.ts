import { persistor } from '@/core/store/persistence';
import { store } from '@/core/store/store';
import { identity } from '@/platform/identity';
import { ownerChanged } from '../state/composers';

/** Shows each signed-in user only the texts that they have typed on this device themselves. */
export async function followSignedInUser() {
  await persistor.whenRestored;
  const follow = () => {
    const { user } = identity.getState();
    if (user) store.dispatch(ownerChanged(user.sub));
  };
  identity.subscribe(follow);
  follow();
}
