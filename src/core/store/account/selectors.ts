import { createSelector } from '@reduxjs/toolkit';
import { i18n, languageOf } from '@/i18n/i18n';
import { Roles } from '@/model/people';
import type { RootState } from '../store';
import type { SignedInUser } from './account';

/** The user with the changes that are being saved. */
export const getSignedInUser = createSelector(
  [({ account }: RootState) => account.user, ({ account }: RootState) => account.changes],
  (user, changes): SignedInUser | undefined =>
    user && changes.length > 0 ? Object.assign({}, user, ...changes.map(({ facts }) => facts)) : user,
);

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
 * The user's record in the form in which it is saved, without changes that the platform may still refuse. So its language
 * is the saved one, although the app may already show its texts in another.
 */
export const getSignedInUserWithLanguage = createSelector(
  [({ account }: RootState) => account.user, () => i18n.locale],
  (user, locale) => ({
    ...user,
    firstName: user?.firstName ?? '',
    lastName: user?.lastName ?? '',
    language: user?.language || languageOf(locale).toUpperCase(),
  }),
);
