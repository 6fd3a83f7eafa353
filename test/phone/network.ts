import { DeviceEventEmitter } from 'react-native';
import { outside } from './outside';

/** The data that React Native passes to the phone's network functions, which this file replaces. */
type Part = { fieldName: string; string?: string; uri?: string; name?: string; type?: string };
type Body = { string?: string; base64?: string; formData?: Part[] };
type Query = { method: string; url: string; headers: HeadersInit; data?: Body; responseType: string };

/** Requests that have not been answered yet. */
export const running = new Map<number, AbortController>();
let lastId = 0;
let isOn = true;

function toBody({ string, base64, formData }: Body = {}) {
  if (base64 !== undefined) return Buffer.from(base64, 'base64');
  if (!formData) return string;
  const form = new outside.FormData();
  for (const { fieldName, string: text, uri, name, type } of formData) {
    if (text !== undefined) form.append(fieldName, text);
    else if (uri && !type) throw new Error(`The part "${fieldName}" has no content type: Android refuses it`);
    else if (uri) form.append(fieldName, new outside.Blob([`bytes of ${uri}`], { type }), name);
    else throw new Error(`The part "${fieldName}" has no "uri": a phone refuses it`);
  }
  return form;
}

async function send(id: number, { method, url, headers, data, responseType }: Query) {
  if (!isOn) return;
  const abort = new AbortController();
  running.set(id, abort);
  const tell = (event: string, ...values: unknown[]) =>
    running.has(id) && DeviceEventEmitter.emit(event, [id, ...values]);
  try {
    const all = new Headers(headers);
    // Phones write this header themselves, with the boundary between the form's parts.
    if (data?.formData) all.delete('content-type');
    const answer = await outside.fetch(url, { method, headers: all, body: toBody(data), signal: abort.signal });
    tell('didReceiveNetworkResponse', answer.status, Object.fromEntries(answer.headers), answer.url);
    const bytes = Buffer.from(await answer.arrayBuffer());
    tell('didReceiveNetworkData', bytes.toString(responseType === 'base64' ? 'base64' : 'utf8'));
    tell('didCompleteNetworkResponse', null, false);
  } catch (error) {
    tell('didCompleteNetworkResponse', String(error), false);
  }
  running.delete(id);
}

/** React Native tells its native modules when listeners come and go. Here events reach all listeners anyway. */
export const listening = { addListener() {}, removeListeners() {} };

function abortRequest(id: number) {
  running.get(id)?.abort();
  running.delete(id);
}

export const Networking =
  process.env.EXPO_OS === 'ios'
    ? {
        ...listening,
        abortRequest,
        sendRequest(query: Query, tellId: (id: number) => void) {
          lastId += 1;
          tellId(lastId);
          void send(lastId, query);
        },
      }
    : {
        ...listening,
        abortRequest,
        sendRequest: (
          method: string,
          url: string,
          id: number,
          headers: [string, string][],
          data: Body,
          responseType: string,
        ) => void send(id, { method, url, headers, data, responseType }),
      };

const sockets = new Map<number, WebSocket>();

/**
 * Ends all connections after the tests. The app would otherwise continue to send requests, and answers would reach an
 * environment that no longer exists.
 */
export function switchOff() {
  isOn = false;
  for (const id of running.keys()) abortRequest(id);
  for (const socket of sockets.values()) {
    socket.onopen = socket.onmessage = socket.onclose = socket.onerror = null;
    socket.close();
  }
}

export const WebSocketModule = {
  ...listening,
  connect(url: string, protocols: string[] | null, _options: object, id: number) {
    if (!isOn) return;
    const socket = new outside.WebSocket(url, protocols ?? []);
    sockets.set(id, socket);
    const tell = (event: string, more: object = {}) => DeviceEventEmitter.emit(event, { id, ...more });
    socket.onopen = () => tell('websocketOpen', { protocol: socket.protocol });
    socket.onmessage = ({ data }) => tell('websocketMessage', { type: 'text', data });
    socket.onclose = ({ code, reason }) => tell('websocketClosed', { code, reason });
    socket.onerror = () => tell('websocketFailed', { message: 'The connection failed' });
  },
  send: (text: string, id: number) => sockets.get(id)?.send(text),
  close: (code: number, reason: string, id: number) => sockets.get(id)?.close(code, reason),
};
