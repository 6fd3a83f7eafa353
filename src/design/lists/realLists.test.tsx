/*
 * Renders the sectioned lists with the real list library, once inside a bottom sheet on a
 * navigation screen and once on its own, and waits for a row to appear.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen } from '@testing-library/react';
import { BottomSheet } from '../sheet/BottomSheet';
import { Text } from '../text/Text';
import { SectionedList } from './SectionedList';
import { SectionedSheetList } from './SectionedSheetList';

// `test/setup.ts` replaces the list; this test needs the real one.
jest.mock('@legendapp/list/react-native', () => jest.requireActual('@legendapp/list/react-native'));

const Stack = createNativeStackNavigator();
const sections = {
  data: [{ title: 'Groups', rows: [{ name: 'Sales' }] }],
  childrenKey: 'rows',
  renderItem: ({ item }: { item: { name: string } }) => <Text text={item.name} />,
};

beforeEach(() => {
  // The list only renders rows for which it finds room.
  jest.spyOn(HTMLElement.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(0, 0, 390, 844));
});
// Undoes the spies on the element prototype and on `console`, so that neither reaches the next
// test.
afterEach(() => jest.restoreAllMocks());

test('a list in a sheet shows its rows', async () => {
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Sheet">
          {() => (
            <BottomSheet snapPoints={['80%']}>
              <SectionedSheetList {...sections} />
            </BottomSheet>
          )}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Rejects if the row does not appear in time, so the test needs no `expect`.
  await screen.findByText('Sales');
});

test('React has nothing to report about a list that scrolls in a plain element', async () => {
  const report = jest.spyOn(console, 'error');
  // Both keyboard props belong to React Native. React reports unknown props that reach a DOM
  // element through `console.error`, so the spy has to be in place before this.
  render(<SectionedList {...sections} keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag" />);
  await screen.findByText('Sales');
  expect(report).not.toHaveBeenCalled();
});
