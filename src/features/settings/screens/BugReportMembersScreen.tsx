import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { ViewStyle } from 'react-native';
import { fuzzySearch } from '@/core/helpers/fuzzySearch';
import { haptic } from '@/core/helpers/haptic';
import type { RouteParams } from '@/core/navigation/types';
import { useAppSelector } from '@/core/store/store';
import { getSortedMembers } from '@/core/store/team/selectors';
import { useMembers } from '@/core/store/team/useMembers';
import { Press } from '@/design/buttons/Press';
import { Checkbox } from '@/design/checkbox/Checkbox';
import { Member } from '@/design/people/Member';
import { PickerFrame } from '@/design/select/PickerFrame';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { isEqual } from '@/design/theme/deepMemo';
import { useTheme } from '@/design/theme/useTheme';
import { toggle } from '@/features/inbox/logic/toggle';
import { useLocalization } from '@/i18n/useLocalization';

/** The colleagues whom the problem concerns. */
export default function BugReportMembersScreen() {
  const { selectedMembers = [], onSelect } = useRoute<RouteProp<RouteParams, 'BugReportMembers'>>().params ?? {};
  const { t } = useLocalization();
  const { key } = useTheme();
  const close = useCloseOnce();
  const { refresh } = useMembers();
  const members = useAppSelector(getSortedMembers);
  const [search, setSearch] = useState('');
  const [ids, setIds] = useState(selectedMembers);
  const shown = search ? fuzzySearch(members, search, ['firstName', 'lastName']) : members;
  const isEveryChosen = shown.every(({ id }) => ids.includes(id));

  const choose = (next: string[]) => {
    haptic.light();
    setIds(next);
  };
  const save = () =>
    close(() => {
      haptic.medium();
      onSelect?.(ids);
    });
  return (
    <PickerFrame
      title={t.memberSelector.title()}
      searchTitle={t.memberSelector.search()}
      emptyTexts={t.memberSelector.empty}
      items={shown}
      onSearch={setSearch}
      onRefresh={refresh}
      getKey={({ id }) => id}
      rowHeight={48}
      extraData={ids}
      renderRow={({ id, firstName, lastName, profilePicture }) => (
        <Member
          user={{ id, firstName, lastName, profilePicture }}
          variant="select"
          checkbox={{ checked: ids.includes(id) }}
          onPress={() => choose(toggle(ids, id))}
          style={{ paddingHorizontal: 16 }}
        />
      )}
      hasSave
      saveButton={
        !isEqual(ids, selectedMembers) && (
          <StackSheet.FloatingSave variant="gradient" title={t.memberSelector.select()} onPress={save} />
        )
      }
    >
      {shown.length > 0 && (
        <Press
          role="checkbox"
          checked={isEveryChosen}
          feedback="dim"
          onPress={() => choose(isEveryChosen ? [] : shown.map(({ id }) => id))}
          style={$all}
        >
          <Text
            text={t.memberSelector.selectAll()}
            preset="Body mb"
            decoration="link"
            color={adaptable(key, colors.text.primary, colors.lightmode.text.black)}
          />
          <Checkbox checked={isEveryChosen} isHidden />
        </Press>
      )}
    </PickerFrame>
  );
}

const $all: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  height: 40,
  paddingHorizontal: 16,
};
