import { createWorld, type SandboxMember, type WorkspaceData, type World, type WorldOptions } from '../data/world';
import { createLive } from '../realtime/createLive';
import type { Realtime } from '../realtime/Realtime';
import type { Live, PushData, Sandbox } from './api';
import { SearchKeys } from './SearchKeys';

export type SentPush = { workspaceId: string; memberId: string; data: PushData };

/** The data of a running sandbox, and what goes on in it: timers, live events and notifications. */
export class SandboxState implements Sandbox {
  world: World;
  pushes: SentPush[] = [];
  readonly searchKeys = new SearchKeys();
  readonly live: Live;
  private readonly timers = new Set<NodeJS.Timeout>();

  constructor(
    realtime: Realtime,
    private readonly options: WorldOptions,
    /** All delays of `after` are multiplied by this. */
    private readonly pace: number,
  ) {
    this.world = createWorld(options);
    this.live = createLive(realtime);
  }

  after = (milliseconds: number, task: () => void): void => {
    // With more than this, 24 days, `setTimeout` would run at once. The sandbox never runs that long.
    const delay = Math.min(milliseconds * this.pace, 2 ** 31 - 1);
    const timer = setTimeout(() => {
      this.timers.delete(timer);
      task();
    }, delay);
    this.timers.add(timer);
  };

  push = (workspace: WorkspaceData, member: SandboxMember, data: PushData): void => {
    this.pushes.push({ workspaceId: workspace.id, memberId: member.id, data });
  };

  reset(options: WorldOptions = {}): void {
    this.stop();
    this.pushes = [];
    this.world = createWorld({ ...this.options, ...options });
  }

  stop(): void {
    for (const timer of this.timers) clearTimeout(timer);
    this.timers.clear();
  }
}
