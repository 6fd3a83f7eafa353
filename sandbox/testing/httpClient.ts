import type { SandboxMember, WorkspaceData } from '../data/world';
import type { RunningSandbox } from '../startSandbox';

export type Answer<Body> = { status: number; body: Body };
export type Ask = <Body = unknown>(method: string, path: string, body?: object) => Promise<Answer<Body>>;

/** The current data of the first workspace. A reset replaces it, so do not store it. */
export function getWorkspace(sandbox: RunningSandbox): WorkspaceData {
  const [workspace] = sandbox.control.world.workspaces.values();
  if (!workspace) throw new Error('The world is empty');
  return workspace;
}

export function getMember(sandbox: RunningSandbox, email: string): SandboxMember {
  const found = [...getWorkspace(sandbox).members.values()].find((member) => member.email === email);
  if (!found) throw new Error(`The demo data has no ${email}`);
  return found;
}

/** The headers of a signed-in user. By default of the first demo user, in the first workspace. */
export async function createHeaders(
  sandbox: RunningSandbox,
  email?: string,
  workspaceId: string = getWorkspace(sandbox).id,
) {
  const { id_token } = await sandbox.control.signIn({ email });
  return { authorization: `Bearer ${id_token}`, 'x-corvaline-workspace-id': workspaceId };
}

/** Returns a function that sends requests with `createHeaders`. */
export async function signIn(sandbox: RunningSandbox, email?: string, workspaceId?: string): Promise<Ask> {
  const headers = { ...(await createHeaders(sandbox, email, workspaceId)), 'content-type': 'application/json' };
  return async <Body>(method: string, path: string, body?: object) => {
    const answer = await fetch(sandbox.origin + path, { method, headers, body: body && JSON.stringify(body) });
    const text = await answer.text();
    return { status: answer.status, body: (text ? JSON.parse(text) : null) as Body };
  };
}
