import { type RunningSandbox, startSandbox } from '../startSandbox';
import { connectClient, disconnectClients, join, until } from './testConnection';

let sandbox: RunningSandbox;
beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(() => {
  disconnectClients();
  return sandbox.stop();
});

function found<Thing>(thing: Thing | undefined): Thing {
  if (!thing) throw new Error('The demo data has changed');
  return thing;
}
const getWorkspace = () => found([...sandbox.control.world.workspaces.values()][0]);
const getMember = (email: string) => found([...getWorkspace().members.values()].find((one) => one.email === email));

const connect = (email: string) => connectClient(sandbox, email);

const JANA = 'jana.petersen@tannhof.example';
const LENA = 'lena.vogt@tannhof.example';

test('only members who may see the conversation get the event about a customer’s message', async () => {
  const [jana, lena] = [await connect(JANA), await connect(LENA)];
  await join(jana.client, `private-user-${getMember(JANA).globalId}`);
  await join(lena.client, `private-user-${getMember(LENA).globalId}`);
  await expect(join(lena.client, `private-user-${getMember(JANA).globalId}`)).rejects.toMatchObject({ status: 403 });

  const sharedInbox = getMember(LENA).inboxIds.find((id) => getMember(JANA).inboxIds.includes(id));
  const [others, own] = [false, true].map((isLenas) =>
    [...getWorkspace().conversations.values()].find(
      (one) => one.inboxId === sharedInbox && one.assignedUserIds.includes(getMember(LENA).id) === isLenas,
    ),
  );
  sandbox.control.customerWrites({ conversationId: found(others).id, text: 'for Jana' });
  sandbox.control.customerWrites({ conversationId: found(own).id, text: 'for both' });
  const getTexts = (heard: typeof jana.heard) =>
    heard
      .flatMap(({ event, data }) =>
        event === 'v3:messages.new'
          ? [(data as { timelineObject: { payload?: string; text?: string } }).timelineObject]
          : [],
      )
      .map((entry) => entry.payload ?? entry.text);
  await until(() => getTexts(jana.heard).includes('for both') && getTexts(lena.heard).includes('for both'));
  expect(getTexts(jana.heard)).toContain('for Jana');
  expect(getTexts(lena.heard)).not.toContain('for Jana');
});

test('members see which colleagues are online or typing, also after a lost connection', async () => {
  const [one, other] = [await connect(JANA), await connect(LENA)];
  const lobby = `presence-lobby-${getWorkspace().globalId}`;
  const [janas, lenas] = [await join(one.client, lobby), await join(other.client, lobby)];
  expect(Object.keys((lenas as unknown as { members: { members: object } }).members.members).sort()).toEqual(
    [getMember(JANA).id, getMember(LENA).id].sort(),
  );
  lenas.trigger('client-TYPING', { conversationId: 'c', type: 'CHAT' });
  await until(() => one.heard.some(({ event }) => event === 'client-TYPING'));
  expect(other.heard.some(({ event }) => event === 'client-TYPING')).toBe(false);

  const back = [janas, lenas].map((channel) => new Promise((ok) => channel.bind('pusher:subscription_succeeded', ok)));
  sandbox.control.dropConnections();
  await Promise.all(back);
  const left = new Promise((resolve) => janas.bind('pusher:member_removed', resolve));
  other.client.disconnect();
  expect(await left).toMatchObject({ id: getMember(LENA).id });
});
