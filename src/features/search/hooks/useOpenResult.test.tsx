/*
 * Checks that the loading state belongs to the result's id and not to the mounted row, using a
 * component whose id can be changed from outside.
 */
import { act } from '@testing-library/react';
import { useState } from 'react';
import { renderRoutes } from '../../../../test/renderRoutes';
import { useOpenResult } from './useOpenResult';

/**
 * The promise never settles, so the first result would stay in its loading state for good.
 */
const start = jest.fn(() => new Promise<void>(() => {}));
let row: ReturnType<typeof useOpenResult>;
let reuseFor: (id: string) => void;
function Row() {
  const [id, setId] = useState('first');
  reuseFor = setId;
  row = useOpenResult(id, start);
  return null;
}

test('a row that the list reuses for another result is free, though the one before is still being opened', async () => {
  await renderRoutes({ Row }).open('Row');
  act(() => void row.open());
  expect(row.isLoading).toBe(true);
  // The store still holds "first", which no longer equals the row's id.
  act(() => reuseFor('second'));
  expect(row.isLoading).toBe(false);
  act(() => void row.open());
  expect(start).toHaveBeenCalledTimes(2);
});
