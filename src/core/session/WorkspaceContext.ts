import { createContext, use } from 'react';

type WorkspaceContextValue = {
  /** Undefined while no workspace is chosen. */
  workspaceId?: string;
  /** Only sets the active workspace; cached data stays. Ignores an id that is not among the user's workspaces. */
  setWorkspaceId: (id?: string) => void;
  /** Changes the workspace of the running app: clears cached data and store, then opens the new workspace. */
  switchWorkspace: (id: string) => Promise<void> | void;
};

export const WorkspaceContext = createContext<WorkspaceContextValue>({
  setWorkspaceId: () => {},
  switchWorkspace: () => {},
});

export const useWorkspaceContext = () => use(WorkspaceContext);
