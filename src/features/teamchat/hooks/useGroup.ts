import { useLoads } from '@/core/helpers/useLoads';
import { store, useAppSelector } from '@/core/store/store';
import { getChat } from '../state/chatActions';
import { getGroup } from '../state/selectGroups';
import { useCloseLostChat } from './useCloseLostChat';

/** The group that a sheet is about, brought up to date whenever the app comes back. Without it the sheet closes. */
export function useGroup(id: string) {
  useLoads(
    (reason) => (reason === 'first' && getGroup(store.getState(), id) ? undefined : store.dispatch(getChat(id))),
    { key: id, isQuiet: true },
  );
  const group = useAppSelector((state) => getGroup(state, id));
  useCloseLostChat(group);
  return group;
}
