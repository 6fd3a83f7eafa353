import { createContext, use } from 'react';

type WorkspaceContextValue = {
  /** Undefined while no workspace is chosen. */
  workspaceId?: string;
  /** Sets the active workspace, but does not clear the store. Ignores an id that is not among the user's workspaces. */
  setWorkspaceId: (id?: string) => void;
  /** Changes the workspace of the running app, and clears the store. */
  switchWorkspace: (id: string) => Promise<void> | void;
};

export const WorkspaceContext = createContext<WorkspaceContextValue>({
  setWorkspaceId: () => {},
  switchWorkspace: () => {},
});

export const useWorkspaceContext = () => use(WorkspaceContext);
