import type { IncomingHttpHeaders } from 'node:http';
import type { LiveEvent } from '../data/liveEvent';
import type { Account, SandboxMember, WorkspaceData, World } from '../data/world';
import type { Fields, Query } from './reader';
import type { SearchKeys } from './SearchKeys';

/** A request that needs no token. */
export type OpenCall = {
  params: Record<string, string>;
  query: Query;
  /** As it came. `fields` reads a record, `records(body)` a bare list. */
  body: unknown;
  fields: Fields;
  headers: IncomingHttpHeaders;
};

/** A request of somebody signed in that names no workspace. */
export type AccountCall = OpenCall & { account: Account };

export type Call = AccountCall & { workspace: WorkspaceData; member: SandboxMember };

/**
 * `undefined` is sent as {}, `null` as status 200 with nothing in it; everything else as JSON.
 * Handlers throw `Refusal` for an error.
 */
export type Answer = object | null | undefined;
export type Handler<Asked = Call> = (call: Asked) => Answer | Promise<Answer>;

export type Method = 'get' | 'post' | 'put' | 'patch' | 'delete';
export type Routes<Asked> = Record<Method, (path: string, handler: Handler<Asked>) => void>;

export type Live = {
  /** Sends to whoever may hear it now, so call it after the change. Events go out in their order. */
  send(workspace: WorkspaceData, events: LiveEvent | readonly LiveEvent[]): void;
};

/** The texts of a push notification: notificationType, conversationId, chatId, threadId, chatType. */
export type PushData = { notificationType: string } & Record<string, string>;

/** What every endpoint and every act of a control has in hand. */
export type Sandbox = {
  /** The data as it is now; a reset replaces it, so never keep it between two requests. */
  readonly world: World;
  readonly live: Live;
  readonly searchKeys: SearchKeys;
  /** Runs later, unless the sandbox stops or is reset before. Tests may shorten the time (`pace`). */
  after(milliseconds: number, task: () => void): void;
  /** Keeps the notification where controls can read it: no phone is reached from here. */
  push(workspace: WorkspaceData, member: SandboxMember, data: PushData): void;
};

/**
 * Paths as `/v2/conversations/:id/`; fixed segments win over `:id`, a closing slash makes no difference.
 * Token, workspace header and membership are checked before a handler runs.
 */
export type Api = Sandbox &
  Routes<Call> & {
    /** The few requests that come without a workspace header. */
    withoutWorkspace: Routes<AccountCall>;
    /** What checks its askers itself, or answers everybody. */
    withoutToken: Routes<OpenCall>;
  };

/** One area of endpoints, one file; `endpoints.ts` lists them. */
export type Endpoints = (api: Api) => void;
