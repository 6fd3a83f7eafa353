import { fireEvent, screen } from '@testing-library/react';
import '@/app/slices';
import { beginAnew } from '@/core/api/testing/platform';
import { getTranslator } from '@/i18n/getTranslator';
import { renderRoutes } from '../../../../test/renderRoutes';
import FiltersMembers from './FiltersMembersScreen';

beginAnew();

test('a colleague who was deleted can be removed from the filter', async () => {
  const onSelect = jest.fn();
  await renderRoutes({ FiltersMembers }).open('FiltersMembers', { selectedMembers: ['deleted'], onSelect });
  fireEvent.click(await screen.findByRole('button', { name: 'Entfernen Unbekannt' }));
  fireEvent.click(screen.getByRole('button', { name: getTranslator().common.choose() }));
  expect(onSelect).toHaveBeenCalledWith({ ids: [], names: [] });
});
