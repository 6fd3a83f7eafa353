/*
 * Renders a pressable block with a group's name, its description and a line on its creation, which
 * opens the 'Information' sheet for that group. The founder's name is put together from the chat's
 * own `owner` and the member in the store, then goes with the creation date into one localized
 * text. `EmptyChat` and `OldestEnd` both use the block and place it through `containerStyle`.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/store';
import { getMemberById } from '@/core/store/team/selectors';
import { Press } from '@/design/buttons/Press';
import { icons } from '@/design/icons/icons';
import { Text } from '@/design/text/Text';
import { MEDIUM_HIT_SLOP } from '@/design/theme/constants';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import { getNameString } from '@/model/names';
import type { V2Chat } from '@/model/teamChat';

type Props = { group: V2Chat; containerStyle?: StyleProp<ViewStyle> };

/** The start of a group's timeline: its name, its description, and who has created it. */
export function GroupInformation({ group, containerStyle }: Props) {
  const { id, name, description, createdAt, owner } = group;
  const { faint: quiet, ink } = useColours();
  const { t } = useLocalization();
  const member = useAppSelector((state) => getMemberById(state, owner?.id));
  // Of a member who is not loaded yet, the store can have the presence but no name.
  const founder = { ...owner, ...member };
  // In the merge above, the store's fields win and the others stay: an owner with the first name
  // Ada and a store entry with the presence alone still give Ada.
  const creation = t.teamChat.groupInfo.creationInfo(
    getNameString(t, founder.firstName, founder.lastName),
    new CorvalineDate(createdAt).formatSimple(),
  );
  return (
    <Press onPress={() => openBottomSheet('Information', { id })} hitSlop={MEDIUM_HIT_SLOP} style={containerStyle}>
      <View style={$title}>
        <Text preset="Display xs" text={name ?? ''} numberOfLines={2} color={ink} style={$name} />
        <icons.info size={24} color={ink} />
      </View>
      {!!description && <Text preset="Text sm" weight="regular" text={description} color={quiet} style={$line} />}
      <Text preset="Text xxs" weight="regular" text={creation} color={quiet} style={$line} />
    </Press>
  );
}

const $title: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 8, marginHorizontal: 16, marginBottom: 8 };
/**
 * A long name gives way, so that the icon beside it keeps its place in the row.
 */
const $name: TextStyle = { flexShrink: 1 };
const $line: TextStyle = { marginHorizontal: 16, marginBottom: 8 };
