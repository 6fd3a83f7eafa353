/*
 * Serves live events over websockets in the Pusher protocol. A new socket becomes a connection
 * with an id, and its messages go to hear, which answers pings, joins or leaves channels, or
 * forwards client events. Everything for a channel goes out through publish, and every message
 * ends in say, the one place that writes to a socket. The maps of connections and channels are
 * shared by all of this: a connection stays until its socket closes, and a channel exists only
 * while somebody is in it. On top of this, silence and disturb imitate a bad network.
 */
import { createHmac, randomBytes } from 'node:crypto';
import type { IncomingMessage, Server } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import { FILE_ORIGIN } from '../data/fileOrigin';
import { Refusal } from '../server/Refusal';
import { BadLine, type Mishaps } from './BadLine';

/**
 * Sent to clients as it is, so the field names belong to the protocol.
 */
type PresenceMember = { user_id: string; user_info: object };
/**
 * The key comes from the path of the request. The origin is the host the client used, and say puts
 * it in place of FILE_ORIGIN. The line is made by getLine when the first live event is published
 * to the connection.
 */
type Connection = { id: string; key: string; socket: WebSocket; origin: string; line?: BadLine };
type Frame = { event?: string; channel?: string; data?: Record<string, string> };

/** The websocket server for live events: channels, their members, and messages between clients. */
export class Realtime {
  private readonly sockets = new WebSocketServer({ noServer: true });
  /**
   * New for each instance, so a signature is valid only with the instance that made it.
   */
  private readonly secret = randomBytes(32);
  private readonly connections = new Map<string, Connection>();
  /** The connections of each channel, by channel name and connection id. For presence channels with the member. */
  private readonly channels = new Map<string, Map<string, PresenceMember | null>>();
  /**
   * Only counts up, so no connection id is used twice by an instance.
   */
  private count = 0;
  private silent = false;
  private mishaps: Mishaps | undefined;

  constructor(private readonly activityTimeoutSeconds = 120) {
    this.sockets.on('connection', (socket, request) => this.connect(socket, request));
  }

  /**
   * With noServer, the ws library leaves it to the caller to emit the connection event, and the
   * listener in the constructor depends on it.
   */
  attach(server: Server): void {
    server.on('upgrade', (request: IncomingMessage, socket: Duplex, head: Buffer) =>
      this.sockets.handleUpgrade(request, socket, head, (ws) => this.sockets.emit('connection', ws, request)),
    );
  }

  /** Signs a client's permission to join a private channel. */
  authorize(connectionId: string, channel: string, member?: PresenceMember) {
    const connection = this.connections.get(connectionId);
    if (!connection) throw new Refusal(400, `socket_id: there is no connection "${connectionId}"`);
    // The client has to send this text back unchanged, because join computes the signature over
    // the exact characters.
    const data = member && JSON.stringify(member);
    return { auth: this.sign(connection, channel, data), ...(data && { channel_data: data }) };
  }

  /**
   * The connection named by except is left out, such as the sender of a client event. What remains
   * of more goes into the frame beside event and data. A channel that nobody has joined is passed
   * over without an error.
   */
  publish(channel: string, event: string, data: object, more: { except?: string; user_id?: string } = {}): void {
    const { except, ...rest } = more;
    for (const id of this.channels.get(channel)?.keys() ?? []) {
      const connection = this.connections.get(id);
      if (!connection || id === except) continue;
      const deliver = () => this.say(connection, event, data, channel, rest);
      // Covers pusher: and pusher_internal: events. They go around the bad line, so a disturbance
      // cannot lose or double the news that a member came or left.
      if (event.startsWith('pusher')) deliver();
      else this.getLine(connection).pass(deliver);
    }
  }

  /** Closes all connections. */
  drop(): void {
    // After this code, clients connect again at once.
    for (const { socket } of this.connections.values()) socket.close(4200);
  }

  /** Keeps all connections open but sends nothing, not even answers to pings. */
  silence(on: boolean): void {
    this.silent = on;
  }

  /**
   * Disturbs the live events of all connections, each one differently. Without
   * an argument, all events arrive normally again.
   */
  disturb(mishaps?: Mishaps): void {
    this.mishaps = mishaps;
    // Events still held back are delivered first, as they would be lost with the old line. The
    // next live event then gets a new line with the new settings.
    for (const connection of this.connections.values()) {
      connection.line?.release();
      connection.line = undefined;
    }
  }

  stop(): void {
    // Ends the sockets without a closing handshake, so no client can delay the stop.
    for (const { socket } of this.connections.values()) socket.terminate();
    this.sockets.close();
  }

  /**
   * The part of the id after the dot shifts the seed: with seed 10, connection 4711.3 gets 13. So
   * connections differ from each other, but the third one is disturbed alike in each run with the
   * same seed.
   */
  private getLine(connection: Connection): BadLine {
    const { seed = 0, ...mishaps } = this.mishaps ?? {};
    connection.line ??= new BadLine({ ...mishaps, seed: seed + Number(connection.id.split('.')[1]) });
    return connection.line;
  }

  /**
   * Signs 4711.3:private-a for a private channel, and for a presence channel the member's JSON
   * after a further colon. As the id is part of the text, another connection cannot use the
   * signature.
   */
  private sign({ id, key }: Connection, channel: string, data?: string): string {
    const text = [id, channel, data].filter(Boolean).join(':');
    return `${key}:${createHmac('sha256', this.secret).update(text).digest('hex')}`;
  }

  private say(connection: Connection, event: string, data: object, channel?: string, more?: object): void {
    // Messages are dropped here, not kept, so clients do not get them after the silence.
    if (this.silent) return;
    // The protocol sends its data as a JSON text inside of the JSON message.
    const inner = JSON.stringify(data).replaceAll(FILE_ORIGIN, connection.origin);
    // An undefined channel is left out by JSON.stringify, as in the answer to a ping.
    connection.socket.send(JSON.stringify({ event, channel, data: inner, ...more }));
  }

  private connect(socket: WebSocket, request: IncomingMessage): void {
    // After an invalid frame the connection is closed anyway. But without a listener the whole process would end.
    socket.on('error', () => {});
    // The path /app/abc?protocol=7 gives the key abc.
    const key = /^\/app\/([^/?]+)/.exec(request.url ?? '')?.[1];
    if (!key) {
      socket.close(4001, 'The path names no application key');
      return;
    }
    // The protocol expects two numbers with a dot between them. getLine relies on this form as
    // well.
    const id = `${process.pid}.${++this.count}`;
    const connection: Connection = { id, key, socket, origin: `http://${request.headers.host}` };
    this.connections.set(connection.id, connection);
    socket.on('message', (raw) => this.hear(connection, String(raw)));
    socket.on('close', () => {
      this.connections.delete(connection.id);
      // Trying all channels is enough, since leave does nothing where the connection is not a
      // member. A Map also allows deleting entries while its keys are read.
      for (const channel of this.channels.keys()) this.leave(connection, channel);
    });
    const greeting = { socket_id: connection.id, activity_timeout: this.activityTimeoutSeconds };
    this.say(connection, 'pusher:connection_established', greeting);
  }

  /**
   * Whatever a branch throws, such as for broken JSON, is answered with an error, and the
   * connection stays open. Events of other names are ignored.
   */
  private hear(connection: Connection, raw: string): void {
    try {
      const { event = '', channel = '', data = {} }: Frame = JSON.parse(raw);
      if (event === 'pusher:ping') this.say(connection, 'pusher:pong', {});
      else if (event === 'pusher:subscribe') this.join(connection, data);
      else if (event === 'pusher:unsubscribe') this.leave(connection, data.channel ?? '');
      else if (event.startsWith('client-')) this.pass(connection, channel, event, data);
    } catch (error) {
      this.say(connection, 'pusher:error', { code: null, message: `Not understood: ${error}` });
    }
  }

  private pass(connection: Connection, channel: string, event: string, data: object): void {
    const joined = this.channels.get(channel);
    if (!joined?.has(connection.id)) return;
    // The user id comes from the member stored at joining, not from the message, so a client
    // cannot speak for somebody else. In channels without members it is undefined and left out.
    this.publish(channel, event, data, { except: connection.id, user_id: joined.get(connection.id)?.user_id });
  }

  private join(connection: Connection, { channel = '', auth, channel_data }: Record<string, string>): void {
    const isPresence = channel.startsWith('presence-');
    // Other channels are public and need no signature.
    if ((isPresence || channel.startsWith('private-')) && auth !== this.sign(connection, channel, channel_data)) {
      this.say(connection, 'pusher:error', { code: null, message: `Invalid signature for ${channel}` });
      return;
    }
    const member: PresenceMember | null = isPresence && channel_data ? JSON.parse(channel_data) : null;
    // Must be found out before the connection is added, because afterwards the user is present in
    // any case. A second tab of the same user is not new.
    const isNew = member && !this.present(channel).has(member.user_id);
    const joined = this.channels.get(channel) ?? new Map<string, PresenceMember | null>();
    this.channels.set(channel, joined.set(connection.id, member));
    const present = this.present(channel);
    const presence = { count: present.size, ids: [...present.keys()], hash: Object.fromEntries(present) };
    // The joining client learns of all present members here, itself included, so the news below
    // goes only to the others.
    this.say(connection, 'pusher_internal:subscription_succeeded', member ? { presence } : {}, channel);
    if (isNew) this.publish(channel, 'pusher_internal:member_added', member, { except: connection.id });
  }

  /** A member has left only when their last connection has ended. */
  private leave(connection: Connection, channel: string): void {
    const joined = this.channels.get(channel);
    const member = joined?.get(connection.id);
    // Ends here if the connection was not in the channel, so leaving twice announces nothing. The
    // delete has to come before present is asked, or the leaving connection would still count.
    if (!joined?.delete(connection.id)) return;
    if (joined.size === 0) this.channels.delete(channel);
    if (member && !this.present(channel).has(member.user_id))
      this.publish(channel, 'pusher_internal:member_removed', { user_id: member.user_id });
  }

  /**
   * Keyed by user id, so two connections of one user count once, and the user_info of the later
   * one is kept. Channels without members give an empty map.
   */
  private present(channel: string): Map<string, object> {
    const members = [...(this.channels.get(channel)?.values() ?? [])].filter((member) => member !== null);
    return new Map(members.map((member) => [member.user_id, member.user_info]));
  }
}
