import { type TextStyle, View, type ViewStyle } from 'react-native';
import { PlainText } from '@/design/text/PlainText';
import { Text } from '@/design/text/Text';
import { colors } from '@/design/theme/colors';
import { weights } from '@/design/theme/typography';
import { Onboarding } from '@/features/login/Onboarding';
import { PARSED_TEXT_REGEXP } from '@/features/timeline/logic/parsedText';
import { useLocalization } from '@/i18n/useLocalization';
import type { IdentityUser } from '@/platform/identityTokens';

/** Shows who is signed in, with the e-mail address emphasised. */
export function Greeting({ user }: { user: IdentityUser | null }) {
  const { t } = useLocalization();
  const { name, nickname, email } = user ?? {};
  // The pattern finds no empty address, so a missing one becomes a space.
  const [before, address, after] = t.manageWorkspaces.subtitle(email || ' ').split(PARSED_TEXT_REGEXP);
  return (
    <View style={$greeting}>
      <Onboarding variant={2} width={168} />
      <Text
        role="heading"
        preset="Display sm"
        weight="semiBold"
        align="center"
        text={t.manageWorkspaces.title(name || nickname)}
        color={colors.lightmode.text.black}
        style={$wide}
      />
      <Text
        preset="Body mb"
        weight="regular"
        align="center"
        text={[
          before,
          <PlainText key="address" style={$address}>
            {address}
          </PlainText>,
          after,
        ]}
        color={colors.lightmode.text.grey}
        style={$wide}
      />
    </View>
  );
}

const $greeting: ViewStyle = { alignItems: 'center', gap: 8, paddingTop: 16 };
/** The full width. Without it, browsers do not break a long name or address, and it leaves the screen. */
const $wide: TextStyle = { alignSelf: 'stretch' };
const $address: TextStyle = { fontWeight: weights.semiBold };
