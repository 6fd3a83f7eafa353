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
 * Brings what is unread in a workspace up to date, and tries until it has. There can be many reasons at once: those that
 * come while it asks share the next question.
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
    // An answer after a change of the workspace has not reached the store.
    const isTaken = fetchUnread.fulfilled.match(outcome) && era === getEra();
    return isTaken && !outcome.payload.isOvertaken && !turn.isLate;
  }
  await keepTrying(ask, () => turns.get(workspaceId) === turn);
}
