import { View, type ViewStyle } from 'react-native';
import { Text } from '@/design/text/Text';
import { colors } from '@/design/theme/colors';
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
  const grey = colors.lightmode.text.grey;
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
      />
      <View style={$subtitle}>
        <Text preset="Body mb" weight="regular" text={before} color={grey} />
        <Text preset="Body mb" weight="semiBold" text={address} color={grey} />
        <Text preset="Body mb" weight="regular" text={after} color={grey} />
      </View>
    </View>
  );
}

const $greeting: ViewStyle = { alignItems: 'center', gap: 8, paddingVertical: 16 };
const $subtitle: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' };
