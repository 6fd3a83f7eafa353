/*
 * Checks that a selected id without a matching member can be unticked, and only once the members
 * are known.
 */
import { fireEvent, screen } from '@testing-library/react';
import '@/app/slices';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { renderRoutes } from '../../../../test/renderRoutes';
import FiltersMembers from './FiltersMembersScreen';

beginAnew();

test('a colleague who was deleted can be removed from the filter', async () => {
  const onSelect = jest.fn();
  // The delay leaves time for the first expectation to run before the members arrive.
  platform.control.fault({ request: 'GET /v1/users', delay: 300 });
  await renderRoutes({ FiltersMembers }).open('FiltersMembers', { selectedMembers: ['deleted'], onSelect });
  // Before the members have loaded, any colleague could look deleted.
  expect(screen.queryByRole('button', { name: 'Remove Unknown' })).toBeNull();
  fireEvent.click(await screen.findByRole('button', { name: 'Remove Unknown' }));
  // The button exists only because the removal made the selection differ from the one passed in.
  fireEvent.click(screen.getByRole('button', { name: 'Select' }));
  expect(onSelect).toHaveBeenCalledWith({ ids: [], names: [] });
});
