import type { IncomingHttpHeaders } from 'node:http';
import type { LiveEvent } from '../data/liveEvent';
import type { Account, SandboxMember, WorkspaceData, World } from '../data/world';
import type { Fields, Query } from './reader';
import type { SearchKeys } from './SearchKeys';

/** A request for which no token is needed. */
export type OpenCall = {
  /** What the path has in place of `:id`. */
  params: { id: string };
  query: Query;
  /** The body as received. Use `fields` for an object, and `records(body)` for a list. */
  body: unknown;
  fields: Fields;
  headers: IncomingHttpHeaders;
};

/** A request of a signed-in user without a workspace. */
export type AccountCall = OpenCall & { account: Account };

export type Call = AccountCall & { workspace: WorkspaceData; member: SandboxMember };

/**
 * `undefined` is sent as `{}`, `null` as an empty answer with status 200, and everything else as JSON. For an error,
 * handlers throw a `Refusal`.
 */
export type Answer = object | null | undefined;
export type Handler<Asked = Call> = (call: Asked) => Answer | Promise<Answer>;

export type Method = 'get' | 'post' | 'put' | 'patch' | 'delete';
export type Routes<Asked> = Record<Method, (path: string, handler: Handler<Asked>) => void>;

export type Live = {
  /**
   * Sends events to the members who may receive them at this moment, so call it after the change. The order is kept.
   */
  send(workspace: WorkspaceData, events: LiveEvent | readonly LiveEvent[]): void;
};

/** The data of a push notification: notificationType, conversationId, chatId, threadId, chatType. */
export type PushData = { notificationType: string } & Record<string, string>;

/** What endpoints and control functions work with. */
export type Sandbox = {
  /** The current data. A reset replaces it, so do not store it between requests. */
  readonly world: World;
  readonly live: Live;
  readonly searchKeys: SearchKeys;
  /** Runs the task later, unless the sandbox is stopped or reset before. Tests can shorten the delay with `pace`. */
  after(milliseconds: number, task: () => void): void;
  /** Only stores the notification, so that tests can read it. */
  push(workspace: WorkspaceData, member: SandboxMember, data: PushData): void;
};

/**
 * Adds routes such as `/v2/conversations/:id/`. Fixed segments have priority over `:id`, and a slash at the end is
 * ignored. Token, workspace and membership are checked before the handler runs.
 */
export type Api = Sandbox &
  Routes<Call> & {
    /** For requests without a workspace header. */
    withoutWorkspace: Routes<AccountCall>;
    /** For requests that need no token, or check it themselves. */
    withoutToken: Routes<OpenCall>;
  };

/** Adds the endpoints of one area. `endpoints.ts` lists them all. */
export type Endpoints = (api: Api) => void;
