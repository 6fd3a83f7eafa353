import { identity } from '@/platform/identity';

/**
 * A signed-in user's session and the workspace in which they act. A class, because axios copies plain objects in a
 * request's configuration.
 */
export class Actor {
  /** Aborted when the user signs out. */
  readonly session = identity.getSession();

  constructor(readonly workspaceId: string) {}

  /** True after the sign-out. A request sent from then on would carry the next user's credentials. */
  get hasSignedOut() {
    return this.session.aborted;
  }
}

let activeWorkspaceId = '';

/** Sets the workspace that further requests name. */
export function actIn(workspaceId: string) {
  activeWorkspaceId = workspaceId;
}

/**
 * The current user and workspace. An action of several requests calls this once at its beginning and passes the result
 * to every request, because the workspace can change in between.
 */
export const getActor = () => new Actor(activeWorkspaceId);
