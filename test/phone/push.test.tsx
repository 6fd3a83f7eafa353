import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useDoNotDisturb } from '@/features/settings/hooks/useDoNotDisturb';
import { push } from '@/platform/push';
import { getEnforcing } from './turboModules';

const native = getEnforcing('OneSignal') as Record<string, jest.Mock>;
/** Reports an event as the push service's native part does. */
const tell = (event: string, payload: object) => native[event]?.mock.lastCall?.[0](payload);

beforeAll(() => push.setAppId('app'));

test('a pressed notification that starts the app is opened once, as soon as somebody can open it', () => {
  const press = (conversationId: string) =>
    tell('onNotificationClicked', { notification: { additionalData: { conversationId } } });
  const opened: unknown[] = [];
  const open: Parameters<typeof push.setOpenedHandler>[0] = ({ additionalData }) => opened.push(additionalData);

  press('a');
  push.setOpenedHandler(open);
  expect(opened).toEqual([{ conversationId: 'a' }]);
  push.setOpenedHandler(open);
  press('b');
  expect(opened).toEqual([{ conversationId: 'a' }, { conversationId: 'b' }]);
});

test('while the app is open, a notification is shown only if the app wants it, and never before a sign-in', () => {
  const arrive = (notificationId: string) =>
    tell('onNotificationWillDisplay', { notificationId, additionalData: { conversationId: notificationId } });
  arrive('before the sign-in');
  push.setForegroundHandler(({ additionalData }) => additionalData?.conversationId !== 'open');
  arrive('open');
  arrive('another');
  expect(native.displayNotification?.mock.calls).toEqual([['another']]);
});

test('"Do not disturb" stays on while the system refuses notifications, and goes off once it permits them', async () => {
  native.getOptedIn?.mockResolvedValue(false);
  const { result } = renderHook(useDoNotDisturb);
  const expectOn = (isOn: boolean) => waitFor(() => expect(result.current.isPushDisabled).toBe(isOn));
  await expectOn(true);
  await act(async () => result.current.setIsPushDisabled(false));
  expect(native.optIn).toHaveBeenCalled();
  await expectOn(true);

  native.getOptedIn?.mockResolvedValue(true);
  await act(async () => tell('onSubscriptionChanged', { previous: { optedIn: false }, current: { optedIn: true } }));
  await expectOn(false);
});
