/*
 * Checks three hooks by letting React render them. The focus test mounts a native stack with two
 * screens and moves between them through `navigationRef`, while `List` notes in `loads` which
 * render's reload function ran. The other two tests run their hook through `renderHook` and look
 * at what it returns after each change.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, renderHook, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { navigationRef } from '@/core/navigation/navigationService';
import { useMap } from './useMap';
import { useMemoizedCallback } from './useMemoizedCallback';
import { useRefreshQueryOnScreenFocus } from './useRefreshQueryOnScreenFocus';

/**
 * Holds the `draw` that each reload saw, so an outdated function would show up as a number that is
 * too small.
 */
const loads: number[] = [];
const Drafts = () => <Text>Drafts</Text>;

function List() {
  const [draw, setDraw] = useState(0);
  useRefreshQueryOnScreenFocus(() => {
    loads.push(draw);
    setDraw((count) => count + 1); // A reload renders the screen again, which creates a new reload function.
  });
  return <Text onPress={() => setDraw((count) => count + 1)}>List</Text>;
}

test('a list is loaded again when its screen gets the focus back, with the newest function', async () => {
  const Stack = createNativeStackNavigator();
  const view = render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Main" component={List} />
        <Stack.Screen name="Drafts" component={Drafts} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await waitFor(() => view.getByText('List'));
  fireEvent.click(view.getByText('List'));
  expect(loads).toEqual([]);

  // The press has raised `draw` from 0 to 1, so the first return adds 1. That reload raises it to
  // 2, which the second return adds. A hook that kept its first function would add 0.
  for (const expected of [[1], [1, 2]]) {
    await act(async () => navigationRef.navigate('Drafts'));
    await act(async () => navigationRef.goBack());
    expect(loads).toEqual(expected);
  }
});

test('`useMap` returns a new map after each change, but always the same operations', () => {
  const { result } = renderHook(() => useMap([['a', 1]]));
  const [first, operations] = result.current;
  act(() => {
    operations.set('b', 2);
    operations.remove('a');
  });
  expect([...result.current[0]]).toEqual([['b', 2]]);
  // Both changes were made to copies, so a map that was handed out earlier keeps its entries.
  expect([...first]).toEqual([['a', 1]]);
  act(() => operations.setAll([['c', 3]]));
  expect([...result.current[0]]).toEqual([['c', 3]]);
  act(operations.reset);
  expect(result.current[0].size).toBe(0);
  expect(result.current[1]).toBe(operations);
});

test('`useMemoizedCallback` replaces its callback only when a dependency has changed', () => {
  const { result, rerender } = renderHook(({ dependency, answer }) => useMemoizedCallback(() => answer, [dependency]), {
    initialProps: { dependency: 1, answer: 'first' },
  });
  const kept = result.current;
  rerender({ dependency: 1, answer: 'second' });
  // The dependency is still 1, so the layout effect does not run again and 'second' is never
  // stored.
  expect(kept()).toBe('first');
  rerender({ dependency: 2, answer: 'third' });
  expect(kept()).toBe('third');
  expect(result.current).toBe(kept);
});
