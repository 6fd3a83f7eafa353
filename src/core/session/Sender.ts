import { identity } from '@/platform/identity';

/** Who asks the platform, and in which workspace. Not a plain record: the HTTP client would send with a copy of it. */
export class Sender {
  private readonly user = identity.getState().user;

  constructor(readonly workspaceId: string) {}

  /** Their requests end with their sign-out: what goes out later would go out in the next person's name. */
  get hasLeft() {
    return this.user !== identity.getState().user;
  }
}

let activeWorkspaceId = '';

/** From now on requests are made in this workspace. */
export function sendFrom(workspaceId: string) {
  activeWorkspaceId = workspaceId;
}

/**
 * The person and workspace of this moment. An action of several requests asks once, when it begins, and gives the answer
 * to each of them: the workspace can change in between.
 */
export const getSender = () => new Sender(activeWorkspaceId);
