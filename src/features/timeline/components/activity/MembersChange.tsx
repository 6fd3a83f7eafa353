/*
 * Renders who joined or left a team chat group, with an icon above the sentence and the time. The
 * members are put in a fixed order and joined into one text of names, which the translated
 * sentence then takes in. The sentence and the time are nested in one text element and so flow as
 * a single paragraph.
 */
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { icons } from '@/design/icons/icons';
import { PlainText } from '@/design/text/PlainText';
import { text } from '@/design/text/textStyles';
import { deepMemo } from '@/design/theme/deepMemo';
import { typography } from '@/design/theme/typography';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import { compareTexts } from '@/model/byName';
import type { Person } from '@/model/people';
import { getMembersName } from '../../logic/getMembersName';

type Member = Pick<Person, 'id' | 'firstName' | 'lastName'>;
type Props = { members?: Member[]; action?: string; createdAt?: string };

/**
 * Ordering by id makes the same members give the same names text, in whatever order they arrive.
 */
const byId = (a: Member, b: Member) => compareTexts(a.id, b.id);

/** The entry about members who have joined or left a group of the team chat. */
export const MembersChange = deepMemo(function MembersChange({ members = [], action = 'JOINED', createdAt }: Props) {
  const { softInk: color } = useColours();
  const { t } = useLocalization();
  // Any action other than "JOINED" reads as leaving, while a missing one has already defaulted to
  // joining.
  const hasJoined = action === 'JOINED';
  // toSorted works on a copy, so the array from the props keeps its order.
  const names = getMembersName(t, members.toSorted(byId));
  const logs = t.teamchat.chat.timeline.logs;
  const Icon = hasJoined ? icons.userPlus : icons.userMinus;
  return (
    <View style={$cell}>
      <Icon size={20} color={color} />
      <PlainText style={[$text, { color }]}>
        {/* The sentence ends with a line break, so the time is below it. */}
        <PlainText style={$sentence}>{hasJoined ? logs.joined(names) : logs.left(names)}</PlainText>
        <PlainText style={$time}>{createdAt ? new CorvalineDate(createdAt).getActivityLogTime() : ''}</PlainText>
      </PlainText>
    </View>
  );
});

const $cell: ViewStyle = { width: '75%', alignSelf: 'center', alignItems: 'center', marginVertical: 15 };
const $text: TextStyle = { ...text.assigneeLog, textAlign: 'center', marginTop: 4 };
const $sentence: TextStyle = { fontWeight: typography.weights.medium };
/**
 * Two more than the sentence's line height, which sets the time slightly apart: the fallback of 16
 * gives 18.
 */
const $time: TextStyle = { lineHeight: (text.assigneeLog.lineHeight ?? 16) + 2 };
