import { useLoads } from '@/core/helpers/useLoads';
import { store, useAppSelector } from '@/core/store/store';
import { getChat } from '../state/chatActions';
import { getGroup } from '../state/selectGroups';
import { useCloseLostChat } from './useCloseLostChat';

/** The group for a sheet. It loads again when the app returns to the foreground; if it is gone the sheet closes. */
export function useGroup(id: string) {
  const { hasFailed, retry } = useLoads(
    (reason) => (reason === 'first' && getGroup(store.getState(), id) ? undefined : store.dispatch(getChat(id))),
    { key: id, isQuiet: true },
  );
  const group = useAppSelector((state) => getGroup(state, id));
  useCloseLostChat(group);
  return { group, hasFailed, retry };
}
