import { onlineManager, QueryClientProvider } from '@tanstack/react-query';
import { screen } from '@testing-library/react';
import '@/app/slices';
import { createApiClient, getWorkspaceScopedApiClient } from '@/core/api/query/ApiClient';
import { WorkspaceApiClientContext } from '@/core/api/query/ApiClientContext';
import { QUERY_CLIENT } from '@/core/api/query/queryClient';
import SelectCorvalineAttachmentsScreen from '@/features/media/screens/SelectCorvalineAttachmentsScreen';
import { i18n } from '@/i18n/i18n';
import { renderRoutes } from '../../../../../test/renderRoutes';
import { LabelPicker } from './LabelPicker';

beforeAll(() => i18n.changeLocale('en'));
beforeEach(() => {
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  onlineManager.setOnline(false);
});

const client = getWorkspaceScopedApiClient(createApiClient(''), 'w');
const Labels = () => <LabelPicker selectedIds={[]} onToggle={() => undefined} />;

test.each([
  ['labels', Labels],
  ['files', SelectCorvalineAttachmentsScreen],
])('without a connection the picker of %s says so instead of loading forever', async (_, Picker) => {
  const Screen = () => (
    <QueryClientProvider client={QUERY_CLIENT}>
      <WorkspaceApiClientContext value={client}>
        <Picker />
      </WorkspaceApiClientContext>
    </QueryClientProvider>
  );
  const { open } = renderRoutes({ Picker: Screen });
  await open('Picker', {});
  expect(await screen.findByText('Try again')).toBeTruthy();
});
