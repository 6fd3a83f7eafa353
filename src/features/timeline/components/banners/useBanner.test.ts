/*
 * Renders `useBanner` against the real store and compares its result with the translated titles
 * and the addresses that a press opens. All tests write to the one shared `store` and nothing is
 * cleared between them, so each conversation has an id of its own. The pending workflow run of the
 * contact `busy` is stored once, before the first test. Network and browser calls are replaced by
 * spies, which have to be restored at the end of a test, or the next one would still get them.
 */
import { act, renderHook } from '@testing-library/react';
import { RestApi } from '@/core/api/RestApi';
import { LAUNCH_DARKLY_FLAG_KEYS } from '@/core/observability/flagKeys';
import { store } from '@/core/store/store';
import { getConversationDetails } from '@/features/inbox/state/actions';
import { addNewConversation } from '@/features/inbox/state/inbox';
import type { InboxConversation } from '@/features/inbox/state/types';
import { getPendingWorkflowRuns } from '@/features/workflows/state/actions';
import '@/features/workflows/state/workflows';
import { getTranslator } from '@/i18n/getTranslator';
import * as deviceInfo from '@/platform/deviceInfo';
import * as inAppBrowser from '@/platform/inAppBrowser';
import * as links from '@/platform/links';
import { changeSettings } from '@/platform/settings';
import { withStore } from '../../../../../test/withStore';
import { useBanner } from './useBanner';

const WEB_APP = 'https://app.test';
/**
 * The function is expected on the global object, whose type does not know it, hence the detour
 * through `unknown`.
 */
const switchFlag = (globalThis as unknown as { corvalineFlags: (flag: string, isOn: boolean) => void }).corvalineFlags;

/**
 * Counts from the moment of the call: the table below is built when the module loads, so
 * `inMinutes(1)` is still ahead only if its row runs within a minute.
 */
const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();
/**
 * This contact has a pending run. The rows that expect `noConnection` with it therefore also show
 * that a lost channel goes before a running workflow.
 */
const contact = { id: 'busy' };
const isOver = { openUntil: inMinutes(-1) };
/**
 * Has no `name`, so the row about a kind without a name has to add one.
 */
const channel = { id: 'channel', inboxId: 'inbox', channelConfigurationType: 'NYLAS_MAIL' };

beforeAll(() => {
  changeSettings({ WEB_APP_URL: WEB_APP });
  const runs = [{ id: 'run', workflowId: 'w', timestamp: inMinutes(0) }];
  // Both actions carry the same request id and argument, as when the thunk itself loads the runs.
  store.dispatch(getPendingWorkflowRuns.pending('r', { contactId: contact.id }));
  store.dispatch(getPendingWorkflowRuns.fulfilled(runs as never, 'r', { contactId: contact.id }));
});

test('details that could not be loaded can be loaded again', async () => {
  const id = 'unknown';
  const failure = new Error('Network Error');
  // Plays a failed load by hand. The conversation was never added, so it has no `type`, which
  // together with the error makes the hook offer a retry.
  act(() => void store.dispatch(getConversationDetails.pending('r', id)));
  act(() => void store.dispatch(getConversationDetails.rejected(failure, 'r', id)));
  const { result } = renderHook(() => useBanner(id), withStore);
  // This promise never settles, so the second load stays under way and the banner has to vanish as
  // soon as it starts, not when it succeeds.
  const load = jest.spyOn(RestApi, 'getMessageAdditionalData').mockReturnValue(new Promise(() => {}));
  await act(async () => result.current?.onPress?.());
  expect(load).toHaveBeenCalledWith(id, expect.anything());
  expect(result.current).toBeNull();
  load.mockRestore();
});

test('a load that was cancelled because a sheet covers the conversation is no failure', async () => {
  const load = jest.spyOn(RestApi, 'getMessageAdditionalData').mockReturnValue(new Promise(() => {}));
  const { result } = renderHook(() => useBanner('covered'), withStore);
  await act(async () => {
    // The thunk is aborted while its request is still open. Awaiting it does not throw, because
    // the promise of a dispatched thunk resolves even after an abort.
    const running = store.dispatch(getConversationDetails('covered'));
    running.abort();
    await running;
  });
  expect(result.current).toBeNull();
  load.mockRestore();
});

/**
 * In order: the name of the row, the fields of the conversation, the key of the expected text
 * (`undefined` for no banner) and the path that a press opens, where an empty one means that
 * nothing opens.
 */
type Case = [string, Omit<InboxConversation, 'id'>, string | undefined, opened: string];
const texts = () => getTranslator().conversation.banners;

// The name of a row serves as the id of its conversation too, so two rows must not have the same
// name.
test.each<Case>([
  ['an automation at work', { type: 'WHATS_APP', openUntil: inMinutes(1), contact }, 'workflowRunning', ''],
  ['none if there is nothing to tell', { type: 'SMS' }, undefined, ''],
  [
    'WhatsApp, whose composer explains itself that it is too late',
    { type: 'WHATS_APP', ...isOver, contact },
    undefined,
    '',
  ],
  ['a lost channel', { type: 'INSTAGRAM', ...isOver, contact }, 'noConnection', ''],
  [
    'a lost channel of a kind without a name',
    { type: 'OTHER', ...isOver, contact, messageChannelConfiguration: { ...channel, name: 'Kiosk' } },
    'noConnection',
    '',
  ],
  ['a live chat that is over', { type: 'LIVE_CHAT', ...isOver, contact }, 'noConnection', ''],
  [
    'a mail that goes on elsewhere',
    { type: 'MAIL', isNylasV2: true, contactHandleId: 'handle', messageChannelConfiguration: channel },
    'nylasV2',
    '/inbox/initiate?initialHandleId=handle&initialChannelId=channel',
  ],
  ['the same without its handle', { type: 'MAIL', isNylasV2: true }, 'nylasV2', ''],
  [
    'a mail channel to connect anew',
    { type: 'MAIL', messageChannelConfiguration: channel },
    'enforceNylasMigration',
    '/settings/messaging/inbox?type=EDIT_CHANNEL&channelId=channel',
  ],
])('the banner of a conversation: %s', async (id, conversation, key, opened) => {
  // Set for each row, so that the flag does not stay on for the rows that follow.
  switchFlag(LAUNCH_DARKLY_FLAG_KEYS.EnforceNylasMigration, key === 'enforceNylasMigration');
  store.dispatch(addNewConversation({ id, ...conversation }));
  const { result } = renderHook(() => useBanner(id), withStore);
  // Only the types whose name is not "Instagram" are listed: `OTHER` gives "Kiosk", the name of
  // its configuration, while `INSTAGRAM` falls through to the default. Titles that take no name
  // ignore the argument.
  const channelNames: Record<string, string> = { LIVE_CHAT: 'Live Chat', OTHER: 'Kiosk' };
  const channelName = channelNames[conversation.type ?? ''] ?? 'Instagram';
  const title = key && texts()[key as 'noConnection'].title(channelName);
  // Without a banner both sides are `undefined`: `result.current` is null and `key` is not given.
  expect(result.current?.title).toBe(title);

  // Only the banners of mails open a web page, so the other rows end here.
  if (conversation.type !== 'MAIL') return;
  const open = jest.spyOn(links, 'openUrlOutside').mockResolvedValue(undefined);
  await act(async () => result.current?.onPress?.());
  // `flat` turns the list of calls into a list of arguments: one call gives `[address]` and no
  // call gives `[]`, so an additional call would fail too.
  expect(open.mock.calls.flat()).toEqual(opened ? [WEB_APP + opened] : []);
  open.mockRestore();
});

test('on Android the web application opens in a browser, because its address by itself would lead back here', async () => {
  // The platform is read when the banner is pressed, so it has to stay replaced until then.
  const system = jest.replaceProperty(deviceInfo, 'platformName', 'android');
  const open = jest.spyOn(inAppBrowser, 'openBrowser').mockResolvedValue(undefined);
  store.dispatch(
    addNewConversation({
      id: 'moved',
      type: 'MAIL',
      isNylasV2: true,
      contactHandleId: 'handle',
      messageChannelConfiguration: channel,
    }),
  );
  const { result } = renderHook(() => useBanner('moved'), withStore);
  await act(async () => result.current?.onPress?.());
  expect(open).toHaveBeenCalledWith(`${WEB_APP}/inbox/initiate?initialHandleId=handle&initialChannelId=channel`);
  system.restore();
  open.mockRestore();
});
