/*
 * Turns entries of an activity log into sentences. Status, inbox, label and assignee changes are
 * put together by `sentence` from a performer, an auxiliary verb and a predicate; the snooze and
 * live chat entries are whole texts from the table. An empty performer stands for the signed-in
 * user throughout the composed sentences. For assignees, `translatorSources` must supply the
 * signed-in user's ids and the names.
 */
import { getNameString } from '@/model/names';
import { format, isolate } from '../format';
import { type Assignment, translatorSources } from '../sources';
import type { Lookup, TextKey } from '../types';
import { common } from './common';

const statusPredicates = new Map<string, TextKey>([
  ['OPEN', 'activity_log.status.to_open'],
  ['DONE', 'activity_log.status.to_done'],
  ['SPAM', 'activity_log.status.to_spam'],
  ['ARCHIVED', 'activity_log.status.to_trash'],
  ['SNOOZED', 'activity_log.status.to_snooze'],
]);

/**
 * The key type includes undefined so that a missing operation can be looked up without a check; it
 * finds nothing, like an unknown one.
 */
const changes = new Map<string | undefined, 'added' | 'removed'>([
  ['ADDED', 'added'],
  ['REMOVED', 'removed'],
]);

/** "You have …" or "Ada Lovelace has …". An empty name means the signed-in user. */
function sentence(t: Lookup, name: string, predicate = '') {
  // `isolate` returns an empty name unchanged, so the tests for emptiness below still work.
  const performer = isolate(name);
  // A language without an auxiliary needs an empty text here, not a missing key: a missing one
  // would be replaced by the word "has" or "have".
  const auxiliary = t(performer ? 'common.has' : 'common.have');
  if (auxiliary) return `${performer || t('common.you')} ${auxiliary} ${predicate}`;
  // In languages without an auxiliary verb here, the verb's form already says "you".
  return performer ? `${performer} ${predicate}` : predicate.charAt(0).toUpperCase() + predicate.slice(1);
}

/**
 * Gives undefined for an unknown operation, which `sentence` turns into an empty predicate through
 * its default.
 */
function getLabelsPredicate(t: Lookup, names: readonly string[], operation?: string) {
  // Comes before the lookup because "CLEAR" is not in `changes` and its text names no labels.
  if (operation === 'CLEAR') return t('activity_log.labels.clear.title');
  const change = changes.get(operation);
  if (!change) return undefined;
  if (names.length <= 1) return format(t(`activity_log.labels.${change}.single`), names);
  if (names.length === 2) return format(t(`activity_log.labels.${change}.double`), names);
  // Four names give the first one and the number 3, for the labels not named.
  return format(t(`activity_log.labels.${change}.multiple`), [names[0], names.length - 1]);
}

function getAssigneesPredicate(t: Lookup, assignment: Assignment) {
  if (assignment.operation === 'CLEAR') return t('activity_log.assignees.clear.title');
  const change = changes.get(assignment.operation);
  if (!change) return undefined;
  // The number of assignees is the index: 1 gives "single", 2 gives "double". 0 gives "multiple"
  // from the array, and 3 or more run past its end and get the same.
  const form = (['multiple', 'single', 'double'] as const)[assignment.assignedToUsers.length] ?? 'multiple';
  // The result of `getPerformerName` is used as the list of values, so its order must match the
  // placeholders of the chosen form.
  return format(t(`activity_log.assignees.${change}.${form}`), translatorSources().getPerformerName(assignment));
}

export const activityLog = (t: Lookup) => ({
  snoozeExpired: { title: () => t('activity_log.snooze_expired.title') },
  snoozeCreated: {
    // Here the caller chooses between the text with a name and the one for the signed-in user; an
    // empty name is not detected.
    defaults: (name: string, until: string) => format(t('activity_log.snooze_created.defaults'), [name, until]),
    currentUser: (until: string) => format(t('activity_log.snooze_created.currentUser'), [until]),
  },
  snoozeUpdated: {
    defaults: (name: string, until: string) => format(t('activity_log.snooze_updated.defaults'), [name, until]),
    currentUser: (until: string) => format(t('activity_log.snooze_updated.currentUser'), [until]),
  },
  snoozeDeletedByUser: {
    defaults: (name: string) => format(t('activity_log.snooze_deleted_by_user.defaults'), [name]),
    currentUser: () => t('activity_log.snooze_deleted_by_user.currentUser'),
  },
  snoozeDeletedByNewMessage: { title: () => t('activity_log.snooze_deleted_by_new_message.title') },
  livechat: { title: () => t('activity_log.livechat.title') },
  status: {
    title: (status = 'OPEN', performer = '') => {
      const predicate = statusPredicates.get(status);
      // A status without an entry passes undefined on, so the sentence ends after the auxiliary
      // instead of showing a key.
      return sentence(t, performer, predicate && t(predicate));
    },
  },
  inbox: {
    // The inbox names are filled in before the sentence is built, and `sentence` does no further
    // replacing in them.
    title: (from = '', to = '', performer = '') =>
      sentence(t, performer, format(t('activity_log.inbox.title'), [from, to])),
  },
  labels: {
    modal: { title: () => t('activity_log.labels.modal.title') },
    title: (performer = '', names: readonly string[] = [], operation?: string) =>
      sentence(t, performer, getLabelsPredicate(t, names, operation)),
  },
  assignees: {
    modal: { title: () => t('activity_log.assignees.modal.title') },
    title: (assignment: Assignment) => {
      const signedIn = translatorSources().getSignedInUserIds();
      const { id, firstName, lastName } = assignment.assignedByUser;
      // The assigning user may be given by either of the two ids, so both are compared.
      const bySignedInUser = id === signedIn.id || id === signedIn.globalId;
      // The empty string makes `sentence` speak of "you". `getNameString` takes its texts from a
      // `common` section, so one is built from the same lookup.
      const performer = bySignedInUser ? '' : getNameString({ common: common(t) }, firstName, lastName);
      return sentence(t, performer, getAssigneesPredicate(t, assignment));
    },
  },
});
