/*
 * Builds the text sections for starting a conversation, composing a message, contact profiles and
 * importing contacts. Each exported function takes the lookup `t` and returns what callers read
 * the texts from. Runs of names under one prefix go through `texts`, while a lone key, a text with
 * a parameter or a member named differently from its key is written as an arrow function. Those
 * arrows keep the `t` they were built with and call it only when they are called themselves. The
 * sections share no state and can be built in any order.
 */
import { format } from '../format';
import { texts } from '../texts';
import type { Lookup } from '../types';

/**
 * The nesting follows the dotted keys, with camelCase groups over snake_case parts:
 * `addContact.firstName` draws on `start_conversation.add_contact.first_name`. `empty` is
 * requested for both `handles.search` and `handles`, under different prefixes, so moving a name
 * between those two lists changes which key is read.
 */
export const startConversation = (t: Lookup) => ({
  addContact: {
    ...texts(t, 'start_conversation.add_contact', ['title', 'description', 'next']),
    email: texts(t, 'start_conversation.add_contact.email', ['title', 'placeholder', 'error', 'error_invalid']),
    firstName: texts(t, 'start_conversation.add_contact.first_name', ['title', 'placeholder', 'helper']),
    lastName: texts(t, 'start_conversation.add_contact.last_name', ['title', 'placeholder', 'helper']),
  },
  createConversation: {
    exists: () => t('start_conversation.create_conversation.exists'),
    handles: {
      search: texts(t, 'start_conversation.create_conversation.handles.search', ['placeholder', 'empty']),
      ...texts(t, 'start_conversation.create_conversation.handles', ['empty', 'new', 'select']),
    },
    entryPoints: {
      ...texts(t, 'start_conversation.create_conversation.entry_points', ['title', 'select', 'no_access']),
      existing: texts(t, 'start_conversation.create_conversation.entry_points.existing', ['title', 'description']),
    },
    details: {
      handles: {
        title: () => t('start_conversation.create_conversation.details.handles.title'),
      },
      entryPoints: {
        ...texts(t, 'start_conversation.create_conversation.details.entry_points', ['title', 'placeholder']),
        // The key ends in `empty_error` while the member is called `empty`, so the two are paired
        // by hand instead of joining the list above.
        empty: () => t('start_conversation.create_conversation.details.entry_points.empty_error'),
      },
      subject: texts(t, 'start_conversation.create_conversation.details.subject', ['title', 'helper', 'description']),
      save: () => t('start_conversation.create_conversation.details.save'),
    },
  },
});

export const composeMessage = (t: Lookup) => ({
  ...texts(t, 'compose_message', ['title', 'save_contact_button_title', 'phoneOrEmail']),
  // This key writes `firstname` as one word, unlike the `first_name` keys elsewhere, so it can't
  // be derived from the member by changing case.
  firstNameLabel: () => t('compose_message.firstname_label'),
  lastNameLabel: () => t('compose_message.lastname_label'),
});

export const groupInfo = (t: Lookup) => texts(t, 'group_info', ['title', 'name', 'description', 'members']);

/**
 * The groups come first and the flat texts are spread after them. In an object literal the later
 * property wins, so a name added to the long list must not equal a group such as `notes` or
 * `profile`. Names in that list are spelled in two styles, `deleteGroup` beside
 * `delete_group_description`.
 */
export const contactProfile = (t: Lookup) => ({
  contactConversations: {
    title: () => t('contact_profile.contact_conversations.title'),
  },
  activeAutomations: {
    title: () => t('contact_profile.active_automations.title'),
  },
  contactList: {
    title: () => t('contact_profile.contact_list.title'),
    updateContact: {
      ...texts(t, 'contact_profile.contact_list.update_contact', ['title', 'search', 'save']),
      empty: texts(t, 'contact_profile.contact_list.update_contact.empty', ['title', 'description']),
    },
  },
  workflows: {
    // The number is filled in by `format`. There is no branch for the singular, so 1 and 5 read
    // the same key.
    active: (count: number) => format(t('contact_profile.workflows.active'), [count]),
    title: () => t('contact_profile.workflows.title'),
    // `date` arrives as finished text. It is neither parsed nor localised here, so the caller
    // decides how the day and time look.
    startedAt: (date: string) => format(t('contact_profile.workflows.started_at'), [date]),
    statuses: texts(t, 'contact_profile.workflows.statuses', ['in_progress', 'completed', 'failed', 'cancelled']),
    categories: texts(t, 'contact_profile.workflows.categories', ['active', 'completed']),
    empty: texts(t, 'contact_profile.workflows.empty', ['title', 'description']),
    stop: texts(t, 'contact_profile.workflows.stop', ['title', 'description', 'stop', 'cancel']),
  },
  attachments: {
    title: () => t('contact_profile.attachments.title'),
    empty: texts(t, 'contact_profile.attachments.empty', ['title', 'description']),
  },
  notes: {
    title: () => t('contact_profile.notes.title'),
    empty: texts(t, 'contact_profile.notes.empty', ['title', 'description']),
    delete: texts(t, 'contact_profile.notes.delete', ['title', 'description', 'delete']),
  },
  pinned: {
    title: () => t('contact_profile.pinned.title'),
  },
  profile: texts(t, 'contact_profile.profile', ['title', 'options', 'actions']),
  editProfile: {
    ...texts(t, 'contact_profile.edit_profile', [
      'title',
      'first_name',
      'last_name',
      'email',
      'phone',
      'gender',
      'save',
    ]),
    deleteHandle: {
      ...texts(t, 'contact_profile.edit_profile.delete_handle', ['description', 'delete', 'cancel']),
      // Only the exact value `phone` selects the phone title. Leaving the argument out, or passing
      // another string, gives the email title, so a further kind of handle needs a branch of its
      // own. `title` is not in the list above because it stands for two keys.
      title: (kind: string = 'email') =>
        t(
          kind === 'phone'
            ? 'contact_profile.edit_profile.delete_handle.title_phone'
            : 'contact_profile.edit_profile.delete_handle.title_email',
        ),
    },
  },
  ...texts(t, 'contact_profile', [
    'title',
    'documents',
    'images',
    'contactInfo',
    'contactInformation',
    'groupInformation',
    'labels',
    'assign',
    'unread',
    'statusDone',
    'statusOpen',
    'deleteContact',
    'call',
    'forwardChat',
    'spam',
    'notSpam',
    'restoreChat',
    'deleteChat',
    'deleteContactInfo',
    'noLabel',
    'openGroup',
    'closeGroup',
    'leaveGroup',
    'leave_group_description',
    'deleteGroup',
    'delete_group_description',
    'delete_chat_description',
    'delete_contact_description',
  ]),
  contactLabel: () => t('contact_profile.contact'),
  // Reads `contact_profile.actions`, which is not the key behind `profile.actions`: that one lies
  // a level deeper, under `contact_profile.profile`.
  actionsLabel: () => t('contact_profile.actions'),
});

/**
 * `import` is requested twice: once under `contactsImport.new` for the nested group and once under
 * `contactsImport` for the outer level.
 */
export const contactsImport = (t: Lookup) => ({
  new: texts(t, 'contactsImport.new', ['title', 'description', 'import']),
  ...texts(t, 'contactsImport', [
    'modalTitle',
    'modalDescription',
    'import',
    'noThanks',
    'androidPermissionTitle',
    'androidPermissionDesc',
    'noValidContactsTitle',
    'noValidContactsDesc',
    'contactsUploaded',
  ]),
});

export const createConversationDialog = (t: Lookup) => ({
  ...texts(t, 'createConversationDialog', [
    'whatsApp',
    'mail',
    'fb',
    'sms',
    'live_chat',
    'existingSection',
    'newSection',
    'telegram',
    'newInboxSelect',
    'newConversationButton',
    'instagram',
    'noConversations',
  ]),
  // The key begins with a capital G and the member does not, so renaming one must leave the
  // other's spelling alone.
  googleBusiness: () => t('createConversationDialog.GoogleBusiness'),
});
