/*
 * Fills a direct chat that has no messages with today's date and a hint that contains the other
 * person's name. `useTimeText` supplies the date, and `getNameString` builds the name from the two
 * parts, each of which may be undefined.
 */
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { useTimeText } from '@/core/helpers/useTimeText';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';
import { TimelineCells } from '@/features/timeline/components/activity/TimelineCells';
import { useLocalization } from '@/i18n/useLocalization';
import { getNameString } from '@/model/names';

/** Shown in a direct chat without messages. */
export function EmptyDirect({ firstName, lastName }: { firstName?: string; lastName?: string }) {
  const { hint } = useColours();
  const { t } = useLocalization();
  // The chat can stay open past midnight.
  const today = useTimeText(() => new Date().toDateString());
  return (
    <View style={$place}>
      <TimelineCells.TeamchatTimestamp timestamp={today} />
      <Text
        preset="Text sm"
        weight="regular"
        text={t.teamchat.chat.direct.placeholder(getNameString(t, firstName, lastName))}
        color={hint}
        style={$text}
      />
    </View>
  );
}

/**
 * Both texts sit at the bottom, 50 above the lower edge.
 */
const $place: ViewStyle = { flex: 1, justifyContent: 'flex-end', paddingBottom: 50 };
const $text: TextStyle = { marginTop: 16, marginHorizontal: 16 };
