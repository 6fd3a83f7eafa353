/*
 * Runs `EmojiInput` with a handful of emoji and real storage calls, and reads the result from the
 * labels of the buttons. The tests cover skin colours, frequently used emoji, search in two
 * languages and its log, and the time before the search words have loaded. Storage is cleared
 * before each test, as counts left by one would change the order in another.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { loadPatiently } from '@/core/helpers/loadPatiently';
import { i18n } from '@/i18n/i18n';
import type { EmojiEntry } from '@/model/emoji';
import { readEmojiCounts } from '../../state/frequentEmoji';
import { EmojiInput } from './EmojiInput';

// The input is rendered outside a sheet here, so the list gets no scroll component from one.
jest.mock('@/design/lists/useSheetScroll', () => ({ useSheetScroll: () => undefined }));
// The mock still calls the real function. It exists so that a single test can hold back one load.
jest.mock('@/core/helpers/loadPatiently', () => {
  const { loadPatiently } = jest.requireActual('@/core/helpers/loadPatiently');
  return { loadPatiently: jest.fn(loadPatiently) };
});

/**
 * Must equal the key under which the counts are stored, or the tests would read and write a
 * different entry.
 */
const KEY = '@EmojiInput:frequentlyUsedEmoji';
/** To render all emoji would take seconds. */
const few = ({ char }: EmojiEntry) => '😀👍👎👀🎉💙'.includes(char);
/**
 * `more` comes last, so a test can replace any of these defaults.
 */
const open = (more: Partial<ComponentProps<typeof EmojiInput>> = {}) =>
  render(<EmojiInput width={390} onEmojiSelected={() => {}} filterFunctions={[few]} {...more} />);
/**
 * Lists the emoji in the order shown. Buttons whose label does not start with a pictograph are
 * dropped, and the pattern takes one code point, so a skin colour would be cut off.
 */
const emoji = () =>
  screen.getAllByRole('button').flatMap(({ ariaLabel }) => ariaLabel?.match(/^\p{Extended_Pictographic}/u)?.[0] ?? []);
const search = (value: string) => fireEvent.change(screen.getByRole('searchbox'), { target: { value } });

beforeEach(() => AsyncStorage.clear());

test('a long press offers skin colours, and each pick counts for the emoji without a colour', async () => {
  const onEmojiSelected = jest.fn();
  open({ onEmojiSelected });
  const thumb = screen.getByRole('button', { name: /^👍/ });
  // The button stays down until the skin colours appear. Releasing it earlier would make this a
  // normal press.
  fireEvent.mouseDown(thumb, { button: 0, buttons: 1 });
  const medium = await screen.findByLabelText(/^👍🏽/u);
  fireEvent.mouseUp(thumb);
  fireEvent.click(medium);
  fireEvent.click(screen.getByRole('button', { name: /^👀/ }));
  // The caller receives the coloured emoji, while the stored count below belongs to the plain one.
  expect(onEmojiSelected.mock.calls.map(([{ char }]) => char)).toEqual(['👍🏽', '👀']);
  expect(screen.queryByLabelText(/^👍🏽/u)).toBeNull();
  // The component does not wait for the count to be saved, so the test has to poll the storage.
  await waitFor(async () =>
    expect(JSON.parse((await AsyncStorage.getItem(KEY)) ?? '{}')).toEqual({ '👍': 1, '👀': 1 }),
  );
});

test('the skin colours disappear when a search replaces the emoji to which they belong', async () => {
  open();
  const thumb = screen.getByRole('button', { name: /^👍/ });
  fireEvent.mouseDown(thumb, { button: 0, buttons: 1 });
  await screen.findByLabelText(/^👍🏽/u);
  fireEvent.mouseUp(thumb);
  search('party');
  // Checked without waiting: the bar closes as soon as something is typed, before the delayed
  // search changes the rows.
  expect(screen.queryByLabelText(/^👍🏽/u)).toBeNull();
});

test('emoji picked most often come first, the later one before its equal; switched off, no counts are read', async () => {
  // Four places are free. The default 💙 takes the first and 👍 with 3 the second. Of the three with
  // 1, the later stored come first, so 😀 and 🎉 get in and 👀 drops out. The fifth emoji expected, 😀
  // again, already belongs to the normal groups.
  await AsyncStorage.setItem(KEY, JSON.stringify({ '👀': 1, '👍': 3, '🎉': 1, '😀': 1 }));
  const { unmount } = open({ defaultFrequentlyUsedEmoji: ['💙'], numFrequentlyUsedEmoji: 4 });
  await waitFor(() => expect(emoji().slice(0, 5)).toEqual(['💙', '👍', '😀', '🎉', '😀']));
  unmount();
  open({ enableFrequentlyUsedEmoji: false });
  // If the component read the counts too, it would have them by the end of this.
  await act(readEmojiCounts);
  expect(emoji()[0]).toBe('😀');

  // Counts that cannot be parsed are read as none.
  await AsyncStorage.setItem(KEY, '{half');
  expect(await readEmojiCounts()).toEqual({});
});

test('emoji are found by English words and by those of the user’s language; failed searches are logged', async () => {
  await i18n.changeLocale('de');
  const log = jest.fn();
  open({ loggingFunction: log, verboseLoggingFunction: true });
  search('thumbs');
  await waitFor(() => expect(emoji()).toEqual(['👍', '👎']));
  search('daumen');
  await waitFor(() => expect(emoji()).toEqual(['👍', '👎']));
  search('thumbsx');
  await screen.findByText('Keine Suchergebnisse.');
  // Emptying the field ends the search, after which the longest failed query is expected in the
  // log as well.
  search('');
  expect(log.mock.calls).toEqual([
    ['thumbsx', 'emptySearchResult'],
    ['thumbsx', 'previousLongestQuery'],
  ]);
});

test('a search does not claim that there are no results while the words still load', async () => {
  // The executor of a promise runs at once, so `connect` is already the real `resolve` when the
  // test calls it.
  let connect = () => {};
  const connected = new Promise<void>((resolve) => {
    connect = resolve;
  });
  jest.mocked(loadPatiently).mockImplementationOnce((load) => connected.then(load));
  const log = jest.fn();
  open({ loggingFunction: log });
  search('thumbs');
  await screen.findByRole('progressbar');
  // An empty list at this point means that the words are missing, so it must not be logged as a
  // failed search.
  expect(log).not.toHaveBeenCalled();
  connect();
  await waitFor(() => expect(emoji()).toEqual(['👍', '👎']));
  expect(screen.queryByRole('progressbar')).toBeNull();
});
