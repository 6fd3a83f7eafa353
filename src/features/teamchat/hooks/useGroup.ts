import { useLoads } from '@/core/helpers/useLoads';
import { store, useAppSelector } from '@/core/store/store';
import { getChat } from '../state/chatActions';
import { getGroup } from '../state/selectGroups';

/** A group of the signed-in user, brought up to date whenever the app comes back. */
export function useGroup(id: string) {
  useLoads(
    (reason) => (reason === 'first' && getGroup(store.getState(), id) ? undefined : store.dispatch(getChat(id))),
    { key: id, isQuiet: true },
  );
  return useAppSelector((state) => getGroup(state, id));
}
