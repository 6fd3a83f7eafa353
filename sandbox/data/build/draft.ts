import type { Company } from '../material/companies';
import type { WorkspaceData, World } from '../world';
import type { Random } from './random';

/** What the builders hand on to each other while a workspace comes into being. */
export type Draft = {
  world: World;
  workspace: WorkspaceData;
  company: Company;
  random: Random;
  now: number;
  inboxIds: Map<string, string>;
  channelIds: Map<string, string>;
  labelIds: Map<string, string>;
  /** The language in which a contact writes. */
  languages: Map<string, 'de' | 'en'>;
};

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

export const toTime = (milliseconds: number) => new Date(milliseconds).toISOString();
