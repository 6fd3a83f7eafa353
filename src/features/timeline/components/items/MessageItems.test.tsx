/*
 * Renders timeline entries the way the list does and checks the text that comes out. The entries
 * come from the demo world, grouped by kind, so a kind added to that data is tested without a
 * change here. The later tests take one demo message and change single fields, to reach states
 * such as failed, blank or unknown. The last test follows a long press on a file up to the call
 * that opens the menu.
 */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import '@/app/slices';
import { fillSources } from '@/app/sources';
import { QUERY_CLIENT } from '@/core/api/query/queryClient';
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { store } from '@/core/store/store';
import type { TimelineObject } from '@/model/timeline';
import { createWorld } from '../../../../../sandbox/data/world';
import * as menu from '../../actions/openMessageQuickActionsWithReactions';
import type { TimelineRow } from '../../logic/toDisplayList';
import { toListRows } from '../../logic/toListRows';
import { renderMessages } from '../list/renderMessages';

// Has to run before the first draw, since the rows are rendered against the real store and query
// client.
beforeAll(fillSources);

/**
 * Sends one entry through toListRows and renderMessages, so the choice of the component is tested
 * as well. The asynchronous `act` lets parts that load on first use settle before the text is
 * read. The conversation id is "c", which the long press test expects.
 */
async function draw(entry: TimelineRow) {
  const [item] = toListRows({ messages: [entry], unread: [], firstMailMessageId: '', lastMailMessageId: '' });
  if (!item) throw new Error('No row');
  const { container } = await act(async () =>
    render(
      <QueryClientProvider client={QUERY_CLIENT}>
        <Provider store={store}>
          <NavigationContext value={{} as never}>
            <NavigationRouteContext value={{ key: 'chat', name: 'Chat' }}>
              {renderMessages({ item, extraData: { conversationId: 'c', visible: [] } })}
            </NavigationRouteContext>
          </NavigationContext>
        </Provider>
      </QueryClientProvider>,
    ),
  );
  return container.textContent;
}

/**
 * One flat list of the entries of all conversations in all workspaces.
 */
const entries = [...createWorld().workspaces.values()].flatMap((one) => [...one.timelines.values()].flat());
// jsdom cannot draw blurred previews.
for (const entry of entries)
  if ('attachments' in entry) for (const file of entry.attachments ?? []) file.blurhash = null;
const byKind = Map.groupBy(entries, (entry) => entry.timelineType);

/** The texts that the row has to contain. */
function getWords(entry: TimelineObject): (string | undefined)[] {
  // The order counts: kinds with their own layout leave first, then whatever has a payload. The
  // rest are activity entries, which show at least their time.
  if (entry.timelineType === 'UNSUPPORTED_MESSAGE') return ['Message type received is not supported.'];
  // Only the start, so a row that cuts the excerpt after 20 characters still passes.
  if (entry.timelineType === 'MAIL') return [entry.excerpt.slice(0, 20)];
  if (entry.timelineType === 'NOTE') return [entry.content, entry.writtenBy?.lastName];
  if ('payload' in entry)
    return [
      entry.payload,
      entry.repliedToMessage?.payload,
      entry.adTitle ?? undefined,
      entry.listButtonTitle ?? undefined,
      entry.buttons?.[0]?.text,
    ];
  const time = new CorvalineDate(entry.timestamp).getActivityLogTime();
  if (entry.timelineType === 'CONVERSATION_LABEL') return [entry.labels?.[0]?.name, time];
  if (entry.timelineType === 'INBOX_UPDATE') return [entry.previousInbox?.name, entry.newInbox?.name, time];
  return [time];
}

test.each([...byKind.keys()])('%s of the demo data shows its text', async (kind) => {
  // Four entries of a kind at most, to keep the run short.
  for (const entry of byKind.get(kind)?.slice(0, 4) ?? []) {
    const text = await draw(entry);
    // Needed besides the loop below, which proves nothing when an entry has no expected words.
    expect(text).not.toBe('');
    // A missing word becomes an empty string, which any text contains, so getWords may return
    // undefined for optional fields.
    for (const words of getWords(entry)) expect(text).toContain(words?.trim() ?? '');
  }
});

/**
 * The base for the tests below, which spread it and replace only the fields they are about.
 */
const message = entries.find((entry) => entry.timelineType === 'MESSAGE');

test.each([
  ['a kind that is not known yet', { timelineType: 'POLL' }, 'Message type received is not supported.'],
  ['a message without any content', { payload: '' }, 'Message type received is not supported.'],
  ['a message that was not sent', { deliveryStatus: 'FAILED' }, 'Message could not be sent.'],
  [
    'an answer that was not sent',
    { deliveryStatus: 'FAILED', repliedToMessage: message },
    'Message could not be sent.',
  ],
])('%s shows that', async (_, changes, words) => {
  // The attachments are emptied because a message with files and no payload draws no bubble, so
  // the blank case would show no text. The changes come last, so a case can put repliedToMessage
  // back.
  const entry = { ...message, attachments: [], repliedToMessage: null, ...changes } as TimelineObject;
  expect(await draw(entry)).toContain(words);
});

test('a message of a live event can have `null` instead of empty lists', async () => {
  const lists = { attachments: null, buttons: null, sections: null };
  expect(await draw({ ...message, ...lists, payload: 'Hi' } as unknown as TimelineObject)).toContain('Hi');
});

test.each([
  ['an answer', { payload: '', repliedToMessage: message }],
  ['the first message after an advertisement', { timelineType: 'MESSAGE_WHATS_APP_AD' }],
])('the file of %s is shown, and a long press on it opens the menu of the message', async (id, changes) => {
  // The stub records the call and keeps the real menu from opening.
  const openMenu = jest.spyOn(menu, 'openMessageQuickActionsWithReactions').mockReturnValue();
  const file = { id: 'f', fileName: 'sofa.png', contentType: 'image/png' };
  await draw({ ...message, ...changes, id, attachments: [file] } as TimelineObject);
  // Fake timers start only after the draw, which waits for real asynchronous work. The press is
  // then held for 1000 ms without waiting.
  jest.useFakeTimers();
  fireEvent.mouseDown(screen.getByRole('button', { name: 'sofa.png' }));
  act(() => jest.advanceTimersByTime(1000));
  jest.useRealTimers();
  // The id is the title of the case, such as "an answer", so a call recorded by the other case
  // cannot match.
  expect(openMenu).toHaveBeenCalledWith('c', id);
});
