/*
 * Connects the lower layers with features. `fillSources` writes functions and components into
 * objects that those layers export, and their code reads them from there. The objects are changed
 * in place, so modules that imported them earlier see the entries too. It has to run before
 * anything uses an entry.
 */
import { searchTokens } from '@/core/api/searchTokens';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { store, useAppSelector } from '@/core/store/store';
import { lookups } from '@/core/store/team/lookups';
import { inboxFilters } from '@/design/headers/inboxFilters';
import { ScreenHeader } from '@/design/headers/ScreenHeader';
import { modalContents } from '@/design/modals/modalContents';
import { reactionHandlers } from '@/design/quickActions/reactionHandlers';
import { getContactById } from '@/features/contacts/state/selectors';
import { getAppliedFiltersCount } from '@/features/inbox/state/filterSelectors';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { getSearchToken } from '@/features/search/state/actions';
import { getTypesenseToken } from '@/features/search/state/search';
import { addNoteReaction, toggleMessageReaction } from '@/features/timeline/actions/reactions';
import { getPerformerName } from '@/features/timeline/state/getPerformerName';
import { registerTranslatorSources } from '@/i18n/sources';
import { Modal } from '@/model/modal';
import { lazyScreen } from './navigation/lazyScreen';
import { screenHeaders } from './screenHeaders';

/** Sets the functions and components that `core/`, `design/` and `i18n/` need from features, which they may not import. */
export function fillSources() {
  registerTranslatorSources({
    // Reads the state at each call, so a change of user needs no second registration.
    getSignedInUserIds: () => getSignedInUserIds(store.getState()),
    getPerformerName,
  });
  Object.assign(lookups, {
    getConversation: getInboxConversationById,
    getContact: getContactById,
  } satisfies typeof lookups);
  // Both work on the live store: `get` reads the token held now, while `renew` requests one, and
  // `unwrap` makes its promise reject when the request fails.
  Object.assign(searchTokens, {
    get: () => getTypesenseToken(store.getState()),
    renew: () => store.dispatch(getSearchToken()).unwrap(),
  } satisfies typeof searchTokens);
  // The handlers get ids under the same names, whatever was reacted to, and map them to what their
  // own action expects.
  Object.assign(reactionHandlers, {
    // For a note, `messageId` carries the id of the note.
    notes: (emoji, { conversationId, messageId: noteId }) => addNoteReaction({ conversationId, noteId }, emoji),
    inbox: (emoji, { conversationId, messageId }) => {
      if (conversationId && messageId) toggleMessageReaction(emoji, conversationId, messageId);
    },
    // Here `conversationId` is the id of the thread. The action is imported after the check, so a
    // reaction with incomplete ids loads nothing.
    teamchat: async (emoji, { conversationId: threadId, messageId }) => {
      if (!threadId || !messageId) return;
      const { addTeamchatReaction } = await import('@/features/teamchat/actions/reactions');
      addTeamchatReaction({ threadId, messageId }, emoji);
    },
  } satisfies typeof reactionHandlers);
  // This is a hook, so components must call it on every render. They render again when the count
  // changes.
  inboxFilters.useAppliedCount = () => useAppSelector(getAppliedFiltersCount);
  Object.assign(ScreenHeader, screenHeaders satisfies Partial<typeof ScreenHeader>);
  // The imports are passed as functions, which leaves the moment of loading to `lazyScreen`.
  Object.assign(modalContents, {
    [Modal.CreateConversation]: lazyScreen(
      () => import('@/features/contacts/components/createConversation/CreateConversationDialog'),
    ),
    [Modal.ContactsUpload]: lazyScreen(() => import('@/features/contacts/components/ContactsUpload')),
    [Modal.NoAccess]: lazyScreen(() => import('@/design/modals/NoAccess')),
    [Modal.Note]: lazyScreen(() => import('@/features/composer/components/note/NoteComposerModal')),
    [Modal.NotificationsPermissions]: lazyScreen(() => import('@/design/modals/NotificationsPermissions')),
    [Modal.ReactionPicker]: lazyScreen(() => import('@/features/media/components/emoji/ReactionsPicker')),
    [Modal.ReviewConfig]: lazyScreen(() => import('@/features/reviews/components/ReviewConfigDialog')),
    [Modal.SnoozeDetails]: lazyScreen(() => import('@/features/inbox/components/snooze/SnoozeInfo')),
    [Modal.TemplateSections]: lazyScreen(() => import('@/features/timeline/components/template/TemplateSections')),
  } satisfies typeof modalContents);
}
