import { getWorkspace, sandbox } from './sandbox';

type Answer<Body> = { status: number; body: Body };
export type Ask = <Body = unknown>(method: string, path: string, body?: object) => Promise<Answer<Body>>;

/** The headers of a signed-in user. By default of the first demo user, in the first workspace. */
export async function createHeaders(email?: string, workspaceId: string = getWorkspace().id) {
  const { id_token } = await sandbox.control.signIn({ email });
  return { authorization: `Bearer ${id_token}`, 'x-corvaline-workspace-id': workspaceId };
}

/** Returns a function that sends requests with `createHeaders`. */
export async function signIn(email?: string, workspaceId?: string): Promise<Ask> {
  const headers = { ...(await createHeaders(email, workspaceId)), 'content-type': 'application/json' };
  return async <Body>(method: string, path: string, body?: object) => {
    const answer = await fetch(sandbox.origin + path, { method, headers, body: body && JSON.stringify(body) });
    const text = await answer.text();
    return { status: answer.status, body: (text ? JSON.parse(text) : null) as Body };
  };
}
