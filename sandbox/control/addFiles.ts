import type { WorkspaceData } from '../data/world';
import type { Sandbox } from '../server/api';
import { demoFile } from '../server/files/demoFile';

/** Adds generated files with names such as "photo.png" or "offer.pdf". */
export const addFiles = (sandbox: Sandbox, workspace: WorkspaceData, names: string[]) =>
  names.map((name) => {
    const file = demoFile({ id: sandbox.world.nextId('file'), name, createdAt: new Date().toISOString() });
    workspace.files.set(file.id, file);
    return file;
  });
