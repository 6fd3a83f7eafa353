/*
 * Checks live events from end to end: real clients join channels, the sandbox control causes
 * changes, and the tests wait for what arrives. The first test covers who receives a message
 * event, the second presence and typing across a reconnect, the third a client that violates the
 * WebSocket protocol. Since events arrive asynchronously, listeners are bound before the action
 * that triggers them.
 */
import { connect as connectSocket } from 'node:net';
import type { PresenceChannel } from 'pusher-js';
import { connectClient, join } from '../testing/liveClient';
import { beginWithSandbox, getMember, getWorkspace, sandbox } from '../testing/sandbox';
import { until } from '../testing/until';

beginWithSandbox();

const JANA = 'jana.petersen@tannhof.example';
const LENA = 'lena.vogt@tannhof.example';

test('only members who may see the conversation get the event about a customer’s message', async () => {
  const [jana, lena] = [await connectClient(JANA), await connectClient(LENA)];
  await join(jana.client, `private-user-${getMember(JANA).globalId}`);
  await join(lena.client, `private-user-${getMember(LENA).globalId}`);
  await expect(join(lena.client, `private-user-${getMember(JANA).globalId}`)).rejects.toMatchObject({
    status: 403,
  });

  const sharedInbox = getMember(LENA).inboxIds.find((id) => getMember(JANA).inboxIds.includes(id));
  // Picks two conversations of the shared inbox: `false` finds one that is not assigned to Lena,
  // `true` one that is.
  const [others, own] = [false, true].map((isLenas) =>
    [...getWorkspace().conversations.values()].find(
      (one) => one.inboxId === sharedInbox && one.assignedUserIds.includes(getMember(LENA).id) === isLenas,
    ),
  );
  sandbox.control.customerWrites({ conversationId: others?.id ?? '', text: 'for Jana' });
  sandbox.control.customerWrites({ conversationId: own?.id ?? '', text: 'for both' });
  const getTexts = (heard: typeof jana.heard) =>
    heard
      .flatMap(({ event, data }) =>
        event === 'v3:messages.new'
          ? [(data as { timelineObject: { payload?: string; text?: string } }).timelineObject]
          : [],
      )
      .map((entry) => entry.payload ?? entry.text);
  // Waiting for the second message makes the check below meaningful: events keep their order, so
  // if Lena were sent "for Jana", it would have arrived before "for both".
  await until(() => getTexts(jana.heard).includes('for both') && getTexts(lena.heard).includes('for both'));
  expect(getTexts(jana.heard)).toContain('for Jana');
  expect(getTexts(lena.heard)).not.toContain('for Jana');
});

test('members see which colleagues are online or typing, also after a lost connection', async () => {
  const [one, other] = [await connectClient(JANA), await connectClient(LENA)];
  const lobby = `presence-lobby-${getWorkspace().globalId}`;
  const [janas, lenas] = [await join(one.client, lobby), await join(other.client, lobby)];
  expect(Object.keys((lenas as PresenceChannel).members.members).sort()).toEqual(
    [getMember(JANA).id, getMember(LENA).id].sort(),
  );
  lenas.trigger('client-TYPING', { conversationId: 'c', type: 'CHAT' });
  await until(() => one.heard.some(({ event }) => event === 'client-TYPING'));
  // The sender does not get its own client event back. This is checked after Jana has heard it,
  // when the event has demonstrably been passed on.
  expect(other.heard.some(({ event }) => event === 'client-TYPING')).toBe(false);

  // Bound before the connections drop, so these promises resolve with the new subscriptions, not
  // with the ones that `join` has already awaited.
  const back = [janas, lenas].map((channel) => new Promise((ok) => channel.bind('pusher:subscription_succeeded', ok)));
  sandbox.control.dropConnections();
  await Promise.all(back);
  const left = new Promise((resolve) => janas.bind('pusher:member_removed', resolve));
  other.client.disconnect();
  expect(await left).toMatchObject({ id: getMember(LENA).id });
});

test.each(['/app/key', '/elsewhere'])(
  'a client that breaks the protocol on %s only loses its own connection',
  async (path) => {
    const { hostname, port } = new URL(sandbox.origin);
    // A plain TCP socket is used because a WebSocket client library would mask its frames
    // correctly and could not break the protocol.
    const socket = connectSocket(Number(port), hostname);
    const handshake = { Host: hostname, Connection: 'Upgrade', Upgrade: 'websocket', 'Sec-WebSocket-Version': 13 };
    const headers = Object.entries({ ...handshake, 'Sec-WebSocket-Key': 'dGhlIHNhbXBsZSBub25jZQ==' });
    socket.write(`GET ${path} HTTP/1.1\r\n${headers.map((header) => `${header.join(': ')}\r\n`).join('')}\r\n`);
    // Registered before the bad frame goes out, which happens on the first data from the server.
    // Otherwise the close could be missed and the test would hang.
    const closing = new Promise((resolve) => socket.on('close', resolve));
    // A text frame without the mask that clients have to use.
    socket.once('data', () => socket.write(Buffer.from([0x81, 1, 65])));
    await closing;
    // A new client can still connect and join, so the server has survived the broken connection.
    const { client } = await connectClient(JANA);
    await join(client, `private-user-${getMember(JANA).globalId}`);
  },
);
