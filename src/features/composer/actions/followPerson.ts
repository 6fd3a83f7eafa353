import { persistor } from '@/core/store/persistence';
import { store } from '@/core/store/store';
import { identity } from '@/platform/identity';
import { personKnown } from '../state/composers';

/** Shows each signed-in user only the texts that they have typed on this device themselves. */
export async function followPerson() {
  await persistor.whenRestored;
  const follow = () => {
    const { user } = identity.getState();
    if (user) store.dispatch(personKnown(user.sub));
  };
  identity.subscribe(follow);
  follow();
}
