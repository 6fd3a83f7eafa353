import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ComponentProps } from 'react';
import type { EmojiEntry } from '@/model/emoji';
import { readEmojiCounts } from '../../logic/frequentEmoji';
import { EmojiInput } from './EmojiInput';

jest.mock('@gorhom/bottom-sheet', () => ({ useBottomSheetScrollableCreator: () => undefined }));

const KEY = '@EmojiInput:frequentlyUsedEmoji';
/** All of them would take a test page seconds. */
const few = ({ char }: EmojiEntry) => '😀👍👎👀🎉💙'.includes(char);
const open = (more: Partial<ComponentProps<typeof EmojiInput>> = {}) =>
  render(<EmojiInput width={390} onEmojiSelected={() => {}} filterFunctions={[few]} {...more} />);
const emoji = () =>
  screen.getAllByRole('button').flatMap(({ ariaLabel }) => ariaLabel?.match(/^\p{Extended_Pictographic}/u)?.[0] ?? []);
const search = (value: string) => fireEvent.change(screen.getByRole('searchbox'), { target: { value } });

beforeEach(() => AsyncStorage.clear());

test('a held emoji offers its colours; the pick counts for the plain one, also when others follow at once', async () => {
  const onEmojiSelected = jest.fn();
  open({ onEmojiSelected });
  const thumb = screen.getByRole('button', { name: /^👍/ });
  fireEvent.mouseDown(thumb, { button: 0, buttons: 1 });
  const medium = await screen.findByLabelText(/^👍🏽/u);
  fireEvent.mouseUp(thumb);
  fireEvent.click(medium);
  fireEvent.click(screen.getByRole('button', { name: /^👀/ }));
  expect(onEmojiSelected.mock.calls.map(([{ char }]) => char)).toEqual(['👍🏽', '👀']);
  expect(screen.queryByLabelText(/^👍🏽/u)).toBeNull();
  await waitFor(async () =>
    expect(JSON.parse((await AsyncStorage.getItem(KEY)) ?? '{}')).toEqual({ '👍': 1, '👀': 1 }),
  );
});

test('those picked most often stand first, the later one before its equal; without them nothing is read', async () => {
  await AsyncStorage.setItem(KEY, JSON.stringify({ '👀': 1, '👍': 3, '🎉': 1, '😀': 1 }));
  const { unmount } = open({ defaultFrequentlyUsedEmoji: ['💙'], numFrequentlyUsedEmoji: 4 });
  await waitFor(() => expect(emoji().slice(0, 5)).toEqual(['💙', '👍', '😀', '🎉', '😀']));
  unmount();
  open({ enableFrequentlyUsedEmoji: false });
  expect(emoji()[0]).toBe('😀');

  await AsyncStorage.setItem(KEY, '{half');
  expect(await readEmojiCounts()).toEqual({});
});

test('the log hears what was not found and what was given up', async () => {
  const log = jest.fn();
  open({ loggingFunction: log, verboseLoggingFunction: true });
  search('thumbs');
  await waitFor(() => expect(emoji()).toEqual(['👍', '👎']));
  search('daumen');
  await waitFor(() => expect(emoji()).toEqual(['👍', '👎']));
  search('thumbsx');
  await screen.findByText('Keine Suchergebnisse.');
  search('');
  expect(log.mock.calls).toEqual([
    ['thumbsx', 'emptySearchResult'],
    ['thumbsx', 'previousLongestQuery'],
  ]);
});
