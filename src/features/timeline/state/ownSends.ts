import { sleep } from '@/core/helpers/sleep';

/** Requests under way whose answer brings new entries, by conversation. */
const underWay = new Map<string, Set<Promise<unknown>>>();

export function trackSend<Answer>(conversationId: string, request: Promise<Answer>): Promise<Answer> {
  const requests = underWay.get(conversationId) ?? new Set();
  underWay.set(conversationId, requests.add(request));
  const forget = () => {
    requests.delete(request);
    if (requests.size === 0) underWay.delete(conversationId);
  };
  request.then(forget, forget);
  return request;
}

/**
 * Until the answer comes, a sent entry is shown under an id of this phone. Its live event can be faster and would show
 * it twice: whoever adds one waits for the answer first. Nothing to wait for: undefined.
 */
export function whenSent(conversationId: string): Promise<void> | undefined {
  const requests = underWay.get(conversationId);
  // The answer has to get into the store as well.
  return requests && Promise.allSettled(requests).then(() => sleep(0));
}
