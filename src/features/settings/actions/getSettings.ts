/*
 * Builds the settings screen's content as plain data: sections with a title, each holding rows
 * with a text, an icon and a press handler. Rows that depend on the platform, the role or a
 * configured address are written in place as conditions that may give `false`. The last step drops
 * those, gives the remaining rows a common icon size and leaves out sections with no rows. Texts
 * are resolved during the call, so a new language, theme or role shows only when it is called
 * again with new values. The handlers do their work only when a row is pressed.
 */
import { openInAppBrowser } from '@/core/helpers/openInAppBrowser';
import { openSupport } from '@/core/helpers/openSupport';
import { openUrl } from '@/core/helpers/openUrl';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { REVIEW_URL } from '@/core/session/launchUrls';
import { icons } from '@/design/icons/icons';
import type { IconComponent, IconProps } from '@/design/icons/types';
import { type ListMenuVariant, ListMenuVariants } from '@/design/quickActions/ListMenuVariants';
import { type ThemeScheme, themes } from '@/design/theme/themes';
import { onContactsImportSettingsPress } from '@/features/contacts/actions/importContacts';
import type { Translator } from '@/i18n/Translator';
import { type Role, Roles } from '@/model/people';
import { platformName } from '@/platform/deviceInfo';
import { supportChat } from '@/platform/supportChat';
import { getThemeName } from '../logic/getThemeName';
import { PROFILE_URLS } from '../logic/profileUrls';
import { onNotificationsSettingsPress } from './onNotificationsSettingsPress';

/**
 * Only `title` is required. The `Settings` component takes the same fields as its props, so a
 * field added here becomes a prop of the row there too.
 */
export type SettingsItem = {
  title: string;
  Icon?: IconComponent;
  /**
   * Replaces the shared icon size as a whole, without merging: a row that sets only `width` here
   * gets no `height` of 20.
   */
  iconProps?: IconProps;
  variant?: ListMenuVariant;
  badge?: string;
  /** The present choice, shown at the end of the row. */
  value?: string;
  testID?: string;
  onPress?: () => void;
};

/**
 * The title may be empty, as in the last section, so `testID` is the field that tells sections
 * apart.
 */
export type SettingsSection = { title: string; testID: string; data: SettingsItem[] };

type Context = {
  t: Translator;
  role: Role;
  scheme: ThemeScheme;
  /** The name of the language in that language, such as "Deutsch". */
  language?: string;
  logout: () => void;
};

const { SUBMENU } = ListMenuVariants;
/**
 * One object shared by all rows that bring no `iconProps` of their own, so it must not be changed
 * in place.
 */
const iconProps = { width: 20, height: 20 };

/** A row that opens a web page. Left out if the build has no address for it. */
const toPage = (url: string, row: SettingsItem) => url !== '' && { ...row, onPress: () => openInAppBrowser(url) };

/** The sections and rows of the settings. */
export function getSettings({ t, role, scheme, language, logout }: Context): SettingsSection[] {
  const texts = t.profile;
  const badge = t.common.new();
  // The wider row type admits `false`, which is what `condition && {…}` gives when the condition
  // does not hold. This keeps a conditional row at its place in the order. The return type has no
  // `false`, so these entries have to be filtered out below.
  const sections: (Omit<SettingsSection, 'data'> & { data: (SettingsItem | false)[] })[] = [
    {
      title: texts.settings.personal(),
      testID: 'SETTINGS_PERSONAL',
      data: [
        {
          title: texts.personalSectionTitle(),
          Icon: icons.circleUser,
          variant: SUBMENU,
          testID: 'SETTINGS_PERSONAL_EDIT_PROFILE',
          onPress: () => openBottomSheet('EditProfile'),
        },
        {
          title: texts.notifications(),
          Icon: icons.bell,
          variant: SUBMENU,
          onPress: onNotificationsSettingsPress,
        },
        {
          title: texts.language(),
          Icon: icons.languages,
          variant: SUBMENU,
          value: language,
          testID: 'SETTINGS_PERSONAL_LANGUAGE',
          onPress: () => openBottomSheet('Language'),
        },
        {
          title: texts.theme(),
          Icon: icons.palette,
          variant: SUBMENU,
          badge,
          // No value for "System settings": in most languages it is too long for the row.
          value: scheme === themes.system ? undefined : getThemeName(t, scheme),
          onPress: () => openBottomSheet('Theme'),
        },
        platformName === 'ios' && {
          title: texts.icon(),
          Icon: icons.smartphone,
          variant: SUBMENU,
          badge,
          onPress: () => openBottomSheet('AppIcon'),
        },
        { title: texts.importContacts(), Icon: icons.bookUser, onPress: onContactsImportSettingsPress },
        role === Roles.admin && {
          title: texts.campaigns(),
          Icon: icons.calendarClock,
          variant: SUBMENU,
          onPress: () => openBottomSheet('Campaigns'),
        },
      ],
    },
    {
      title: texts.settings.help(),
      testID: 'SETTINGS_HELP',
      data: [
        {
          title: texts.support(),
          Icon: icons.lifeBuoy,
          variant: SUBMENU,
          testID: 'SETTINGS_SUPPORT_CENTER',
          // The function is passed on without being called: `openSupport` decides whether it runs
          // or the web application opens instead.
          onPress: () => openSupport(supportChat.openHelpCenter),
        },
        {
          title: texts.contactSupport(),
          Icon: icons.messageCircle,
          variant: SUBMENU,
          testID: 'SETTINGS_HELP_CONTACT_SUPPORT',
          onPress: () => openSupport(supportChat.openMessageComposer),
        },
        {
          title: texts.bugReport(),
          Icon: icons.bug,
          variant: SUBMENU,
          testID: 'SETTINGS_HELP_BUG_REPORT',
          onPress: () => openBottomSheet('BugReport'),
        },
      ],
    },
    {
      title: texts.settings.legal(),
      testID: 'SETTINGS_LEGAL',
      data: [
        toPage(PROFILE_URLS.about, { title: texts.impressum(), Icon: icons.building2 }),
        toPage(PROFILE_URLS.privacyPolicy, { title: texts.privacyPolicy(), Icon: icons.shieldCheck }),
        toPage(PROFILE_URLS.termsOfUse, { title: texts.termsOfUse(), Icon: icons.fileText }),
      ],
    },
    {
      title: '',
      testID: 'SETTINGS_SYSTEM',
      data: [
        // There is only an address for Android's app store.
        platformName === 'android' && {
          title: texts.rate(),
          Icon: icons.star,
          badge,
          onPress: () => openUrl(REVIEW_URL),
        },
        { title: texts.logout(), Icon: icons.logOut, testID: 'SETTINGS_SYSTEM_LOGOUT', onPress: logout },
      ],
    },
  ];
  // False entries go first and empty sections second, because `[false, false, false]` still has
  // length 3. On Android a user who is no admin has seven personal entries, of which the icon and
  // the campaigns are `false`, so five rows remain. If all three legal addresses are empty, that
  // section ends with no rows and is dropped. `...row` comes after `iconProps`, so that a row's
  // own value wins.
  return sections
    .map(({ data, ...section }) => ({
      ...section,
      data: data.filter((row) => row !== false).map((row) => ({ iconProps, ...row })),
    }))
    .filter(({ data }) => data.length > 0);
}
