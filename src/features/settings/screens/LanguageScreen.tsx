/*
 * Lists the app's languages with their flags and applies the one that is pressed. The flag table
 * is the single source for the rows and their order. A press closes the screen and hands the
 * change, together with the workspace's API client, to an action. Below the list, a banner opens a
 * web page for requesting another language, provided that its address is configured.
 */
import { ScrollView, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { openUrl } from '@/core/helpers/openUrl';
import { getSignedInUser } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import { Banner } from '@/design/banner/Banner';
import { Press } from '@/design/buttons/Press';
import { icons } from '@/design/icons/icons';
import { Country } from '@/design/select/Country';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import type { Language } from '@/i18n/initializeLocalizationService';
import { useLanguage } from '@/i18n/useLanguage';
import { useLocalization } from '@/i18n/useLocalization';
import { settings } from '@/platform/settings';
import { chooseLanguage } from '../actions/chooseLanguage';
import { getIdleMark } from '../components/ChoiceRow';

/** The languages in their order on screen, with the country code of their flag. */
const flags: Record<Language, string> = { de: 'DE', en: 'GB', es: 'ES', fr: 'FR', it: 'IT', pt: 'PT' };
/**
 * Keys that are not numbers keep the order in which they are written, so the table above sets the
 * order on screen. Object.keys gives plain strings, hence the cast. It holds because the Record
 * type demands an entry for every language, so a new one does not compile until it has a flag.
 */
const languages = Object.keys(flags) as Language[];

/**
 * Reads the store at the time of the press, so the screen need not render again when the user
 * changes. Without a user the page opens with an empty value.
 */
function requestLanguage() {
  const email = getSignedInUser(store.getState())?.email ?? '';
  // The mail address is encoded, so that its characters cannot be mistaken for parts of the URL:
  // '+' becomes %2B and '@' becomes %40. It follows the '#', a part that browsers do not send to
  // the server with the request.
  void openUrl(`${settings.LANGUAGE_REQUEST_URL}#user=${encodeURIComponent(email)}`);
}

/** Chooses the language of the app, for all devices of the user. */
export default function LanguageScreen() {
  const { t } = useLocalization();
  const { key } = useTheme();
  const { accent } = useColours();
  // The inset replaces the default space instead of adding to it: 34 gives 34, and 0 on a device
  // without an inset gives 20.
  const { bottom } = useSafeAreaInsets();
  const client = useWorkspaceApiClient();
  // The row of this language is ticked. All others get the idle mark, which depends on the theme.
  const current = useLanguage();
  const close = useCloseOnce();

  return (
    <StackSheet.Container>
      <StackSheet.Header title={t.language.title()} BackIcon={StackSheet.Exit} onBackPress={() => close()} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[$content, { paddingBottom: bottom || 20 }]}
      >
        <View testID="APP_LANGUAGE_LIST">
          {languages.map((locale) => (
            <Country
              key={locale}
              countryCode={flags[locale]}
              title={t.language[locale]()}
              variant="select"
              checkbox={{ checked: locale === current, style: locale !== current && getIdleMark(key) }}
              onPress={() => close(() => void chooseLanguage(client, locale))}
            />
          ))}
        </View>
        {settings.LANGUAGE_REQUEST_URL !== '' && (
          <Press feedback="shrink" activeScale={0.995} onPress={requestLanguage} testID="REQUEST_LANGUAGE_BANNER">
            <Banner
              Icon={icons.languages}
              iconProps={{ width: 16, height: 16 }}
              title={t.language.more.title()}
              description={t.language.more.description()}
              descriptionStyle={{ color: accent, textDecorationLine: 'underline' }}
            />
          </Press>
        )}
      </ScrollView>
    </StackSheet.Container>
  );
}

/**
 * The space at the bottom is missing here, because it depends on the device and is added while
 * rendering.
 */
const $content: ViewStyle = { paddingTop: 8, paddingHorizontal: 16, gap: 20 };
