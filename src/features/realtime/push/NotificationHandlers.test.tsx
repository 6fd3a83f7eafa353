import { render } from '@testing-library/react';
import { act } from 'react';
import { sleep } from '@/core/helpers/sleep';
import { getCurrentRoute } from '@/core/navigation/navigationService';
import { renderScreens } from '../../../../test/renderScreens';
import { NotificationHandlers } from './NotificationHandlers';

const press = (additionalData: object) =>
  act(async () =>
    (globalThis as unknown as { corvalinePush: { open: (one: object) => void } }).corvalinePush.open({
      additionalData,
    }),
  );

test.each([
  ['opens', 'acme', 'Chat'],
  ['is forgotten if the workspace has changed', 'other', 'Main'],
])('a conversation that waits for the first screen %s', async (_, latest, route) => {
  const draw = (workspaceId: string) => (
    <NotificationHandlers workspaceId={workspaceId} switchWorkspace={() => {}} onOpen={() => {}} />
  );
  const { rerender, unmount } = render(draw('acme'));
  await press({ notificationType: 'NEW_MESSAGE', conversationId: 'a', workspaceId: 'acme' });
  rerender(draw(latest));
  const screens = renderScreens();
  // The handler looks every 400 ms whether there is a screen.
  await sleep(500);
  expect(getCurrentRoute()?.name).toBe(route);
  screens.unmount();
  unmount();
});
