/*
 * Checks that a preference which is not available on phones has a disabled switch, while an
 * available one can be used.
 */
import { screen } from '@testing-library/react';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { renderRoutes } from '../../../../test/renderRoutes';
import Settings from './NotificationSettingsScreen';

beginWithPlatform();

test('only what phones can get can be switched on', async () => {
  // Builds a preference that is switched off in both cases, so the two items differ in title and
  // availability alone.
  const toItem = (title: string, available: boolean) => ({
    type: title,
    title,
    description: '',
    options: [{ channel: 'MOBILE', available, enabled: false }],
  });
  const body = { groups: [{ title: 'Reviews', items: [toItem('New', true), toItem('Weekly mail', false)] }] };
  // Despite its name, fault serves here to give a successful answer with a body of the test's
  // choice.
  platform.control.fault({ request: 'GET /v1/notifications/preferences', status: 200, body });
  await renderRoutes({ Settings }).open('Settings');
  // Waits for the switch, because the preferences are loaded after the screen opens.
  const isDisabled = async (name: string) =>
    (await screen.findByRole('switch', { name })).getAttribute('aria-disabled') === 'true';
  expect([await isDisabled('New'), await isDisabled('Weekly mail')]).toEqual([false, true]);
});
