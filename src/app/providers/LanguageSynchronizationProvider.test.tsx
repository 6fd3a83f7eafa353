import { act, render } from '@testing-library/react';
import { LanguageSynchronizationProvider } from './LanguageSynchronizationProvider';

jest.mock('@/core/api/query/ApiClientContext', () => ({ useWorkspaceApiClient: jest.fn() }));
jest.mock('@/core/session/workspaceQueries', () => ({ useCurrentUser: () => ({ data: { language: 'FR' } }) }));
jest.mock('@/core/session/applyLanguage', () => ({ applyLanguage: () => new Promise(() => {}) }));
jest.mock('@/design/loading/GlobalLoadingOverlay', () => ({ GlobalLoadingOverlay: () => 'covered' }));

test('the app is not covered for ever if the texts of the user’s language never arrive', () => {
  jest.useFakeTimers();
  const { container } = render(<LanguageSynchronizationProvider />);
  expect(container.textContent).toBe('covered');
  act(() => jest.runOnlyPendingTimers());
  expect(container.textContent).toBe('');
  jest.useRealTimers();
});
