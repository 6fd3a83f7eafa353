import { isFinal } from '../api/errors';
import { keepTrying } from '../helpers/keepTrying';
import { sleep } from '../helpers/sleep';
import { getActor } from '../session/Actor';
import { askAgain } from '../store/askAgain';
import { forgetAfter } from '../store/endings';
import type { Outcome } from '../store/loading';
import { store } from '../store/store';
import { getEra } from '../store/thunks';
import { fetchUnreadChats, fetchUnreadConversations } from './fetchUnread';
import { chats, conversations } from './unread';

/** In ms. A live event can arrive this much later than an answer that already contains it. */
const LATEST_EVENT = 2000;
/** In ms. A wrong count must not stay for hours, even if the workspace is busy all day. */
const LONGEST_PAUSE = 60_000;

/**
 * `isLate`: the counts were asked for again during the request, which is then repeated. `answeredAt`: when they were
 * loaded, in ms. `checkUnread` clears it when it plans to load them once more, so that further events plan nothing.
 * `pause`: how long it waits before that, in ms.
 */
type Turn = { isAsking: boolean; isLate: boolean; end: Promise<void>; answeredAt?: number; pause: number };
const turns = new Map<string, Turn>();
forgetAfter('session', () => turns.clear());

/** False if the request has to be repeated. */
const isDone = (outcome: Outcome) =>
  isFinal(outcome.payload) ||
  fetchUnreadConversations.fulfilled.match(outcome) ||
  (fetchUnreadChats.fulfilled.match(outcome) && !outcome.payload.isOvertaken);

function load(workspaceId: string, pause = LATEST_EVENT): Promise<void> {
  const current = turns.get(workspaceId);
  if (current?.isAsking) {
    current.isLate = true;
    return current.end;
  }
  const turn: Turn = { isAsking: false, isLate: false, end: Promise.resolve(), pause };
  turns.set(workspaceId, turn);

  async function ask() {
    Object.assign(turn, { isAsking: true, isLate: false });
    const era = getEra();
    const outcomes = await Promise.all([
      store.dispatch(fetchUnreadConversations(workspaceId)),
      store.dispatch(fetchUnreadChats(workspaceId)),
    ]);
    turn.isAsking = false;
    turn.answeredAt = Date.now();
    // The store has dropped the answers if the workspace was changed in the meantime.
    return era === getEra() && !turn.isLate && outcomes.every(isDone);
  }
  turn.end = keepTrying(ask, () => turns.get(workspaceId) === turn);
  return turn.end;
}

/**
 * Loads what is unread in a workspace and repeats that until it succeeds. Calls during a request do not start another
 * one; the request is repeated once after it.
 */
export const refreshUnread = (workspaceId: string) => load(workspaceId);

/**
 * Call this when a live event has raised a count. If the counts were loaded a moment ago, they may have contained the item
 * already, and are loaded once more when no such event can follow. That answer can be overtaken in the same way, so it is
 * checked too, but each time after a longer pause: a busy workspace must not load all the time.
 */
export async function checkUnread(workspaceId: string) {
  const turn = turns.get(workspaceId);
  if (!turn?.answeredAt || Date.now() - turn.answeredAt > LATEST_EVENT) return;
  turn.answeredAt = undefined;
  await sleep(turn.pause);
  if (turns.get(workspaceId) === turn) void load(workspaceId, Math.min(2 * turn.pause, LONGEST_PAUSE));
}

// After an action with an unknown result only the platform knows what is still unread.
askAgain(
  ({ unread }) =>
    Object.values(unread).flatMap((workspace) =>
      workspace ? [...conversations.getUnsure(workspace.conversations), ...chats.getUnsure(workspace.chats)] : [],
    ),
  () => [() => refreshUnread(getActor().workspaceId)],
);
