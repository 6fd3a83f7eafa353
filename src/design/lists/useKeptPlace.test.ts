/*
 * Feeds the hook's functions one change of rows at a given offset and compares whether the list
 * should scroll to its top and whether row `b` keeps its place.
 */
import { renderHook } from '@testing-library/react';
import { useKeptPlace } from './useKeptPlace';

const toRows = (ids: string) => [...ids].map((id) => ({ id }));

test.each([
  ['near the top, a new row makes the list scroll to it', 97, 'nabc', { isScrolled: true, isKept: false }],
  ['further down, the visible rows keep their position', 98, 'nabc', { isScrolled: false, isKept: true }],
  ['near the top, a row that leaves does not move the others', 97, 'bc', { isScrolled: false, isKept: true }],
  ['further down, the list does not follow a row that moves up', 98, 'bac', { isScrolled: false, isKept: false }],
])('%s', (_, offset, ids, expected) => {
  const { follow, noteRows, maintainVisibleContentPosition } = renderHook(() => useKeptPlace()).result.current;
  noteRows(toRows('abc'));
  follow(offset);
  const next = toRows(ids);
  const place = ids.indexOf('b');
  // Has to come before `noteRows(next)`, which replaces the rows that this compares with. In
  // `bac`, `b` is followed by `a` instead of `c`, so it counts as moved.
  const isKept = maintainVisibleContentPosition.shouldRestorePosition({ id: 'b' }, place, next);
  expect({ isKept, isScrolled: noteRows(next) }).toEqual(expected);
});
