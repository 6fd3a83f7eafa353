/*
 * Collects the English texts that are not tied to one feature: short reusable words, error
 * messages, toasts, generic pickers, relative times, tab names and the iOS permission prompts.
 * Other text files keep their own copies of words such as Save or Search, so an edit here does not
 * reach them. Some names exist on two levels with different kinds of value: common.undo,
 * common.search and common.error are single strings, whereas the top-level undo, search and error
 * are groups. Mixing up the two paths yields an object where text is expected, or the reverse.
 */
import type { commonTexts as german } from '../de/common';

/**
 * Choose entries by their text and not by their key: common.morning and timestamps.in_morning read
 * "Tomorrow", common.to reads "After", and the plain word "to" is under _to. In timestamps one
 * minute has its own fixed string, while in_minutes takes the number, so 5 gives "in 5 min". The
 * single and multi select pickers hold equal texts in two separate blocks, so change both
 * together. The names under system.ios are Apple's Info.plist keys for permission prompts; their
 * spelling is fixed by iOS and must not be adapted to the naming used elsewhere.
 * error.fatal.description quotes the "Report bug" entry and has to follow if that label changes.
 */
export const commonTexts: typeof german = {
  common: {
    more: 'More',
    ok: 'Ok',
    cancel: 'Cancel',
    new: 'NEW',
    retry: 'Try again',
    yesterday: 'Yesterday',
    phone_number_label: 'Phone number',
    today: 'Today',
    email_address_label: 'Email address',
    invalid_email_error: 'Please enter a valid email address',
    goBack: 'Back',
    yes: 'Yes',
    no: 'No',
    unknown_name: 'Unknown',
    success: 'Completed',
    anonymous: 'Anonym',
    done: 'Done',
    me: 'Me',
    you: 'You',
    has: 'has',
    have: 'have',
    systemMessage: 'Automatic message',
    optInWelcome: 'Automatic reply',
    seeMore: 'See more',
    datePlaceholder: '01.01.2000 at 12:00',
    error: 'Error',
    saved: 'Saved',
    undo: 'Undo',
    later: 'Later',
    noPermissions: 'No permission',
    to: 'After',
    delete: 'Delete',
    save: 'Save',
    sent: 'Sent',
    at: 'at',
    in: 'in',
    _to: 'to',
    and: 'and',
    language: 'Language',
    create: 'Create',
    online: 'Online',
    offline: 'Offline',
    morning: 'Tomorrow',
    reactions: 'Reactions',
    choose: 'Select',
    member: 'User',
    email: {
      from_member: 'Email from your team',
      from_contact: 'Email from the contact',
    },
    search: 'Search',
    all: 'All',
    date_older: 'Older drafts',
  },
  search: {
    phone: 'Phone number',
    email: 'Email',
  },
  toasts: {
    attachment_saved: {
      title: 'Saved',
    },
    no_connection: {
      title: 'No internet connection',
    },
  },
  updateDialog: {
    title: 'A new version is available',
    description: 'Please update to the latest version in {0}.',
  },
  tabs: {
    home: 'Inbox',
    teamChat: 'Team Chat',
    reviews: 'Reviews',
    profile: 'Profile',
  },
  error: {
    generic_title: 'Error',
    generic_message: 'We are facing some difficulties at the moment. Please try again later.',
    service_unavailable: "We can't reach our servers at the moment.",
    no_internet_connection: 'No internet connection',
    try_after_connecting: 'Please try again as soon as you are back online.',
    toBigAttachmentFiles: 'The attachment is too big.',
    messageNotSent: 'Message was not sent.',
    emptyMessage: 'Please write a message first.',
    timeout_title: 'Timeout',
    timeout_message:
      'You are not connected to the internet or your connection is very weak. Please check your connection and try again.',
    invalid_email: 'The email address is not valid',
    invalid_phone_number: 'The phone number is not valid',
    try_again_later: 'Please try again later.',
    push_token: 'We could not turn on notifications for this phone.',
    generic: 'Sorry, something went wrong',
    fatal: {
      title: 'Oops. It looks like the app has crashed',
      description:
        'Please take a screenshot and send it to us with "Report bug" in the settings, so that we can fix it quickly.',
      event: 'Error: {0}',
      return: 'Return to inbox',
    },
    auth: {
      title: 'Login failed',
      description: 'Incorrect response from the login server',
      retry: 'Try again',
      logout: 'Logout',
    },
  },
  undo: {
    marked_spam: 'Marked as spam',
    snooze_removed: 'Reminder removed',
    marked_trash: 'Moved to trash',
    deleted: 'Reminder deleted',
  },
  timestamps: {
    in_one_minute: 'in 1 min',
    in_minutes: 'in {0} min',
    in_hours: 'in {0} h',
    in_morning: 'Tomorrow',
  },
  modal_helpers: {
    search: 'Search',
  },
  single_select_picker: {
    title: 'Select',
    search: 'Search',
    empty: {
      title: 'No search result',
      description: "Sorry, we can't find what you're looking for. Try again!",
    },
    save: 'Save',
  },
  multi_select_picker: {
    title: 'Select',
    search: 'Search',
    empty: {
      title: 'No search result',
      description: "Sorry, we can't find what you're looking for. Try again!",
    },
    save: 'Save',
  },
  country_code_picker: {
    title: 'Select area code',
    empty: {
      title: 'No search result',
      description: "Sorry, we can't find the area code you're looking for.",
    },
  },
  member_selector: {
    title: 'Select user',
    select: 'Select',
    select_all: 'Select all',
    search: 'Search for users',
    empty: {
      title: 'No search result',
      description: "Sorry, we can't find the user you are looking for.",
    },
  },
  locations: {
    title: 'Locations',
  },
  system: {
    ios: {
      NSCameraUsageDescription:
        'Corvaline wants to use your camera so you can easily take pictures and send them to your customers.',
      NSContactsUsageDescription: 'Corvaline wants to access your contacts to deposit them in the application.',
      NSLocationWhenInUseUsageDescription: '',
      NSMicrophoneUsageDescription:
        'Corvaline wants to access your microphone when you want to send videos or voice messages',
      NSPhotoLibraryAddUsageDescription:
        'Corvaline wants to access your photo and video library to store photos and videos from your messages.',
      NSPhotoLibraryUsageDescription:
        'Corvaline wants to access your photo and video library to attach photos and videos to your message.',
    },
  },
};
