import { randomUUID } from 'expo-crypto';
import { isOutcomeUnknown } from '@/core/api/errors';
import { sleep } from '@/core/helpers/sleep';
import { type Actor, getActor } from '@/core/session/Actor';
import { store } from '@/core/store/store';
import { addEntityToChat } from '@/features/timeline/state/chat';
import type { TimelineMessage } from '@/model/timeline';
import { getNetworkState } from '@/platform/network';
import { type Arrival, matchArrivals } from '../logic/matchArrivals';
import {
  type Content,
  findPlace,
  getContent,
  getSending,
  givenBack,
  leftUnsure,
  type Sending,
  sent,
  type Target,
  taken,
} from '../state/composers';
import { lookFor } from './lookFor';
import { continueConversation } from './newConversation';
import { openTarget } from './openTarget';
import { showSendFailure } from './showSendFailure';

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 30_000;
/** A server that has cut the line may still be at work: one look is not enough to call a message lost. */
const LOOKS = 3;
/** Clocks differ. */
const TOLERANCE = 60_000;

const getPending = (target: Target) =>
  Object.values(store.getState().chatsDraft.entities)
    .flatMap(({ sending = [] }) => sending)
    .filter((one) => one.status !== 'refused' && JSON.stringify(one.target) === JSON.stringify(target));

/** Ends what is there by now. Whoever holds entries of the place calls it with them. */
export function noteArrivals(target: Target, arrivals: readonly Arrival[]) {
  const pending = getPending(target);
  const found = matchArrivals(pending, arrivals);
  for (const { id, status, after } of pending) {
    const arrival = arrivals.find((one) => one.id === found.get(id));
    // The answer of one that is under way will tell more.
    if (!arrival || status === 'underWay') continue;
    // Its files can be entries of their own. Without them the message would vanish until the next load.
    const update = arrivals.flatMap(({ entry, at }) => (entry && Date.parse(at) > Date.parse(after) ? entry : []));
    if (arrival.conversationId && update.length > 0)
      store.dispatch(addEntityToChat({ id: arrival.conversationId, update }));
    const place = findPlace(store.getState(), id);
    store.dispatch(sent({ sendingId: id, entryIds: [arrival.id] }));
    if (place && target.type === 'FIRST' && arrival.conversationId) continueConversation(place, arrival.conversationId);
  }
}

/**
 * Looks until it is certain whether a message has arrived. Without a connection it goes on looking: until then the message
 * counts as being sent. True when it is there; nothing when its person or workspace was left, which the next visit settles.
 */
async function settle({ id, target }: Sending, actor: Actor): Promise<boolean | undefined> {
  const { owner } = store.getState().chatsDraft;
  const isHere = () => getActor().workspaceId === actor.workspaceId && store.getState().chatsDraft.owner === owner;
  const isUnsure = () => getPending(target).some((one) => one.id === id && one.status === 'unsure');

  for (let looks = 0, pause = FIRST_PAUSE; isHere(); pause = Math.min(pause * 2, LONGEST_PAUSE)) {
    try {
      const arrivals = await lookFor(target);
      if (!isHere()) return undefined;
      noteArrivals(target, arrivals);
      looks += 1;
    } catch (failure) {
      // A place that is gone, or closed to this person, will never tell.
      if (!isOutcomeUnknown(failure)) looks = LOOKS;
    }
    if (!isUnsure()) return true;
    if (looks >= LOOKS) {
      store.dispatch(givenBack({ sendingId: id, owner, isRefused: false }));
      return false;
    }
    await sleep(pause);
  }
  return undefined;
}

type Outgoing<Request, Answer> = {
  /** The composer's id. */
  place: string;
  target: Target;
  /** The platform's time of the newest thing known there. */
  newest?: string;
  /** A template, which leaves the composer as it is. */
  template?: TimelineMessage;
  /** Uploads files, finds the address: what fails here was not sent. */
  prepare: (content: Content, actor: Actor, id: string) => Promise<Request>;
  post: (request: Request, actor: Actor) => Promise<Answer>;
  /** The entries that the message has become. */
  getEntryIds?: (answer: Answer) => string[];
  /** Waits until what was sent before from the same place has ended. */
  isInTurn?: boolean;
};

/** Ends once all that was sent before from the same place has ended. */
function waitForTurn(sendingId: string): Promise<void> {
  const isNext = () => {
    const state = store.getState();
    const all = getSending(state, findPlace(state, sendingId));
    const earlier = all.slice(
      0,
      all.findIndex(({ id }) => id === sendingId),
    );
    return earlier.every(({ status }) => status === 'returned' || status === 'refused');
  };
  return new Promise((resolve) => {
    if (isNext()) return resolve();
    const unsubscribe = store.subscribe(() => {
      if (!isNext()) return;
      unsubscribe();
      resolve();
    });
  });
}

/**
 * Empties a composer and sends what it held. Ends with the answer, with nothing when the message has arrived though its
 * answer was lost, or with the reason why everything is back in the composer.
 *
 * Not a thunk: what those dispatch after a change of the workspace is dropped, and the text would be lost.
 */
export async function sendContent<Request, Answer>(outgoing: Outgoing<Request, Answer>): Promise<Answer | undefined> {
  const { place, target, prepare, post, getEntryIds, isInTurn, template } = outgoing;
  const actor = getActor();
  const { owner } = store.getState().chatsDraft;
  const content = template
    ? { text: template.payload, files: [], subject: '', replyTo: '' }
    : getContent(store.getState(), place);
  const id = randomUUID();
  const at = Date.now();
  const after = outgoing.newest ?? new Date(at - TOLERANCE).toISOString();
  store.dispatch(taken({ ...content, template, place, id, target, workspaceId: actor.workspaceId, at, after }));

  let isPosted = false;
  try {
    if (isInTurn) await waitForTurn(id);
    const request = await prepare(content, actor, id);
    // Without a network nothing goes out: then the failure is a clear one.
    isPosted = (await getNetworkState()).isConnected !== false;
    const answer = await post(request, actor);
    store.dispatch(sent({ sendingId: id, owner, entryIds: getEntryIds?.(answer) }));
    return answer;
  } catch (failure) {
    if (!isPosted || !isOutcomeUnknown(failure)) {
      store.dispatch(givenBack({ sendingId: id, owner, isRefused: true }));
      throw failure;
    }
    store.dispatch(leftUnsure({ sendingId: id, owner }));
    const sending = getPending(target).find((one) => one.id === id);
    if (sending && (await settle(sending, actor)) === false) throw failure;
    return undefined;
  }
}

/**
 * For the start and each visit of a workspace: finds out what has become of messages that were on their way. Whoever had
 * sent one that is back in its composer is told: they have not seen it fail.
 */
export async function settleInterrupted() {
  const actor = getActor();
  const interrupted = Object.values(store.getState().chatsDraft.entities)
    .flatMap(({ sending = [] }) => sending)
    .filter(({ status, workspaceId }) => status === 'unsure' && workspaceId === actor.workspaceId);
  const outcomes = await Promise.all(interrupted.map(async (one) => ({ ...one, isThere: await settle(one, actor) })));
  const lost = outcomes.find(({ isThere }) => isThere === false);
  if (lost) showSendFailure(undefined, () => openTarget(lost.target, findPlace(store.getState(), lost.id)));
}
