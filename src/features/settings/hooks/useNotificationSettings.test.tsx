/*
 * Tests the notification settings hook against a simulated platform whose requests can be made to
 * fail, hang or lose their answer. A tiny screen turns the hook's state into text: loading or
 * loaded, and on or off for one setting, which a click toggles. Several tests queue an empty job
 * under the hook's own key, so that they go on only when its earlier requests have ended.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { goBack } from '@/core/navigation/navigationService';
import { inTurn } from '@/core/store/inTurn';
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import { alertQueue } from '@/platform/alert';
import { answerAlert } from '../../../../test/answerAlert';
import { renderRoutes } from '../../../../test/renderRoutes';
import { isEnabledOnPhone } from '../logic/notificationPreferences';
import { useNotificationSettings } from './useNotificationSettings';

beginAnew();

const request = 'GET /v1/notifications/preferences';

function Settings() {
  const { settings, toggle } = useNotificationSettings(() => {});
  // One setting is enough here: the first of the first group, once loaded.
  const [first] = settings?.[0]?.items ?? [];
  return (
    <>
      <Text>{settings ? 'loaded' : 'loading'}</Text>
      {first && <Text onPress={() => toggle(first)}>{isEnabledOnPhone(first) ? 'on' : 'off'}</Text>}
    </>
  );
}

test('a failed load can be repeated', async () => {
  platform.control.fault({ request, status: 409 });
  await renderRoutes({ Settings }).open('Settings');
  // The fault hits one request only, so the load that this answer starts succeeds.
  await answerAlert('last');
  await screen.findByText('loaded');
});

test('a load that fails after the screen was left shows no message over other screens', async () => {
  // The delay keeps the load under way until the screen has been left.
  platform.control.fault({ request, status: 409, delay: 100 });
  await renderRoutes({ Settings }).open('Settings');
  await act(async () => goBack());
  // Makes sure that the load really failed. Otherwise a missing alert would prove nothing.
  await waitFor(() => expect(platform.control.received(request).map(({ status }) => status)).toEqual([409]));
  // The hook sends its requests in turn, so this one ends after the failed load.
  await act(() => inTurn(['notification settings'], async () => {}));
  expect(alertQueue.getCurrent()).toBeUndefined();
});

test('a change that was saved without an answer still shows after a connection loss', async () => {
  await renderRoutes({ Settings }).open('Settings');
  const first = await screen.findByText('on');
  // With `after`, the platform saves the change and only its answer is lost.
  platform.control.fault({ request: 'PATCH /v1/notifications/preferences', drop: true, after: true });
  platform.control.fault({ request, drop: true });
  fireEvent.click(first);
  // Three loads: the one on opening, the one that is dropped, and the repeated one that brings the
  // saved value.
  await waitFor(() => expect(platform.control.received(request)).toHaveLength(3));
  await act(() => inTurn(['notification settings'], async () => {}));
  screen.getByText('off');
});

test('a setting that is changed back after a connection loss shows what the platform has saved', async () => {
  const change = 'PATCH /v1/notifications/preferences';
  await renderRoutes({ Settings }).open('Settings');
  const first = await screen.findByText('on');
  // Without `after`, this change never reaches the stored settings, so the platform still has the
  // setting on.
  platform.control.fault({ request: change, drop: true });
  platform.control.fault({ request, drop: true });
  fireEvent.click(first);
  await waitFor(() => expect(platform.control.received(request)).toHaveLength(2));
  // The first change has no known outcome yet, so the setting still shows off. This click asks for
  // on.
  fireEvent.click(await screen.findByText('off'));
  await act(() => inTurn(['notification settings'], async () => {}));
  expect(platform.control.received(change)).toMatchObject([{}, { status: 200 }]);
  // If the unanswered first change were kept after the second was saved, it would turn the setting
  // off again here.
  screen.getByText('on');
});

test('a change that waits for an earlier one is saved in its own workspace, even if another one is open by then', async () => {
  const [workspaceId, other] = platform.workspaceIds;
  const change = 'PATCH /v1/notifications/preferences';
  await renderRoutes({ Settings }).open('Settings');
  // Holds the first change back, so that the second still waits in the queue when the workspace
  // changes.
  platform.control.fault({ request: change, delay: 100 });
  fireEvent.click(await screen.findByText('on'));
  fireEvent.click(await screen.findByText('off'));
  platform.enter(other);
  await act(() => store.dispatch(reset()));
  await waitFor(() => expect(platform.control.received(change)).toHaveLength(2));
  // Each change belongs to the workspace that was open at the press, not at the time of sending.
  expect(platform.control.received(change)).toMatchObject([{ workspaceId }, { workspaceId }]);
});
