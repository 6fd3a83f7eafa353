import type { Company } from '../material/companies';
import type { WorkspaceData, World } from '../world';
import type { Random } from './random';

/** The data that the `build…` functions share while they create a workspace. */
export type Scaffold = {
  world: World;
  workspace: WorkspaceData;
  company: Company;
  random: Random;
  now: number;
  /** By the inbox's key in `company`. */
  inboxIds: Map<string, string>;
  /** By the channel's key in `company`. */
  channelIds: Map<string, string>;
  /** By the label's name. */
  labelIds: Map<string, string>;
};

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

export const toTime = (milliseconds: number) => new Date(milliseconds).toISOString();
