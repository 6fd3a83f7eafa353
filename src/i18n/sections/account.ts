import { format } from '../format';
import type { Lookup } from '../types';

const screens = 3;
const knownScreen = (screen?: number) => (screen !== undefined && screen < screens ? screen : 0);

export const manageWorkspaces = (t: Lookup) => ({
  title: (name = '') => format(t('manage_workspaces.title'), [name]),
  subtitle: (email = '') => format(t('manage_workspaces.subtitle'), [email]),
  joinedWorkspaces: () => t('manage_workspaces.joined_workspaces'),
  workspaceInvites: () => t('manage_workspaces.workspace_invites'),
  acceptWorkspaceInvite: () => t('manage_workspaces.accept_workspace_invite'),
  rejectWorkspaceInvite: () => t('manage_workspaces.reject_workspace_invite'),
  logout: () => t('manage_workspaces.logout'),
});

export const workspaceCard = (t: Lookup) => ({
  members: (count = 0) => format(t('workspace_card.members'), [count]),
  membersAndPlan: (count = 0, plan = '') => format(t('workspace_card.members_and_plan'), [count, plan]),
});

export const theme = (t: Lookup) => ({
  light: () => t('theme.light'),
  dark: () => t('theme.dark'),
  system: () => t('theme.system'),
});

export const appIcon = (t: Lookup) => ({
  blue: () => t('app_icon.blue'),
  white: () => t('app_icon.white'),
  black: () => t('app_icon.black'),
});

export const profile = (t: Lookup) => ({
  workspace: () => t('profile.workspace'),
  bugReport: () => t('profile.bug_report'),
  title: () => t('profile.title'),
  tabTitle: () => t('profile.tabTitle'),
  impressum: () => t('profile.impressum'),
  campaigns: () => t('profile.campaigns'),
  privacyPolicy: () => t('profile.privacy_policy'),
  termsOfUse: () => t('profile.terms_of_use'),
  logout: () => t('profile.logout'),
  personalSectionTitle: () => t('profile.personal_section_title'),
  notifications: () => t('profile.notifications'),
  newNotificationsTitle: () => t('profile.newNotificationsTitle'),
  newNotificationsDesc: () => t('profile.newNotificationsDesc'),
  reSubscribeForPushesDesc: () => t('profile.reSubscribeForPushesDesc'),
  importContacts: () => t('profile.importContacts'),
  version: (version: string, build: string | number) => `${t('profile.version')} ${version} (${build})`,
  deleteAvatar: () => t('profile.deleteAvatar'),
  addAvatar: () => t('profile.addAvatar'),
  rate: () => t('profile.rate'),
  contactSupport: () => t('profile.contact_support'),
  support: () => t('profile.support'),
  icon: () => t('profile.icon'),
  theme: () => t('profile.theme'),
  language: () => t('profile.language'),
  settings: {
    personal: () => t('profile.settings.personal'),
    help: () => t('profile.settings.help'),
    legal: () => t('profile.settings.legal'),
  },
});

export const editProfile = (t: Lookup) => ({
  new: {
    title: () => t('edit_profile.new.title'),
    form: {
      firstName: () => t('edit_profile.new.form.first_name'),
      lastName: () => t('edit_profile.new.form.last_name'),
      email: () => t('edit_profile.new.form.email'),
      emailHelper: () => t('edit_profile.new.form.email_helper'),
      phone: () => t('edit_profile.new.form.phone'),
      errors: {
        empty: () => t('edit_profile.new.form.errors.empty'),
        invalidNumber: () => t('edit_profile.new.form.errors.invalid_number'),
        invalidEmail: () => t('edit_profile.new.form.errors.invalid_email'),
      },
    },
    avatar: {
      change: () => t('edit_profile.new.avatar.change'),
      add: () => t('edit_profile.new.avatar.add'),
      actions: {
        remove: () => t('edit_profile.new.avatar.actions.remove'),
        add: () => t('edit_profile.new.avatar.actions.add'),
      },
      title: () => t('edit_profile.new.avatar.title'),
      description: () => t('edit_profile.new.avatar.description'),
    },
  },
  title: () => t('edit_profile.title'),
  firstNameLabel: () => t('edit_profile.first_name_label'),
  lastNameLabel: () => t('edit_profile.last_name_label'),
  emptyMobileAndEmail: () => t('edit_profile.empty_mobile_and_email'),
  street: () => t('edit_profile.street'),
  streetPlaceholder: () => t('edit_profile.streetPlaceholder'),
  city: () => t('edit_profile.city'),
  cityPlaceholder: () => t('edit_profile.cityPlaceholder'),
  postalCode: () => t('edit_profile.postalCode'),
  postalCodePlaceholder: () => t('edit_profile.postalCodePlaceholder'),
  birthday: () => t('edit_profile.birthday'),
  birthdayPlaceholder: () => t('edit_profile.birthdayPlaceholder'),
  gender: () => t('edit_profile.gender'),
  male: () => t('edit_profile.male'),
  female: () => t('edit_profile.female'),
  diverse: () => t('edit_profile.diverse'),
  genderPlaceholder: () => t('edit_profile.genderPlaceholder'),
  emptyMobileNumber: () => t('edit_profile.empty_mobile'),
});

export const onboarding = (t: Lookup) => ({
  skip: () => t('onboarding.skip'),
  next: () => t('onboarding.next'),
  done: () => t('onboarding.done'),
  carousel: {
    title: (page = 0) => t(`onboarding.carousel.${page}.title`),
    description: (page = 0) => t(`onboarding.carousel.${page}.description`),
  },
  title: (screen?: number) => t(`onboarding.screens.${knownScreen(screen)}.title`),
  description: (screen?: number) => t(`onboarding.screens.${knownScreen(screen)}.description`),
});

export const login = (t: Lookup) => ({
  newTitle: () => t('login.new_title'),
  newLoginButtonTitle: () => t('login.new_login_button_title'),
  description: () => t('login.description'),
});

export const workspaceSwitcher = (t: Lookup) => ({
  title: () => t('workspace_switcher.title'),
});

export const language = (t: Lookup) => ({
  title: () => t('language.title'),
  de: () => t('language.de'),
  en: () => t('language.en'),
  es: () => t('language.es'),
  fr: () => t('language.fr'),
  it: () => t('language.it'),
  pt: () => t('language.pt'),
  more: {
    title: () => t('language.more.title'),
    description: () => t('language.more.description'),
  },
});

export const noAccess = (t: Lookup) => ({
  title: () => t('no_access.title'),
  description: () => t('no_access.description'),
  understand: () => t('no_access.understand'),
});

export const subscriptionPlans = (t: Lookup) => ({
  free: () => t('subscription_plans.FREE'),
  basic: () => t('subscription_plans.BASIC'),
  professional: () => t('subscription_plans.PROFESSIONAL'),
  advanced: () => t('subscription_plans.ADVANCED'),
  premium: () => t('subscription_plans.PREMIUM'),
  internal: () => t('subscription_plans.INTERNAL'),
  partner: () => t('subscription_plans.PARTNER'),
  familyAndFriends: () => t('subscription_plans.FAMILY_AND_FRIENDS'),
});
