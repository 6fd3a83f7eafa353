import { addDemoFile } from '../data/files/addDemoFile';
import type { WorkspaceData } from '../data/world';
import type { Sandbox } from '../server/api';

/** Adds generated files with names such as "photo.png" or "offer.pdf". */
export const addFiles = (sandbox: Sandbox, workspace: WorkspaceData, names: string[]) =>
  names.map((name) =>
    addDemoFile(workspace, { id: sandbox.world.nextId('file'), name, createdAt: new Date().toISOString() }),
  );
