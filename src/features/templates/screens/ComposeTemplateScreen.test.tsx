import { fireEvent, screen } from '@testing-library/react';
import { createApiClient } from '@/core/api/query/ApiClient';
import { WorkspaceApiClientContext } from '@/core/api/query/ApiClientContext';
import { QueryClientProvider } from '@/core/api/query/QueryClientProvider';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import '@/features/composer/state/composers';
import { renderRoutes } from '../../../../test/renderRoutes';
import ComposeTemplateScreen from './ComposeTemplateScreen';

beginWithPlatform();

const ComposeTemplate = () => (
  <QueryClientProvider>
    <WorkspaceApiClientContext value={createApiClient(platform.origin)}>
      <ComposeTemplateScreen />
    </WorkspaceApiClientContext>
  </QueryClientProvider>
);

test('the alert about an unsent template can replace an open one, whose values are kept', async () => {
  const workspace = platform.control.world.workspaces.get(platform.workspaceIds[0]);
  const find = (title: string) => [...(workspace?.templates.values() ?? [])].find((one) => one.title === title);
  const [appointment, delivery] = [find('Liefertermin vorschlagen'), find('Lieferung angekündigt')];
  const { open } = renderRoutes({ ComposeTemplate });
  await open('ComposeTemplate', { conversationId: 'a', template: appointment });
  fireEvent.change(await screen.findByRole('textbox', { name: 'Termin' }), { target: { value: 'Montag' } });
  await open('ComposeTemplate', { conversationId: 'a', template: delivery });
  fireEvent.change(await screen.findByRole('textbox', { name: 'Datum' }), { target: { value: 'Dienstag' } });
  await open('ComposeTemplate', { conversationId: 'a', template: appointment });
  expect(await screen.findByRole('textbox', { name: 'Termin' })).toHaveProperty('value', 'Montag');
  await open('ComposeTemplate', { conversationId: 'b', template: appointment });
  expect(await screen.findByRole('textbox', { name: 'Termin' })).toHaveProperty('value', '');
});
