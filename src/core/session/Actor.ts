import { identity } from '@/platform/identity';

/** Who acts, and in which workspace. Not a plain record: the HTTP client would work with a copy of it. */
export class Actor {
  private readonly user = identity.getState().user;

  constructor(readonly workspaceId: string) {}

  /** Requests end with their person's sign-out: what goes out later would go out in the next one's name. */
  get hasLeft() {
    return this.user !== identity.getState().user;
  }
}

let activeWorkspaceId = '';

/** From now on requests are made in this workspace. */
export function actIn(workspaceId: string) {
  activeWorkspaceId = workspaceId;
}

/**
 * The person and workspace of this moment. An action of several requests asks once, when it begins, and gives the answer
 * to each of them: the workspace can change in between.
 */
export const getActor = () => new Actor(activeWorkspaceId);
