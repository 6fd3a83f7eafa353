import { persistor } from '@/core/store/persistence';
import { store } from '@/core/store/store';
import { identity } from '@/platform/identity';
import { personKnown } from '../state/composers';

/** Gives everybody who signs in what they were writing on this device, and nobody else. */
export async function followPerson() {
  await persistor.whenRestored;
  const follow = () => {
    const { user } = identity.getState();
    if (user) store.dispatch(personKnown(user.sub));
  };
  identity.subscribe(follow);
  follow();
}
