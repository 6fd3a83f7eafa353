/*
 * Opens a sheet as a route of its own and follows it through presses, the Escape key and removal
 * from outside. `openPicker` comes first in each test and waits until the sheet's content can be
 * found. The tests then compare the remaining routes with the calls that reached `onSelect`, or
 * use `handle` to ask the sheet itself.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { createRef } from 'react';
import { goBack, navigationRef } from '@/core/navigation/navigationService';
import { renderRoutes } from '../../../test/renderRoutes';
import { Press } from '../buttons/Press';
import { BottomSheet } from './BottomSheet';
import { type SheetHandle, useSheet } from './sheetContext';

const onSelect = jest.fn();
const handle = createRef<SheetHandle>();

function Option({ name }: { name: string }) {
  const sheet = useSheet();
  // `close` returns false once the sheet is closing, so `&&` keeps a late press away from
  // `onSelect`.
  return <Press label={name} onPress={() => sheet.close() && onSelect(name)} />;
}
const Picker = () => (
  <BottomSheet ref={handle}>
    <Option name="One" />
    <Option name="Two" />
  </BottomSheet>
);
const Above = () => null;

async function openPicker() {
  const screens = renderRoutes({ Picker, Above });
  await screens.open('Picker');
  await screen.findByRole('button', { name: 'One' });
  return screens;
}

beforeEach(() => onSelect.mockClear());

test('only the first press in a sheet counts, and the sheet removes only its own route', async () => {
  const { open, routes } = await openPicker();
  fireEvent.click(screen.getByRole('button', { name: 'One' }));
  fireEvent.click(screen.getByRole('button', { name: 'Two' }));
  // Opened while the sheet is still closing.
  await open('Above');
  // 'Above' lies over the sheet by now. Going back one step would remove 'Above' and leave
  // 'Picker', so the sheet has to remove its route by key.
  await waitFor(() => expect(routes()).toEqual(['Main', 'Above']));
  expect(onSelect.mock.calls).toEqual([['One']]);
});

test('Escape does not close a sheet that is covered', async () => {
  const { open, routes } = await openPicker();
  await open('Above');
  fireEvent.keyDown(document.body, { key: 'Escape' });
  expect(handle.current?.isClosing()).toBe(false);

  act(goBack);
  fireEvent.keyDown(document.body, { key: 'Escape' });
  await waitFor(() => expect(routes()).toEqual(['Main']));
  expect(onSelect).not.toHaveBeenCalled();
});

test.each<[string, () => void]>([
  ['closed', () => {}],
  ['been removed by the browser’s back button', () => act(goBack)],
  [
    'been removed together with all routes below it',
    () => act(() => navigationRef.reset({ routes: [{ name: 'Above' }] })),
  ],
])('each call of `dismiss` resolves when the sheet has %s', async (_, takeAway) => {
  const { routes } = await openPicker();
  // Kept in a variable because React empties the ref when the sheet unmounts, and `dismiss` is
  // called once more after that.
  const sheet = handle.current;
  const seen: unknown[] = [];
  // Notes whether the route still exists at the moment the promise resolves, so false means that
  // `dismiss` did not resolve too early.
  const dismiss = () => sheet?.dismiss().then(() => seen.push(routes()?.includes('Picker')));
  act(() => void dismiss());
  act(() => void dismiss());
  expect(seen).toEqual([]);
  takeAway();
  await waitFor(() => expect(seen).toEqual([false, false]));
  await dismiss();
  expect(seen).toHaveLength(3);
});
