import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp, press, settle, signIn } from './openApp';
import { sandbox } from './outside';

const tap = async (name: string) => {
  const [button] = await screen.findAllByLabelText(name);
  await act(async () => fireEvent.press(button as never));
  await settle();
};
const getSentMessages = () =>
  sandbox.control.received('POST /v4/messages').map(({ body }) => {
    const { payload } = body as { payload: { payload: string | null; fileIds: string[] } };
    return { text: payload.payload, files: payload.fileIds.length };
  });

test('a text, a file and a voice message reach the customer', async () => {
  openApp();
  await signIn();
  await press('Dilara Arslan');
  await settle();

  fireEvent.changeText(await screen.findByPlaceholderText(/Hi Dilara/), 'Guten Tag');
  await tap('Send');

  await tap('Send attachment');
  await press('Upload file');
  await screen.findByLabelText('Remove');
  await tap('Send');

  await tap('Record a voice message');
  await screen.findByText('0:01');
  await tap('Keep the recording');
  await tap('Send');
  await settle();
  expect(getSentMessages()).toEqual([
    { text: 'Guten Tag', files: 0 },
    { text: null, files: 1 },
    { text: null, files: 1 },
  ]);
}, 60_000);
