/*
 * Turns the accessible inboxes into the expandable rows of the drawer, each with its views as
 * options. `getListDrawerInboxes` reads the current theme and language and hands them, with the
 * counters, to the memoized `getRows`, which sorts the inboxes and builds rows with their press
 * handlers. A press on a row only expands or collapses it through the store, while a press on a
 * view applies filters.
 */
import { createSelector } from '@reduxjs/toolkit';
import { isUserLimited } from '@/core/store/account/selectors';
import { type RootState, store } from '@/core/store/store';
import { icons } from '@/design/icons/icons';
import type { DrawerItem } from '@/design/lists/Drawer';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useThemeStore } from '@/design/theme/themeStore';
import type { ThemeKey } from '@/design/theme/themes';
import { getTranslator } from '@/i18n/getTranslator';
import { i18n } from '@/i18n/i18n';
import { byName } from '@/model/byName';
import type { InboxReference, WorkspaceInbox } from '@/model/conversation';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import type { InboxCounters } from '../logic/unreadCounters';
import { EMPTY_FILTERS_PAYLOAD } from '../state/filters';
import { setExpandedInboxId } from '../state/inboxes';
import { getAccessibleInboxes, getExpandedInboxId } from '../state/inboxSelectors';
import type { InboxFilters } from '../state/types';
import { onDrawerItemPress } from './onDrawerItemPress';

/** The views of one inbox. */
function getDrawerSubInboxCategories({
  isSuperUser,
  inbox,
}: {
  isSuperUser: boolean;
  inbox: InboxReference;
}): DrawerItem[] {
  const texts = getTranslator().inbox.drawer;
  // The identifier combines inbox and view, so the same view of two inboxes stays distinct: for an
  // inbox `a` the assigned view is `a:OWN`. The first view has no suffix and is just `a`.
  const toItem = (title: string, patch: Partial<InboxFilters>, view?: string): DrawerItem => ({
    title,
    identifier: view ? `${inbox.id}:${view}` : inbox.id,
    onPress: onDrawerItemPress({ ...patch, inbox }),
  });
  return [
    toItem(texts.all(), EMPTY_FILTERS_PAYLOAD),
    toItem(texts.assigned(), { assignmentStatus: ['OWN'] }, 'OWN'),
    ...(isSuperUser ? [toItem(texts.unassigned(), { assignmentStatus: ['UNASSIGNED'] }, 'UNASSIGNED')] : []),
    toItem(texts.unseen(), { readStatus: 'UNREAD' }, 'UNREAD'),
    toItem(texts.highlighted(), { status: 'OPEN', highlighted: true }, 'highlighted'),
    toItem(texts.trash(), { status: 'ARCHIVED' }, 'ARCHIVED'),
    toItem(texts.spam(), { status: 'SPAM' }, 'SPAM'),
  ];
}

/**
 * Reads the expanded id at the press, not when the row is built. There is only one such id, so
 * expanding an inbox collapses the one before it. The animation has to be prepared before the
 * dispatch that changes the layout.
 */
const toggle = (id: string) => () => {
  prepareLayoutAnimation();
  store.dispatch(setExpandedInboxId(getExpandedInboxId(store.getState()) === id ? null : id));
};

/**
 * True counts as 1 and false as 0. With a muted `a` and an unmuted `b` the result is 1 - 0 = 1, so
 * `b` comes first. Two alike give 0, and the name decides.
 */
const byNotifications = (a: WorkspaceInbox, b: WorkspaceInbox) =>
  Number(b.notificationsEnabled) - Number(a.notificationsEnabled) || byName(a, b);

/**
 * Inputs are compared by reference: a new `counters` object rebuilds the rows even if its numbers
 * are the same.
 */
const getRows = createSelector(
  [
    getAccessibleInboxes,
    getExpandedInboxId,
    isUserLimited,
    (_: RootState, counters: InboxCounters) => counters,
    (_: RootState, _counters: InboxCounters, theme: ThemeKey) => theme,
    // The result contains texts: a change of the language has to make a new one.
    (_: RootState, _counters: InboxCounters, _theme: ThemeKey, locale: string) => locale,
  ],
  (inboxes, expandedId, isLimited, counters, theme): DrawerItem[] => {
    const grey = adaptable(theme, colors.lunar.dark500, colors.greyscale.grey780);
    const muted = {
      textProps: { color: adaptable(theme, colors.lunar.dark500, colors.lightmode.text.disabled) },
      chevronProps: { color: grey },
    };
    // `toSorted` makes a copy, because the array belongs to the selector and must not be reordered
    // in place.
    return inboxes.toSorted(byNotifications).map((inbox) => ({
      Icon: icons.inbox,
      iconProps: { width: 20, height: 20, color: inbox.notificationsEnabled ? colors.lunar.dark740 : grey },
      title: inbox.name,
      count: inbox.notificationsEnabled ? (counters[inbox.id] ?? 0) : 0,
      variant: 'expandable-single',
      expanded: inbox.id === expandedId,
      options: getDrawerSubInboxCategories({ isSuperUser: !isLimited, inbox }),
      onPress: toggle(inbox.id),
      ...(!inbox.notificationsEnabled && muted),
    }));
  },
);

/**
 * The inboxes of the drawer, muted ones last, grey and without a count. Theme and language have to be arguments of the
 * selector: with the same arguments it returns the last result and would not notice their change.
 */
export const getListDrawerInboxes = (state: RootState, counters: InboxCounters) =>
  getRows(state, counters, useThemeStore.getState().key, i18n.locale);
