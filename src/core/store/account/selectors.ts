import { createSelector } from '@reduxjs/toolkit';
import { i18n } from '@/i18n/i18n';
import { Roles } from '@/model/people';
import type { RootState } from '../store';

export const getSignedInUser = (state: RootState) => state.account.user;

export const getSignedInUserIds = createSelector([getSignedInUser], (user) => ({
  id: user?.id,
  globalId: user?.globalId,
}));

export const getUserRole = (state: RootState) => getSignedInUser(state)?.role || Roles.unknown;

/** Limited users get fewer actions on conversations. */
export const isUserLimited = (state: RootState) => {
  const role = getUserRole(state);
  return role === Roles.user || role === Roles.unknown;
};

/** Names the presence channel and the search collections. */
export const getWorkspaceGlobalId = (state: RootState) => state.account.workspace?.globalId || undefined;

/** The user's record as it is sent back, with the language that the app speaks. */
export const getSignedInUserWithLanguage = createSelector([getSignedInUser, () => i18n.locale], (user, locale) => ({
  ...user,
  firstName: user?.firstName ?? '',
  lastName: user?.lastName ?? '',
  language: locale.split('-')[0]?.toUpperCase() || 'DE',
}));
