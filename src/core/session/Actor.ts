import { identity } from '@/platform/identity';

/** Who acts, and in which workspace. Not a plain record: the HTTP client would work with a copy of it. */
export class Actor {
  /** Ends with the person's sign-out. */
  readonly session = identity.getSession();

  constructor(readonly workspaceId: string) {}

  /** What goes out after the sign-out would go out in the next person's name. */
  get hasLeft() {
    return this.session.aborted;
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
