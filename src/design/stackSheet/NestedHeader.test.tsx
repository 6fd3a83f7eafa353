/*
 * Checks that two presses on the cross remove two routes in total, not two each: of Main, Chat,
 * Profile and Nested, the first two remain.
 */
import { screen } from '@testing-library/react';
import { pressTwice } from '../../../test/pressTwice';
import { renderRoutes } from '../../../test/renderRoutes';
import { NestedHeader } from './NestedHeader';

const Nested = () => <NestedHeader title="Notes" />;

test('pressing the cross twice closes the sheet and the one below it, but not the screen behind them', async () => {
  const { open, routes } = renderRoutes({ Chat: () => null, Profile: () => null, Nested });
  for (const name of ['Chat', 'Profile', 'Nested']) await open(name);
  const cross = screen.getByRole('button', { name: 'Close' });
  await pressTwice(cross);
  expect(routes()).toEqual(['Main', 'Chat']);
});
