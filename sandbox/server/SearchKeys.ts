import { randomUUID } from 'node:crypto';
import type { WorkspaceData } from '../data/world';

const LIFE = 30 * 60_000;

type Key = { workspaceId: string; memberId: string; expiresAt: number };

/** The keys of the search service. Each is valid for one member of a workspace. */
export class SearchKeys {
  private readonly keys = new Map<string, Key>();

  issue(workspace: WorkspaceData, memberId: string): string {
    const token = randomUUID();
    this.keys.set(token, { workspaceId: workspace.id, memberId, expiresAt: Date.now() + LIFE });
    return token;
  }

  find(token: string): Key | undefined {
    const key = this.keys.get(token);
    return key && key.expiresAt > Date.now() ? key : undefined;
  }

  clear(): void {
    this.keys.clear();
  }
}
