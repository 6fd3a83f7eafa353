import type { SandboxMember, WorkspaceData } from '../data/world';
import { type RunningSandbox, type SandboxOptions, startSandbox } from '../startSandbox';

// Real requests take long on a busy machine.
jest.setTimeout(20_000);

/** The sandbox of this file's tests. It is set before the tests, and an import always sees the current value. */
export let sandbox: RunningSandbox;

/** Runs a sandbox during the tests of one file or one `describe`. */
export function beginWithSandbox(options?: SandboxOptions) {
  beforeAll(async () => {
    sandbox = await startSandbox(options);
  }, 30_000);
  afterAll(() => sandbox.stop());
}

/** The current data of the first workspace. A reset replaces it, so do not store it. */
export function getWorkspace(): WorkspaceData {
  const [workspace] = sandbox.control.world.workspaces.values();
  if (!workspace) throw new Error('The world is empty');
  return workspace;
}

export function getMember(email: string): SandboxMember {
  const found = [...getWorkspace().members.values()].find((member) => member.email === email);
  if (!found) throw new Error(`The demo data has no ${email}`);
  return found;
}
