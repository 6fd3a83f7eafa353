/*
 * Builds the text sections for the account, profile, onboarding and subscription screens from a
 * lookup function. Plain texts are listed by key and made by `texts`; those with values go through
 * `format`, and those whose name differs from the key are written out. The members are functions,
 * so a text is looked up when it is called and follows a later change of language.
 */
import { format } from '../format';
import { texts } from '../texts';
import type { Lookup } from '../types';

/**
 * The number of entries under `onboarding.screens` that `knownScreen` accepts, counted from 0.
 * Raise it together with the texts when a screen is added.
 */
const screens = 3;
/**
 * Falls back to the first screen: 2 stays 2, while 3 and undefined become 0.
 */
const knownScreen = (screen?: number) => (screen !== undefined && screen < screens ? screen : 0);

export const manageWorkspaces = (t: Lookup) => ({
  // The default is an empty string because `format` leaves "{0}" in the text for undefined, but
  // replaces it by an empty value.
  title: (name = '') => format(t('manage_workspaces.title'), [name]),
  subtitle: (email = '') => format(t('manage_workspaces.subtitle'), [email]),
  ...texts(t, 'manage_workspaces', [
    'joined_workspaces',
    'workspace_invites',
    'accept_workspace_invite',
    'reject_workspace_invite',
    'logout',
  ]),
});

export const workspaceCard = (t: Lookup) => ({
  members: (count = 0) => format(t('workspace_card.members'), [count]),
  // The order of the values is fixed by the placeholders: "{0}" is the count and "{1}" the plan.
  membersAndPlan: (count = 0, plan = '') => format(t('workspace_card.members_and_plan'), [count, plan]),
});

export const theme = (t: Lookup) => texts(t, 'theme', ['light', 'dark', 'system']);

export const appIcon = (t: Lookup) => texts(t, 'app_icon', ['blue', 'white', 'black']);

export const profile = (t: Lookup) => ({
  ...texts(t, 'profile', [
    'workspace',
    'bug_report',
    'title',
    'tabTitle',
    'impressum',
    'campaigns',
    'privacy_policy',
    'terms_of_use',
    'logout',
    'personal_section_title',
    'notifications',
    'newNotificationsTitle',
    'newNotificationsDesc',
    'reSubscribeForPushesDesc',
    'importContacts',
    'deleteAvatar',
    'addAvatar',
    'rate',
    'contact_support',
    'support',
    'icon',
    'theme',
    'language',
  ]),
  // An empty build leaves out the brackets: "2.1" and 7 end in "2.1 (7)", "2.1" and "" end in
  // "2.1". The strict comparison keeps a build of 0 visible.
  version: (version: string, build: string | number) =>
    `${t('profile.version')} ${version}${build === '' ? '' : ` (${build})`}`,
  settings: texts(t, 'profile.settings', ['personal', 'help', 'legal']),
});

export const editProfile = (t: Lookup) => ({
  new: {
    title: () => t('edit_profile.new.title'),
    form: {
      ...texts(t, 'edit_profile.new.form', ['first_name', 'last_name', 'email', 'email_helper', 'phone']),
      errors: texts(t, 'edit_profile.new.form.errors', ['empty', 'invalid_number', 'invalid_email']),
    },
    avatar: {
      ...texts(t, 'edit_profile.new.avatar', ['change', 'add', 'title', 'description']),
      actions: texts(t, 'edit_profile.new.avatar.actions', ['remove', 'add']),
    },
  },
  ...texts(t, 'edit_profile', [
    'title',
    'first_name_label',
    'last_name_label',
    'empty_mobile_and_email',
    'street',
    'streetPlaceholder',
    'city',
    'cityPlaceholder',
    'postalCode',
    'postalCodePlaceholder',
    'birthday',
    'birthdayPlaceholder',
    'gender',
    'male',
    'female',
    'diverse',
    'genderPlaceholder',
  ]),
  // Written by hand since the key is `empty_mobile`; the list above has a different text for a
  // missing number and email.
  emptyMobileNumber: () => t('edit_profile.empty_mobile'),
});

export const onboarding = (t: Lookup) => ({
  ...texts(t, 'onboarding', ['skip', 'next', 'done']),
  carousel: {
    // Page 1 reads `onboarding.carousel.1.title`. The number is not limited here, unlike `screen`
    // below, so the caller must pass a page that has texts.
    title: (page = 0) => t(`onboarding.carousel.${page}.title`),
    description: (page = 0) => t(`onboarding.carousel.${page}.description`),
  },
  // Without a screen this gives the title of screen 0, and so does a number past the last one.
  title: (screen?: number) => t(`onboarding.screens.${knownScreen(screen)}.title`),
  description: (screen?: number) => t(`onboarding.screens.${knownScreen(screen)}.description`),
});

export const login = (t: Lookup) => texts(t, 'login', ['new_title', 'new_login_button_title', 'description']);

export const workspaceSwitcher = (t: Lookup) => ({
  title: () => t('workspace_switcher.title'),
});

export const language = (t: Lookup) => ({
  ...texts(t, 'language', ['title', 'de', 'en', 'es', 'fr', 'it', 'pt']),
  more: texts(t, 'language.more', ['title', 'description']),
});

export const noAccess = (t: Lookup) => texts(t, 'no_access', ['title', 'description', 'understand']);

export const subscriptionPlans = (t: Lookup) => ({
  // The keys in this section are in capitals, so each plan is mapped by hand to its name in the
  // code.
  free: () => t('subscription_plans.FREE'),
  basic: () => t('subscription_plans.BASIC'),
  professional: () => t('subscription_plans.PROFESSIONAL'),
  advanced: () => t('subscription_plans.ADVANCED'),
  premium: () => t('subscription_plans.PREMIUM'),
  internal: () => t('subscription_plans.INTERNAL'),
  partner: () => t('subscription_plans.PARTNER'),
  familyAndFriends: () => t('subscription_plans.FAMILY_AND_FRIENDS'),
});
