import { ApiError, canWorkLater, getError, isOutcomeUnknown, isTimeout } from '@/core/api/errors';
import { sleep } from '@/core/helpers/sleep';
import { type Actor, getActor } from '@/core/session/Actor';
import { store } from '@/core/store/store';
import { addEntityToChat } from '@/features/timeline/state/chat';
import type { TimelineMessage } from '@/model/timeline';
import { getNetworkState } from '@/platform/network';
import { otherTabs } from '@/platform/otherTabs';
import { randomUUID } from '@/platform/randomUUID';
import { type Arrival, CLOCK_TOLERANCE, matchArrivals } from '../logic/matchArrivals';
import { refreshSentTimeline } from '../queries/sentTimeline';
import type { Content, Sending, Target } from '../state/composer';
import { type SentMessage, sendingBegun, sendingFailed, sendingSucceeded, sendingUnsure } from '../state/composers';
import { findPlace, getAllSending, getComposer, getContent, getSending } from '../state/selectors';
import { fetchArrivals } from './fetchArrivals';
import { continueConversation } from './newConversation';
import { openTarget } from './openTarget';
import { showSendFailure } from './showSendFailure';

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 30_000;
/**
 * How often to ask for a message before it counts as lost: the server may still be storing it after a lost connection.
 */
const MAX_CHECKS = 3;

const getPending = (target: Target) =>
  getAllSending(store.getState()).filter(
    (one) => one.status !== 'refused' && JSON.stringify(one.target) === JSON.stringify(target),
  );

/**
 * The platform has the message. Other browser tabs hear of it: its text can still stand in their composers. `place` is
 * the id by which they know its composer: that from before the message has created its conversation.
 */
function markSent(end: Parameters<typeof sendingSucceeded>[0], place?: string) {
  const state = store.getState();
  const sending = getAllSending(state).find(({ id }) => id === end.sendingId);
  store.dispatch(sendingSucceeded(end));
  if (!place || !sending) return;
  void refreshSentTimeline(sending.workspaceId);
  const { template, text, files } = sending;
  const { owner } = state.chatsDraft;
  // In another tab a file that it got with the draft has only the platform's id.
  const fileIds = files.flatMap(({ id, fileId = id }) => [id, fileId]);
  const sent = { ...end, owner, place, text: template ? undefined : text, fileIds };
  otherTabs.tell(sent satisfies SentMessage);
}

/** Marks the unsure messages that are among these entries as sent. Call it with the newest entries of the target. */
export function markArrived(target: Target, arrivals: readonly Arrival[]) {
  const pending = getPending(target);
  const sent = pending.map((one) => ({ ...one, files: one.sentFiles ?? one.files }));
  const found = matchArrivals(sent, arrivals);
  for (const { id, status, after } of pending) {
    const arrival = arrivals.find((one) => one.id === found.get(id));
    // Its request is still running, and the answer will say more.
    if (!arrival || status === 'underWay') continue;
    const { conversationId } = arrival;
    // Files can be separate entries. Add all new ones, or they would be missing until the timeline loads again. Those of a
    // first message are from all conversations of the contact.
    const isNew = (one: Arrival) => one.conversationId === conversationId && Date.parse(one.at) > Date.parse(after);
    const update = arrivals.flatMap((one) => (one.entry && isNew(one) ? one.entry : []));
    if (conversationId && update.length > 0) store.dispatch(addEntityToChat({ id: conversationId, update }));
    const place = findPlace(store.getState(), id);
    markSent({ sendingId: id, entryIds: [arrival.id] }, place);
    if (place && target.type === 'FIRST' && conversationId) continueConversation(place, conversationId);
  }
}

/**
 * Asks the platform until it is certain whether a message has arrived. Without a connection it keeps asking, and the
 * message still shows as being sent. Returns true if it has arrived, false if it is lost, and `undefined` after a sign-out
 * or a change of the workspace: then `checkInterrupted` asks again on the next visit.
 */
async function waitForArrival(
  { id, target }: Pick<Sending, 'id' | 'target'>,
  actor: Actor,
): Promise<boolean | undefined> {
  const { owner } = store.getState().chatsDraft;
  const isHere = () => getActor().workspaceId === actor.workspaceId && store.getState().chatsDraft.owner === owner;
  const isUnsure = () => getPending(target).some((one) => one.id === id && one.status === 'unsure');

  for (let checks = 0, pause = FIRST_PAUSE; isHere(); pause = Math.min(pause * 2, LONGEST_PAUSE)) {
    try {
      const arrivals = await fetchArrivals(target);
      if (isHere()) markArrived(target, arrivals);
      checks += 1;
    } catch (failure) {
      // The target was deleted, or this user has no access any more: asking again is useless.
      if (!canWorkLater(failure)) checks = MAX_CHECKS;
    }
    if (!isHere()) return undefined;
    if (!isUnsure()) return true;
    if (checks >= MAX_CHECKS) {
      store.dispatch(sendingFailed({ sendingId: id, owner, isRefused: false }));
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
  /** The time of the newest known entry of the target, by the platform's clock. */
  newest?: string;
  /** Set to send a template. The contents of the composer then stay there. */
  template?: TimelineMessage;
  /** Uploads the files and finds the address. If this fails, the message was certainly not sent. */
  prepare: (content: Content, actor: Actor, id: string) => Promise<Request>;
  post: (request: Request, actor: Actor) => Promise<Answer>;
  /** The ids of the entries that the platform has made from the message. */
  getEntryIds?: (answer: Answer) => string[];
  /** Set if this message may create its conversation: two of them sent at once would create two. */
  isFirst?: boolean;
};

/**
 * Resolves when the earlier messages of the same composer have been sent or have failed, so that all arrive in the order
 * in which they were written. Only a first message also waits for those that may have arrived.
 */
function waitForTurn(sendingId: string, isFirst = false): Promise<void> {
  const isNext = () => {
    const state = store.getState();
    const all = getSending(state, findPlace(state, sendingId));
    const earlier = all.slice(
      0,
      all.findIndex(({ id }) => id === sendingId),
    );
    return !earlier.some(({ status }) => status === 'underWay' || (isFirst && status === 'unsure'));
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

/** Drops a text of blanks only: beside the files, the customer would get it as an empty message. */
function getContentToSend(place: string): Content {
  const content = getContent(store.getState(), place);
  return content.text.trim() ? content : { ...content, text: '' };
}

/**
 * Empties a composer and sends its contents. Resolves with true if the message has arrived, and with false if the
 * workspace was left before that was known: then `checkInterrupted` finds out on the next visit, and tells the user if it
 * is lost. Rejects if it was not sent; then everything is back in the composer.
 *
 * Not a thunk: the store drops what a thunk dispatches after a change of the workspace, so the text would be lost.
 */
export async function sendContent<Request, Answer>(outgoing: Outgoing<Request, Answer>): Promise<boolean> {
  const { place, target, prepare, post, getEntryIds, isFirst, template } = outgoing;
  const actor = getActor();
  const { owner } = store.getState().chatsDraft;
  const content = template ? { text: template.payload, files: [], subject: '', replyTo: '' } : getContentToSend(place);
  const id = randomUUID();
  const at = Date.now();
  const earliest = new Date(at - CLOCK_TOLERANCE).toISOString();
  const { newest = earliest } = outgoing;
  // A first message is also looked for in conversations that are not loaded here. Their old entries must not count.
  const after = isFirst && Date.parse(newest) < Date.parse(earliest) ? earliest : newest;
  store.dispatch(sendingBegun({ ...content, template, place, id, target, workspaceId: actor.workspaceId, at, after }));

  const release = otherTabs.hold(id);
  let isPosted = false;
  let isOffline = false;
  try {
    await waitForTurn(id, isFirst);
    const request = await prepare(content, actor, id);
    isOffline = (await getNetworkState()).isConnected === false;
    isPosted = true;
    const answer = await post(request, actor);
    markSent({ sendingId: id, owner, entryIds: getEntryIds?.(answer) }, place);
    return true;
  } catch (failure) {
    // After a sign-out every failure looks like a refusal, though the message may have arrived: `checkInterrupted` asks
    // when this user signs in again. An alert would be shown to the next user.
    if (actor.hasSignedOut) throw actor.session.reason;
    // Without a network the request cannot have reached the platform. But between Wi-Fi and mobile data the device can say
    // so although it has: a time-out or an answer proves that the request went out.
    const hasLeft = !isOffline || isTimeout(failure) || getError(failure) instanceof ApiError;
    const isRefused = !isPosted || !hasLeft || !isOutcomeUnknown(failure);
    const end = { sendingId: id, owner };
    // From another workspace no alert can lead back to the text. On the next visit that of `checkInterrupted` does.
    const isHere = getActor().workspaceId === actor.workspaceId;
    store.dispatch(isRefused && isHere ? sendingFailed({ ...end, isRefused }) : sendingUnsure(end));
    if (isRefused) throw failure;
    const hasArrived = await waitForArrival({ id, target }, actor);
    if (hasArrived === false) throw failure;
    return hasArrived === true;
  } finally {
    release();
  }
}

/**
 * Finds out whether messages have arrived that were still being sent when the app ended or the workspace was left. Call
 * it at the start and on each change of the workspace. It tells the user which messages were not sent.
 */
export async function checkInterrupted() {
  const actor = getActor();
  const interrupted = getAllSending(store.getState()).filter(
    ({ status, workspaceId }) => status === 'unsure' && workspaceId === actor.workspaceId,
  );
  const reported = new Set<string>();
  await Promise.all(
    interrupted.map(async (one) => {
      // Another browser tab may be uploading its files at this moment: the message would count as lost. Or `sendContent`
      // is still asking for it: a message given up here would look there as if it had arrived.
      await otherTabs.whenFree(one.id);
      const before = findPlace(store.getState(), one.id);
      if ((await waitForArrival(one, actor)) !== false) return;
      /** A lost template is in no composer any more: this leads back to the one that it was sent from. */
      const getPlace = () => findPlace(store.getState(), one.id) ?? getComposer(store.getState(), before)?.id;
      // One alert for each composer is enough: all its messages return there.
      const key = getPlace() ?? one.id;
      if (reported.has(key)) return;
      reported.add(key);
      showSendFailure(undefined, () => openTarget(one.target, getPlace()));
    }),
  );
}
