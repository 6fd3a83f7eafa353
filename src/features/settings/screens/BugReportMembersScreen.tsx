/*
 * Lets the user tick several members and hands their ids back through the route. The ticks live in
 * a local draft that starts with the ids from the route, and the opener learns of changes when the
 * user presses the text in the header. The search narrows the rows but leaves the draft alone, so
 * members who are filtered out stay chosen. The row for choosing all works on the rows shown at
 * that moment.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { ViewStyle } from 'react-native';
import { fuzzySearch } from '@/core/helpers/fuzzySearch';
import { haptic } from '@/core/helpers/haptic';
import { isEqual } from '@/core/helpers/isEqual';
import { toggle } from '@/core/helpers/toggle';
import type { RouteParams } from '@/core/navigation/types';
import { useAppSelector } from '@/core/store/store';
import { getSortedMembers } from '@/core/store/team/selectors';
import { useMembers } from '@/core/store/team/useMembers';
import { Press } from '@/design/buttons/Press';
import type { IconProps } from '@/design/icons/types';
import { Member } from '@/design/people/Member';
import { NoMembers } from '@/design/people/NoMembers';
import { PickerFrame } from '@/design/select/PickerFrame';
import { Checkbox } from '@/design/shared/Checkbox';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { Text } from '@/design/text/Text';
import { text } from '@/design/text/textStyles';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';

/** Chooses the colleagues who have the problem. */
export default function BugReportMembersScreen() {
  // The default is a new array in each render. That does no harm here, as the state takes its
  // first value only and the comparison goes through isEqual instead of identity.
  const { selectedMembers = [], onSelect } = useRoute<RouteProp<RouteParams, 'BugReportMembers'>>().params ?? {};
  const { t } = useLocalization();
  const { key } = useTheme();
  const { accent, ink } = useColours();
  const close = useCloseOnce();
  const loads = useMembers();
  const members = useAppSelector(getSortedMembers);
  const [search, setSearch] = useState('');
  // A draft of the choice. Later changes of the route params do not reach it, because useState
  // reads its argument on the first render only. It is also the extraData of the list, since the
  // ticks can change while the items stay the same.
  const [ids, setIds] = useState(selectedMembers);
  // An empty search skips the fuzzy search and keeps the sorted order of the selector.
  const shown = search ? fuzzySearch(members, search, ['firstName', 'lastName']) : members;
  // Looks at the shown rows only: with a and b chosen and a search that shows just a, this is
  // true. It is also true for no rows at all, but then the row that uses it is not rendered.
  const isEveryChosen = shown.every(({ id }) => ids.includes(id));

  // Both a press on one member and the row for all end here, with the complete next list of ids
  // and not with a difference.
  const choose = (next: string[]) => {
    haptic.light();
    setIds(next);
  };
  // Compares with the ids the screen was opened with, so it colours the header text and decides
  // whether saving reports anything.
  const isChanged = !isEqual(ids, selectedMembers);
  const save = () =>
    close(() => {
      // An unchanged choice closes the screen without a call to onSelect, so the opener keeps its
      // values as they are.
      if (!isChanged) return;
      haptic.medium();
      onSelect?.(ids);
    });
  return (
    <PickerFrame
      header={{
        title: t.memberSelector.title(),
        ExitIcon: SelectText,
        exitLabel: t.memberSelector.select(),
        exitStyle: {
          color: isChanged ? accent : adaptable(key, colors.lunar.dark500, colors.lightmode.text.disabled),
        },
        onExitPress: save,
      }}
      searchTitle={t.memberSelector.search()}
      EmptyView={<NoMembers loads={loads} />}
      items={shown}
      onSearch={setSearch}
      onRefresh={loads.refresh}
      getKey={({ id }) => id}
      rowHeight={48}
      extraData={ids}
      renderRow={({ id, firstName, lastName, profilePicture }) => (
        <Member
          user={{ id, firstName, lastName, profilePicture }}
          variant="select"
          checkbox={{ checked: ids.includes(id) }}
          testID="BUG_REPORT_SELECT_MEMBER"
          onPress={() => choose(toggle(ids, id))}
          style={{ paddingHorizontal: 16 }}
        />
      )}
    >
      {shown.length > 0 && (
        <Press
          role="checkbox"
          checked={isEveryChosen}
          feedback="dim"
          // Chooses exactly the members shown, or nobody. So during a search it drops others that were chosen.
          onPress={() => choose(isEveryChosen ? [] : shown.map(({ id }) => id))}
          style={$all}
        >
          <Text text={t.memberSelector.selectAll()} preset="Body mb" decoration="link" color={ink} />
          <Checkbox checked={isEveryChosen} />
        </Press>
      )}
    </PickerFrame>
  );
}

/** A text instead of an icon in the header. */
function SelectText({ color }: IconProps) {
  // The header passes the colour, which is the accent after a change and a muted one before it.
  // The text stays pressable in both cases.
  const { t } = useLocalization();
  return (
    <Text
      testID="BUG_REPORT_MEMBERS_SAVE"
      text={t.memberSelector.select()}
      numberOfLines={1}
      color={color}
      style={text.stackSheetHeaderSave}
    />
  );
}

const $all: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  height: 40,
  paddingHorizontal: 16,
};
