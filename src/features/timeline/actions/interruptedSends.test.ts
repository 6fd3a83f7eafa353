import { store } from '@/core/store/store';
import { setDraft } from '@/features/composer/state/composers';
import type { TimelineMessage } from '@/model/timeline';
import { addEntityToChat } from '../state/chat';
import { getDraftIds, selectDraftMessage } from '../state/selectors';
import { keepWhileSending, restoreInterrupted } from './interruptedSends';

const sentAt = Date.now();
const arrived = {
  id: '1',
  timelineType: 'MESSAGE',
  payload: 'See you at ten',
  sentBySource: { messageSource: 'USER' },
  timestamp: new Date(sentAt + 500).toISOString(),
} as TimelineMessage;

test('what the last run of the app did not get sent is back, before what was typed; what has arrived is not', () => {
  const leaveUnanswered = (id: string, value: string) => store.dispatch(setDraft({ id, value }));
  store.dispatch(addEntityToChat({ id: 'a', update: [arrived] }));
  leaveUnanswered(`sending:a:${sentAt}:0`, 'See you at ten ');
  leaveUnanswered(`sending:a:${sentAt}:1`, 'Bring the plans');
  leaveUnanswered(`sending:b:${sentAt}:0`, 'For somebody else');
  leaveUnanswered('a', 'And');
  const forget = keepWhileSending('a', 'On its way');

  restoreInterrupted('a');
  restoreInterrupted('a');
  expect(selectDraftMessage(store.getState(), 'a')).toBe('Bring the plans\nAnd');
  expect(getDraftIds(store.getState())).toEqual([`sending:b:${sentAt}:0`, 'a', expect.stringMatching(/^sending:a:/)]);
  forget();
  expect(getDraftIds(store.getState())).toEqual([`sending:b:${sentAt}:0`, 'a']);
});
