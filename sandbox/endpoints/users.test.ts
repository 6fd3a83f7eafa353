/*
 * Tests the user routes through real requests against a sandbox: the ids in each workspace, saving
 * a profile, and accepting an invitation. Expected values are mostly built from earlier answers,
 * so the tests depend little on the demo data.
 */
import type { CurrentUser, UserWorkspace, WorkspaceInvite } from '../../src/model/people';
import { signIn } from '../testing/httpClient';
import { beginWithSandbox, sandbox } from '../testing/sandbox';

beginWithSandbox();

test('the ids of a user are consistent in each workspace', async () => {
  const ask = await signIn();
  const { body: workspaces } = await ask<UserWorkspace[]>('GET', '/v1/users/workspaces');
  // Without a fixed count, an empty answer would skip the loop and the test would pass unchecked.
  expect(workspaces.length).toBe(3);
  for (const { workspaceId, userId } of workspaces) {
    const askThere = await signIn(undefined, workspaceId);
    const { body: me } = await askThere<CurrentUser>('GET', '/v1/users/me');
    expect(me).toMatchObject({ globalId: userId, workspace: { id: workspaceId } });
    expect(me.id).not.toBe(userId);
  }
});

test('a changed profile is saved, except for fields that users may not change', async () => {
  const ask = await signIn();
  const { body: me } = await ask<CurrentUser>('GET', '/v1/users/me');
  // The role is sent but must be ignored, so `saved` takes it from `me`. The phone number and the
  // picture use other names in the request than in the answer: "4917012345678" comes back as
  // prefix "49" and number "17012345678".
  const sent = { ...me, firstName: 'Janne', role: 'USER', phoneNumber: '4917012345678', profilePictureFileId: null };
  const saved = {
    ...me,
    firstName: 'Janne',
    mobileNumber: { mobilePrefix: '49', mobile: '17012345678' },
    profilePictureUrl: null,
  };
  expect((await ask('PUT', '/v4/users/me', sent)).body).toEqual(saved);
  // The second request shows that the change was stored and not just echoed.
  expect((await ask('GET', '/v1/users/me')).body).toEqual(saved);
});

test('an accepted invitation gives access to the workspace', async () => {
  const invitation = [...sandbox.control.world.invitations.values()][0];
  const ask = await signIn(sandbox.control.world.accounts.get(invitation?.accountId ?? '')?.email);
  const [invite] = (await ask<WorkspaceInvite[]>('GET', '/v1/users/invites')).body;
  await ask('PUT', `/v1/users/invites/${invite?.id}/accept`);
  const { body: workspaces } = await ask<UserWorkspace[]>('GET', '/v1/users/workspaces');
  expect(workspaces.map((workspace) => workspace.workspaceId)).toContain(invite?.workspace.id);
  const { body: invites } = await ask<WorkspaceInvite[]>('GET', '/v1/users/invites');
  expect(invites.map(({ id }) => id)).not.toContain(invite?.id);
});
