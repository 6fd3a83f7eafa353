import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { createRef } from 'react';
import { View } from 'react-native';
import { Press } from '../buttons/Press';
import { Text } from '../text/Text';
import { BottomSheet } from './BottomSheet';
import { type SheetHandle, useSheet } from './sheetContext';

const onSelect = jest.fn();
const handle = createRef<SheetHandle>();

function Option({ name }: { name: string }) {
  const sheet = useSheet();
  return <Press label={name} onPress={() => sheet.close() && onSelect(name)} />;
}
const Picker = () => (
  <BottomSheet ref={handle}>
    <Option name="One" />
    <Option name="Two" />
  </BottomSheet>
);
const Screen = () => (
  <View>
    <Text text="Screen" />
  </View>
);

const Stack = createNativeStackNavigator<Record<string, undefined>>();
const navigation = createNavigationContainerRef<Record<string, undefined>>();
const routes = () => navigation.getRootState()?.routes.map((route) => route.name);

async function open() {
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Screen} />
        <Stack.Screen name="Picker" component={Picker} options={{ presentation: 'transparentModal' }} />
        <Stack.Screen name="Above" component={Screen} options={{ presentation: 'transparentModal' }} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => navigation.navigate('Picker'));
  await screen.findByRole('button', { name: 'One' });
}

beforeEach(() => onSelect.mockClear());

test('only the first press in a sheet counts, and the sheet removes only its own route', async () => {
  await open();
  fireEvent.click(screen.getByRole('button', { name: 'One' }));
  fireEvent.click(screen.getByRole('button', { name: 'Two' }));
  // Opened while the sheet is still closing.
  act(() => navigation.navigate('Above'));
  await waitFor(() => expect(routes()).toEqual(['Home', 'Above']));
  expect(onSelect.mock.calls).toEqual([['One']]);
});

test('Escape does not close a sheet that is covered', async () => {
  await open();
  act(() => navigation.navigate('Above'));
  fireEvent.keyDown(document.body, { key: 'Escape' });
  expect(handle.current?.isClosing()).toBe(false);

  act(() => navigation.goBack());
  fireEvent.keyDown(document.body, { key: 'Escape' });
  await waitFor(() => expect(routes()).toEqual(['Home']));
  expect(onSelect).not.toHaveBeenCalled();
});

test.each<[string, () => void]>([
  ['closed', () => {}],
  ['been removed by the browser’s back button', () => act(() => navigation.goBack())],
  [
    'been removed together with all routes below it',
    () => act(() => navigation.reset({ routes: [{ name: 'Above' }] })),
  ],
])('each call of `dismiss` resolves when the sheet has %s', async (_, takeAway) => {
  await open();
  const sheet = handle.current;
  const seen: unknown[] = [];
  const dismiss = () => sheet?.dismiss().then(() => seen.push(routes()?.includes('Picker')));
  act(() => void dismiss());
  act(() => void dismiss());
  expect(seen).toEqual([]);
  takeAway();
  await waitFor(() => expect(seen).toEqual([false, false]));
  await dismiss();
  expect(seen).toHaveLength(3);
});
