/*
 * Checks that `Receivers` keeps each choice when presses come faster than renders.
 */
import '@/core/store/account/account';
import { act, screen } from '@testing-library/react';
import { useState } from 'react';
import { beginAnew } from '@/core/api/testing/platform';
import { store } from '@/core/store/store';
import { getTeamMembers } from '@/core/store/team/actions';
import { renderRoutes } from '../../../../../test/renderRoutes';
import type { TeamchatReceiver } from '../../logic/receivers';
import { Receivers } from './Receivers';

beginAnew();

/**
 * Owns the selection as a real parent would, so the updater functions from `Receivers` run against
 * React state.
 */
function Share() {
  const [receivers, setReceivers] = useState<TeamchatReceiver[]>([]);
  return <Receivers selectedChats={receivers} setSelectedChats={setReceivers} />;
}

test('two receivers who are pressed before the next render are both chosen', async () => {
  // The picker shows no rows while the team has no members, so they are loaded first.
  await store.dispatch(getTeamMembers(''));
  await renderRoutes({ Share }).open('Share');
  const rows = (await screen.findAllByRole('checkbox')).slice(0, 2);
  // Both clicks happen inside one `act`, with no render between them. A toggle that read the
  // rendered selection would keep only the second.
  await act(async () => {
    for (const row of rows) row.click();
  });
  expect(rows.map((row) => row.getAttribute('aria-checked'))).toEqual(['true', 'true']);
});
