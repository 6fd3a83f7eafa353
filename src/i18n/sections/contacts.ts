import { format } from '../format';
import type { Lookup } from '../types';

export const startConversation = (t: Lookup) => ({
  addContact: {
    title: () => t('start_conversation.add_contact.title'),
    description: () => t('start_conversation.add_contact.description'),
    email: {
      title: () => t('start_conversation.add_contact.email.title'),
      placeholder: () => t('start_conversation.add_contact.email.placeholder'),
      error: () => t('start_conversation.add_contact.email.error'),
      errorInvalid: () => t('start_conversation.add_contact.email.error_invalid'),
    },
    firstName: {
      title: () => t('start_conversation.add_contact.first_name.title'),
      placeholder: () => t('start_conversation.add_contact.first_name.placeholder'),
      helper: () => t('start_conversation.add_contact.first_name.helper'),
    },
    lastName: {
      title: () => t('start_conversation.add_contact.last_name.title'),
      placeholder: () => t('start_conversation.add_contact.last_name.placeholder'),
      helper: () => t('start_conversation.add_contact.last_name.helper'),
    },
    next: () => t('start_conversation.add_contact.next'),
  },
  createConversation: {
    exists: () => t('start_conversation.create_conversation.exists'),
    handles: {
      search: {
        placeholder: () => t('start_conversation.create_conversation.handles.search.placeholder'),
        empty: () => t('start_conversation.create_conversation.handles.search.empty'),
      },
      empty: () => t('start_conversation.create_conversation.handles.empty'),
      new: () => t('start_conversation.create_conversation.handles.new'),
      select: () => t('start_conversation.create_conversation.handles.select'),
    },
    entryPoints: {
      title: () => t('start_conversation.create_conversation.entry_points.title'),
      select: () => t('start_conversation.create_conversation.entry_points.select'),
      noAccess: () => t('start_conversation.create_conversation.entry_points.no_access'),
      existing: {
        title: () => t('start_conversation.create_conversation.entry_points.existing.title'),
        description: () => t('start_conversation.create_conversation.entry_points.existing.description'),
      },
    },
    details: {
      handles: {
        title: () => t('start_conversation.create_conversation.details.handles.title'),
      },
      entryPoints: {
        title: () => t('start_conversation.create_conversation.details.entry_points.title'),
        placeholder: () => t('start_conversation.create_conversation.details.entry_points.placeholder'),
        empty: () => t('start_conversation.create_conversation.details.entry_points.empty_error'),
      },
      subject: {
        title: () => t('start_conversation.create_conversation.details.subject.title'),
        helper: () => t('start_conversation.create_conversation.details.subject.helper'),
        description: () => t('start_conversation.create_conversation.details.subject.description'),
      },
      save: () => t('start_conversation.create_conversation.details.save'),
    },
  },
});

export const composeMessage = (t: Lookup) => ({
  title: () => t('compose_message.title'),
  saveContactButtonTitle: () => t('compose_message.save_contact_button_title'),
  phoneOrEmail: () => t('compose_message.phoneOrEmail'),
  firstNameLabel: () => t('compose_message.firstname_label'),
  lastNameLabel: () => t('compose_message.lastname_label'),
});

export const groupInfo = (t: Lookup) => ({
  title: () => t('group_info.title'),
  name: () => t('group_info.name'),
  description: () => t('group_info.description'),
  members: () => t('group_info.members'),
});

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
      title: () => t('contact_profile.contact_list.update_contact.title'),
      search: () => t('contact_profile.contact_list.update_contact.search'),
      save: () => t('contact_profile.contact_list.update_contact.save'),
      empty: {
        title: () => t('contact_profile.contact_list.update_contact.empty.title'),
        description: () => t('contact_profile.contact_list.update_contact.empty.description'),
      },
    },
  },
  workflows: {
    active: (count: number) => format(t('contact_profile.workflows.active'), [count]),
    title: () => t('contact_profile.workflows.title'),
    startedAt: (date: string) => format(t('contact_profile.workflows.started_at'), [date]),
    statuses: {
      inProgress: () => t('contact_profile.workflows.statuses.in_progress'),
      completed: () => t('contact_profile.workflows.statuses.completed'),
      failed: () => t('contact_profile.workflows.statuses.failed'),
      cancelled: () => t('contact_profile.workflows.statuses.cancelled'),
    },
    categories: {
      active: () => t('contact_profile.workflows.categories.active'),
      completed: () => t('contact_profile.workflows.categories.completed'),
    },
    empty: {
      title: () => t('contact_profile.workflows.empty.title'),
      description: () => t('contact_profile.workflows.empty.description'),
    },
    stop: {
      title: () => t('contact_profile.workflows.stop.title'),
      description: () => t('contact_profile.workflows.stop.description'),
      stop: () => t('contact_profile.workflows.stop.stop'),
      cancel: () => t('contact_profile.workflows.stop.cancel'),
    },
  },
  attachments: {
    title: () => t('contact_profile.attachments.title'),
    empty: {
      title: () => t('contact_profile.attachments.empty.title'),
      description: () => t('contact_profile.attachments.empty.description'),
    },
  },
  notes: {
    title: () => t('contact_profile.notes.title'),
    empty: {
      title: () => t('contact_profile.notes.empty.title'),
      description: () => t('contact_profile.notes.empty.description'),
    },
    delete: {
      title: () => t('contact_profile.notes.delete.title'),
      description: () => t('contact_profile.notes.delete.description'),
      delete: () => t('contact_profile.notes.delete.delete'),
    },
  },
  pinned: {
    title: () => t('contact_profile.pinned.title'),
  },
  profile: {
    title: () => t('contact_profile.profile.title'),
    options: () => t('contact_profile.profile.options'),
    actions: () => t('contact_profile.profile.actions'),
  },
  editProfile: {
    title: () => t('contact_profile.edit_profile.title'),
    firstName: () => t('contact_profile.edit_profile.first_name'),
    lastName: () => t('contact_profile.edit_profile.last_name'),
    email: () => t('contact_profile.edit_profile.email'),
    phone: () => t('contact_profile.edit_profile.phone'),
    gender: () => t('contact_profile.edit_profile.gender'),
    save: () => t('contact_profile.edit_profile.save'),
    deleteHandle: {
      description: () => t('contact_profile.edit_profile.delete_handle.description'),
      delete: () => t('contact_profile.edit_profile.delete_handle.delete'),
      cancel: () => t('contact_profile.edit_profile.delete_handle.cancel'),
      title: (kind: string = 'email') =>
        t(
          kind === 'phone'
            ? 'contact_profile.edit_profile.delete_handle.title_phone'
            : 'contact_profile.edit_profile.delete_handle.title_email',
        ),
    },
  },
  title: () => t('contact_profile.title'),
  documents: () => t('contact_profile.documents'),
  images: () => t('contact_profile.images'),
  contactInfo: () => t('contact_profile.contactInfo'),
  contactInformation: () => t('contact_profile.contactInformation'),
  groupInformation: () => t('contact_profile.groupInformation'),
  labels: () => t('contact_profile.labels'),
  assign: () => t('contact_profile.assign'),
  unread: () => t('contact_profile.unread'),
  statusDone: () => t('contact_profile.statusDone'),
  statusOpen: () => t('contact_profile.statusOpen'),
  deleteContact: () => t('contact_profile.deleteContact'),
  call: () => t('contact_profile.call'),
  forwardChat: () => t('contact_profile.forwardChat'),
  spam: () => t('contact_profile.spam'),
  notSpam: () => t('contact_profile.notSpam'),
  restoreChat: () => t('contact_profile.restoreChat'),
  deleteChat: () => t('contact_profile.deleteChat'),
  deleteContactInfo: () => t('contact_profile.deleteContactInfo'),
  noLabel: () => t('contact_profile.noLabel'),
  openGroup: () => t('contact_profile.openGroup'),
  closeGroup: () => t('contact_profile.closeGroup'),
  leaveGroup: () => t('contact_profile.leaveGroup'),
  leaveGroupDescription: () => t('contact_profile.leave_group_description'),
  deleteGroup: () => t('contact_profile.deleteGroup'),
  deleteGroupDescription: () => t('contact_profile.delete_group_description'),
  deleteChatDescription: () => t('contact_profile.delete_chat_description'),
  deleteContactDescription: () => t('contact_profile.delete_contact_description'),
  contactLabel: () => t('contact_profile.contact'),
  actionsLabel: () => t('contact_profile.actions'),
});

export const contactsImport = (t: Lookup) => ({
  new: {
    title: () => t('contactsImport.new.title'),
    description: () => t('contactsImport.new.description'),
    import: () => t('contactsImport.new.import'),
  },
  modalTitle: () => t('contactsImport.modalTitle'),
  modalDescription: () => t('contactsImport.modalDescription'),
  import: () => t('contactsImport.import'),
  noThanks: () => t('contactsImport.noThanks'),
  androidPermissionTitle: () => t('contactsImport.androidPermissionTitle'),
  androidPermissionDesc: () => t('contactsImport.androidPermissionDesc'),
  noValidContactsTitle: () => t('contactsImport.noValidContactsTitle'),
  noValidContactsDesc: () => t('contactsImport.noValidContactsDesc'),
  contactsUploaded: () => t('contactsImport.contactsUploaded'),
});

export const createConversationDialog = (t: Lookup) => ({
  whatsApp: () => t('createConversationDialog.whatsApp'),
  mail: () => t('createConversationDialog.mail'),
  fb: () => t('createConversationDialog.fb'),
  sms: () => t('createConversationDialog.sms'),
  liveChat: () => t('createConversationDialog.live_chat'),
  existingSection: () => t('createConversationDialog.existingSection'),
  newSection: () => t('createConversationDialog.newSection'),
  telegram: () => t('createConversationDialog.telegram'),
  newInboxSelect: () => t('createConversationDialog.newInboxSelect'),
  newConversationButton: () => t('createConversationDialog.newConversationButton'),
  instagram: () => t('createConversationDialog.instagram'),
  noConversations: () => t('createConversationDialog.noConversations'),
  googleBusiness: () => t('createConversationDialog.GoogleBusiness'),
});
