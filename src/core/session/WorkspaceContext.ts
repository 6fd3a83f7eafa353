import { createContext, use } from 'react';

export type WorkspaceContextValue = {
  /** Absent while no workspace is chosen. */
  workspaceId?: string;
  /** Ignores an id that is not among the person's workspaces. */
  setWorkspaceId: (id?: string) => void;
  /** Changes the workspace of the running app: cached data and store are emptied, then the new one is entered. */
  switchWorkspace: (id: string) => Promise<void> | void;
};

export const WorkspaceContext = createContext<WorkspaceContextValue>({
  setWorkspaceId: () => {},
  switchWorkspace: () => {},
});

export const useWorkspaceContext = () => use(WorkspaceContext);
