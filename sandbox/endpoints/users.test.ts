import type { CurrentUser, UserWorkspace, WorkspaceInvite } from '../../src/model/people';
import { type RunningSandbox, startSandbox } from '../startSandbox';

let sandbox: RunningSandbox;
beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(() => sandbox.stop());

async function signIn(email?: string) {
  const { id_token } = await sandbox.control.signIn({ email });
  return async <Answer>(method: string, path: string, workspaceId?: string, body?: object) => {
    const headers = {
      authorization: `Bearer ${id_token}`,
      'content-type': 'application/json',
      ...(workspaceId && { 'x-corvaline-workspace-id': workspaceId }),
    };
    const answer = await fetch(sandbox.origin + path, { method, headers, body: body && JSON.stringify(body) });
    return (await answer.json()) as Answer;
  };
}

test('the ids of a user are consistent in each workspace', async () => {
  const ask = await signIn();
  const workspaces = await ask<UserWorkspace[]>('GET', '/v1/users/workspaces');
  expect(workspaces.length).toBe(3);
  for (const { workspaceId, userId } of workspaces) {
    const me = await ask<CurrentUser>('GET', '/v1/users/me', workspaceId);
    expect(me).toMatchObject({ globalId: userId, workspace: { id: workspaceId } });
    expect(me.id).not.toBe(userId);
  }
});

test('a changed profile is saved, except for fields that users may not change', async () => {
  const ask = await signIn();
  const [workspaceId] = sandbox.control.world.workspaces.keys();
  const me = await ask<CurrentUser>('GET', '/v1/users/me', workspaceId);
  const sent = { ...me, firstName: 'Janne', role: 'USER', phoneNumber: '4917012345678', profilePictureFileId: null };
  expect(await ask('PUT', '/v4/users/me', workspaceId, sent)).toEqual({
    ...me,
    firstName: 'Janne',
    mobileNumber: { mobilePrefix: '49', mobile: '17012345678' },
    profilePictureUrl: null,
  });
});

test('an accepted invitation gives access to the workspace', async () => {
  const invitation = [...sandbox.control.world.invitations.values()][0];
  const ask = await signIn(sandbox.control.world.accounts.get(invitation?.accountId ?? '')?.email);
  const [invite] = await ask<WorkspaceInvite[]>('GET', '/v1/users/invites');
  await ask('PUT', `/v1/users/invites/${invite?.id}/accept`);
  const workspaces = await ask<UserWorkspace[]>('GET', '/v1/users/workspaces');
  expect(workspaces.map((workspace) => workspace.workspaceId)).toContain(invite?.workspace.id);
  expect(await ask('GET', '/v1/users/invites')).not.toContainEqual(invite);
});
