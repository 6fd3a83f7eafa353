import { type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import { TimelineCells } from '@/features/timeline/components/activity/TimelineCells';
import { useLocalization } from '@/i18n/useLocalization';
import { getNameString } from '@/model/names';

/** A direct chat before its first message. */
export function EmptyDirect({ firstName = '', lastName = '' }: { firstName?: string; lastName?: string }) {
  const { key } = useTheme();
  const { t } = useLocalization();
  return (
    <View style={$place}>
      <TimelineCells.TeamchatTimestamp timestamp={new Date().toISOString()} />
      <Text
        preset="Text sm"
        weight="regular"
        text={t.teamchat.chat.direct.placeholder(getNameString(t, firstName, lastName))}
        color={adaptable(key, colors.lunar.dark740, colors.lightmode.text.grey)}
        style={$text}
      />
    </View>
  );
}

const $place: ViewStyle = { flex: 1, justifyContent: 'flex-end', paddingBottom: 50 };
const $text: TextStyle = { marginTop: 16, marginHorizontal: 16 };
