/*
 * Renders the compose screen against a simulated platform and checks which values and pictures a
 * template starts with, keeps or loses. What is entered in one visit reaches a later one through
 * unsentTemplates, whose keys combine the conversation and the template; some tests fill it
 * directly to begin with a picture. The tests with made-up conversation ids each use different
 * ones, so values left by one cannot turn up in another.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { getCurrentRoute, goBack } from '@/core/navigation/navigationService';
import { actIn } from '@/core/session/Actor';
import QuickActions from '@/design/quickActions/QuickActions';
import '@/features/composer/state/composers';
import { featureFlags } from '@/platform/featureFlags';
import { openPhotoPicker } from '@/platform/photoPicker';
import type { PickedAsset } from '@/platform/pickers.types';
import { renderRoutes } from '../../../../test/renderRoutes';
import { getUnsentKey, unsentTemplates } from '../state/unsentTemplates';
import ComposeTemplate from './ComposeTemplateScreen';

// Lets choosePicture decide when the picker answers, and with what.
jest.mock('@/platform/photoPicker');

beginWithPlatform();

test('the alert about an unsent template can replace an open one, whose values are kept', async () => {
  const { workspace } = platform;
  const find = (title: string) => [...workspace.templates.values()].find((one) => one.title === title);
  const [appointment, delivery] = [find('Liefertermin vorschlagen'), find('Lieferung angekündigt')];
  const { open } = renderRoutes({ ComposeTemplate });
  // Three visits in a row without going back: the second replaces the first template while its
  // value is unsaved, and the third must find "Montag" again.
  await open('ComposeTemplate', { conversationId: 'a', template: appointment });
  fireEvent.change(await screen.findByRole('textbox', { name: 'Termin' }), { target: { value: 'Montag' } });
  await open('ComposeTemplate', { conversationId: 'a', template: delivery });
  fireEvent.change(await screen.findByRole('textbox', { name: 'Datum' }), { target: { value: 'Dienstag' } });
  await open('ComposeTemplate', { conversationId: 'a', template: appointment });
  expect(await screen.findByRole('textbox', { name: 'Termin' })).toHaveProperty('value', 'Montag');
  // The same template in another conversation has another key, so it starts empty.
  await open('ComposeTemplate', { conversationId: 'b', template: appointment });
  expect(await screen.findByRole('textbox', { name: 'Termin' })).toHaveProperty('value', '');
});

test('the picture of a template can be replaced by one button, which contains no other', async () => {
  const { workspace } = platform;
  const template = [...workspace.templates.values()].find(({ header }) => header?.type === 'IMAGE');
  const media = { id: 'a', uri: 'data:,', name: 'sofa.png', type: 'image/png' };
  // The picture has to be stored before the screen opens, because the form takes its first values
  // from there.
  unsentTemplates.set(getUnsentKey('c', template?.id ?? ''), { variables: {}, suffixes: {}, media });
  await renderRoutes({ ComposeTemplate }).open('ComposeTemplate', { conversationId: 'c', template });
  await screen.findByRole('button', { name: 'Upload an image' });
  await screen.findByLabelText('sofa.png');
  // HTML allows no button inside another, so a single nested match is a failure.
  expect(document.querySelector('button button')).toBeNull();
});

test('the picture of a draft is uploaded to the workspace of its conversation, though another one was opened meanwhile', async () => {
  const { workspace, workspaceIds, control } = platform;
  // Unlike the made-up ids elsewhere, this conversation exists on the platform, so the upload can
  // be tied to its workspace.
  const [conversationId] = workspace.conversations.keys();
  const template = [...workspace.templates.values()].find(({ header }) => header?.type === 'IMAGE');
  const media = { id: 'b', uri: 'data:,', name: 'sofa.png', type: 'image/png' };
  unsentTemplates.set(getUnsentKey(conversationId ?? '', template?.id ?? ''), { variables: {}, suffixes: {}, media });
  // This answers true for every flag, not just one, until it is restored at the end.
  const flag = jest.spyOn(featureFlags, 'isOn').mockReturnValue(true);
  await renderRoutes({ ComposeTemplate }).open('ComposeTemplate', { conversationId, template });
  // The switch comes before the upload is checked. If the workspace were taken from the current
  // session at the time of the request, the second id would be received instead of the first.
  actIn(workspaceIds[1]);
  await waitFor(() => expect(control.received('POST /v1/files')).toMatchObject([{ workspaceId: workspaceIds[0] }]));
  // Puts the session back to the first workspace for the tests that follow.
  actIn(workspaceIds[0]);
  flag.mockRestore();
});

describe('while the chosen picture is still being prepared', () => {
  // Opens a template that has an example picture and goes as far as the pending picker. The
  // promise stays open until the test calls finish, so everything before that call happens while
  // the picture is being prepared.
  async function choosePicture(conversationId: string) {
    const template = [...platform.workspace.templates.values()].find(({ header }) => header?.exampleFile);
    const picker = Promise.withResolvers<PickedAsset[]>();
    jest.mocked(openPhotoPicker).mockReturnValue(picker.promise);
    await renderRoutes({ ComposeTemplate, QuickActions }).open('ComposeTemplate', { conversationId, template });
    fireEvent.click(await screen.findByRole('button', { name: 'Upload an image' }));
    fireEvent.click(await screen.findByText('Select from library'));
    // The send button shows as a progress bar while a picture is being picked, which proves that
    // the pending state was reached.
    await screen.findByRole('progressbar', { name: 'Send' });
    // Resolving inside act lets the state updates that follow the picker settle before the test
    // goes on.
    const finish = () => act(async () => picker.resolve([{ filename: 'sofa.png', path: 'data:,', mime: 'image/png' }]));
    return { finish, unsentKey: getUnsentKey(conversationId, template?.id ?? '') };
  }

  test('the template is not sent, since it would have its example picture', async () => {
    const { finish } = await choosePicture('f');
    // The loading indicator has the same name but another role, so a search for the button finds
    // nothing.
    expect(screen.queryByRole('button', { name: 'Send' })).toBeNull();
    await finish();
    await screen.findByLabelText('sofa.png');
    screen.getByRole('button', { name: 'Send' });
  });

  test('the screen can be closed, and the picture is not kept for whoever has signed in since', async () => {
    const { finish, unsentKey } = await choosePicture('g');
    // goBack closes whichever route is on top, so the test waits until the compose screen is the
    // current one again.
    await waitFor(() => expect(getCurrentRoute()?.name).toBe('ComposeTemplate'));
    await act(async () => goBack());
    await finish();
    // The picker has answered after the screen was closed, and that late answer must not create an
    // entry.
    expect(unsentTemplates.get(unsentKey)).toBeUndefined();
  });
});

test('a draft whose picture is not found has none, instead of the example of the template', async () => {
  const { workspace } = platform;
  const template = [...workspace.templates.values()].find(({ header }) => header?.exampleFile);
  // No uploaded file has the id "lost", so looking it up yields no picture.
  const draftTemplate = { variableValues: [], headerFileId: 'lost' };
  await renderRoutes({ ComposeTemplate }).open('ComposeTemplate', { conversationId: 'd', template, draftTemplate });
  await screen.findByText('Upload an image');
});

test('a draft of the platform replaces the values that were left on this device', async () => {
  const template = [...platform.workspace.templates.values()].find(({ title }) => title === 'Lieferung angekündigt');
  const { open } = renderRoutes({ ComposeTemplate });
  // Looks the field up anew on each call, since the screen is closed and opened between the
  // entries.
  const type = async (name: string, value: string) =>
    fireEvent.change(await screen.findByRole('textbox', { name }), { target: { value } });
  await open('ComposeTemplate', { conversationId: 'e', template });
  await type('Datum', 'Montag');
  await act(async () => goBack());
  // The values are in the order of the template's variables, so "Dienstag" belongs to "Datum", the
  // field in which "Montag" was left.
  const draftTemplate = { variableValues: ['Anna', 'Dienstag'] };
  await open('ComposeTemplate', { conversationId: 'e', template, draftTemplate });
  // Changing a second field updates the form once more, and the draft's "Dienstag" must survive
  // that too.
  await type('Zeitfenster', '9 und 12 Uhr');
  expect(screen.getByRole('textbox', { name: 'Datum' })).toHaveProperty('value', 'Dienstag');
});
