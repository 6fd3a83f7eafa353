/*
 * Guards against a race when the language is changed twice in a row. Saving a choice is followed
 * by loading the profile again, and that answer may arrive after the next choice. The test records
 * each change of the language and expects the two chosen ones, with no step back.
 */
import { act, waitFor } from '@testing-library/react';
import '@/app/slices';
import { LanguageSynchronizationProvider } from '@/app/providers/LanguageSynchronizationProvider';
import { createApiClient, getWorkspaceScopedApiClient } from '@/core/api/query/ApiClient';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { getActor } from '@/core/session/Actor';
import { getUserProfile } from '@/core/store/account/actions';
import { store } from '@/core/store/store';
import { i18n } from '@/i18n/i18n';
import { renderRoutes } from '../../../../test/renderRoutes';
import { chooseLanguage } from './chooseLanguage';

beginAnew();

test('the app does not return to the language chosen before the last one while that is being saved', async () => {
  await store.dispatch(getUserProfile()).unwrap();
  await renderRoutes({ Settings: LanguageSynchronizationProvider }).open('Settings');
  const client = getWorkspaceScopedApiClient(createApiClient(platform.origin), getActor().workspaceId);
  // The language from the profile has to be applied first, or its change would be recorded too.
  await waitFor(() => expect(i18n.locale).toBe('en'));
  const shown: string[] = [];
  const stop = i18n.onChange(() => shown.push(i18n.locale));

  // The profile with Portuguese arrives while Spanish is being saved.
  platform.control.fault({ request: 'GET /v1/users/me', delay: 300, after: true });
  await act(() => chooseLanguage(client, 'pt'));
  // Saving takes longer than the delayed profile (600 against 300), so the old answer falls into
  // this time.
  platform.control.fault({ request: 'PUT /v4/users/me', delay: 600 });
  await act(() => chooseLanguage(client, 'es'));
  stop();
  // A step back would show up as a second "pt".
  expect(shown).toEqual(['pt', 'es']);
});
