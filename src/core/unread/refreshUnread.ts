import { keepTrying } from '../helpers/keepTrying';
import { forgetAfter } from '../store/endings';
import { store } from '../store/store';
import { getEra } from '../store/thunks';
import { fetchUnread } from './fetchUnread';
import './unread';

type Turn = { isAsking: boolean; isLate: boolean };
const turns = new Map<string, Turn>();
forgetAfter('session', () => turns.clear());

/**
 * Loads what is unread in a workspace and repeats that until it succeeds. Calls during a request do not start another
 * one; the request is repeated once after it.
 */
export async function refreshUnread(workspaceId: string) {
  const current = turns.get(workspaceId);
  if (current?.isAsking) {
    current.isLate = true;
    return;
  }
  const turn: Turn = { isAsking: false, isLate: false };
  turns.set(workspaceId, turn);

  async function ask() {
    Object.assign(turn, { isAsking: true, isLate: false });
    const era = getEra();
    const outcome = await store.dispatch(fetchUnread(workspaceId));
    turn.isAsking = false;
    // The store has dropped the answer if the workspace was changed in the meantime.
    const isTaken = fetchUnread.fulfilled.match(outcome) && era === getEra();
    return isTaken && !outcome.payload.isOvertaken && !turn.isLate;
  }
  await keepTrying(ask, () => turns.get(workspaceId) === turn);
}
