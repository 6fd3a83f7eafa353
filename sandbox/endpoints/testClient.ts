import type { WorkspaceData } from '../data/world';
import type { RunningSandbox } from '../startSandbox';

export type Answer<Body> = { status: number; body: Body };
export type Ask = <Body = unknown>(method: string, path: string, body?: object) => Promise<Answer<Body>>;

/** The current data of the first workspace. A reset replaces it, so do not store it. */
export function getWorkspace(sandbox: RunningSandbox): WorkspaceData {
  const [workspace] = sandbox.control.world.workspaces.values();
  if (!workspace) throw new Error('The world is empty');
  return workspace;
}

/** Returns a function that sends requests as a user of the first workspace. By default as the first demo user. */
export async function signIn(sandbox: RunningSandbox, email?: string): Promise<Ask> {
  const { id_token } = await sandbox.control.signIn({ email });
  return async <Body>(method: string, path: string, body?: object) => {
    const headers = {
      authorization: `Bearer ${id_token}`,
      'content-type': 'application/json',
      'x-corvaline-workspace-id': getWorkspace(sandbox).id,
    };
    const answer = await fetch(sandbox.origin + path, { method, headers, body: body && JSON.stringify(body) });
    const text = await answer.text();
    return { status: answer.status, body: (text ? JSON.parse(text) : null) as Body };
  };
}
