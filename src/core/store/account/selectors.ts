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

/** Limited users may do less with conversations. */
export const isUserLimited = (state: RootState) => {
  const role = getUserRole(state);
  return role === Roles.user || role === Roles.unknown;
};

/** The workspace's id in the names of the presence channel and of the search collections. */
export const getWorkspaceGlobalId = (state: RootState) => state.account.workspace?.globalId || undefined;

/**
 * The user's record in the form in which it is saved, with the app's current language. While changes are being saved it
 * has neither these nor a language chosen just before: the platform may refuse them.
 */
export const getSignedInUserWithLanguage = createSelector(
  [getSignedInUser, ({ account }: RootState) => account.saved, () => i18n.locale],
  (user, saved, locale) => ({
    ...(saved ?? user),
    firstName: (saved ?? user)?.firstName ?? '',
    lastName: (saved ?? user)?.lastName ?? '',
    language: saved?.language || locale.split('-')[0]?.toUpperCase() || 'DE',
  }),
);
