/*
 * Shows a searchable list of people with a check box each, and a save button in the header. The
 * search text is the one piece of state it keeps itself; the choice lives with the caller, which
 * gets the pressed id and hands back new `chosenIds`. So a chosen person whom the search hides
 * stays chosen.
 */
import { type ComponentProps, type ReactNode, useState } from 'react';
import { Member, type MemberProps } from '@/design/people/Member';
import { NoMembers } from '@/design/people/NoMembers';
import { PickerFrame } from '@/design/select/PickerFrame';
import type { CheckboxProps } from '@/design/shared/Checkbox';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { useLocalization } from '@/i18n/useLocalization';
import { filterMembers } from '../../logic/filterMembers';
import { SaveMembers, Saving, useIdleColor } from './HeaderActions';

type Props = {
  title: string;
  /** Shown above the search. */
  intro?: ReactNode;
  members: readonly MemberProps['user'][];
  teamLoads: ComponentProps<typeof NoMembers>['loads'];
  /**
   * Decides which boxes are checked, and overrides a `checked` in `checkbox`.
   */
  chosenIds: readonly string[];
  /** How the boxes look. */
  checkbox?: CheckboxProps;
  /**
   * Called for chosen and unchosen people alike, so the caller has to tell adding from removing.
   */
  onPress: (id: string) => void;
  onRefresh: () => Promise<unknown>;
  /** Without it there is no save button. */
  onSave?: () => void;
  /** Whether there is something to save. */
  isChanged: boolean;
  isSaving: boolean;
  /** Shown above the list. */
  children?: ReactNode;
};

/** Chooses people for a group, out of a list that can be searched. */
export function MemberPicker({
  title,
  intro,
  members,
  teamLoads,
  chosenIds,
  checkbox,
  onPress,
  onRefresh,
  onSave,
  isChanged,
  isSaving,
  children,
}: Props) {
  const texts = useLocalization().t.teamchat.inviteMembers;
  const [query, setQuery] = useState('');
  const idleColor = useIdleColor();
  // Undefined without `onSave`, which leaves the header without a button; while saving, the
  // spinner goes in its place.
  const SaveIcon = onSave && SaveMembers;
  // The rows depend on `chosenIds` as well as on `items`, so it is also passed as `extraData`: a
  // press changes no item.
  return (
    <PickerFrame
      title={title}
      header={{
        BackIcon: StackSheet.Exit,
        ExitIcon: isSaving ? Saving : SaveIcon,
        exitLabel: texts.save(),
        exitStyle: isChanged ? undefined : { color: idleColor },
        onExitPress: onSave,
      }}
      intro={intro}
      searchTitle={texts.search.placeholder()}
      EmptyView={<NoMembers loads={teamLoads} emptyTexts={texts.empty} />}
      items={filterMembers(members, query)}
      onSearch={setQuery}
      onRefresh={onRefresh}
      getKey={(member) => member.id}
      renderRow={(member) => (
        <Member
          user={member}
          variant="select"
          checkbox={{ ...checkbox, checked: chosenIds.includes(member.id) }}
          onPress={() => onPress(member.id)}
          style={{ paddingHorizontal: 16 }}
        />
      )}
      rowHeight={48}
      extraData={chosenIds}
    >
      {children}
    </PickerFrame>
  );
}
