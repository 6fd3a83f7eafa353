export const Roles = {
  admin: 'ADMIN',
  superVisor: 'SUPERVISOR',
  user: 'USER',
  unknown: 'UNKNOWN',
  tcBot: 'TEAM_CHAT_BOT',
} as const;
export type Role = (typeof Roles)[keyof typeof Roles];

/**
 * `id`: the id within a workspace. `globalId`: the id that is part of the name of the user's private live channel. It
 * also differs between workspaces.
 */
export type Person = {
  id: string;
  globalId: string;
  firstName: string;
  lastName: string;
  profilePicture?: string | null;
};

export type Member = Person & {
  email: string;
  role: Role;
  inboxIds: string[];
};

export type MobileNumber = {
  mobilePrefix: string | number;
  mobile: string | number;
};

export type AccountWorkspace = {
  id: string;
  globalId: string;
  name: string;
};

export type CurrentUser = {
  id: string;
  globalId: string;
  firstName: string;
  lastName: string;
  email: string;
  role: Role;
  /** Two capital letters, such as "EN". */
  language?: string | null;
  profilePictureUrl?: string | null;
  mobileNumber?: MobileNumber | null;
  workspace: AccountWorkspace;
};

/** A workspace of the user. `userId` equals the user's `globalId` there. */
export type UserWorkspace = {
  workspaceId: string;
  userId: string;
  name: string;
  logoUrl: string;
  membersCount: number;
};

export type WorkspaceInvite = {
  id: string;
  logoUrl: string;
  workspace: { id: string; name: string; membersCount: number };
};
