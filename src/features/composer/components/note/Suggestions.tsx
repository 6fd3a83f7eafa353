/*
 * Fills the suggestion list with team members, using their ids as keys, and hands the whole member
 * to `onSelect` when a row is pressed.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { TeamMember } from '@/core/store/team/team';
import { Member } from '@/design/people/Member';
import { deepMemo } from '@/design/theme/deepMemo';
import { SuggestionList } from './SuggestionList';

type Props = {
  members: TeamMember[];
  activeIndex: number;
  onSelect: (member: TeamMember) => void;
  style?: StyleProp<ViewStyle>;
};

/** Suggests colleagues for a mention. */
export const Suggestions = deepMemo(function Suggestions({ members, activeIndex, onSelect, style }: Props) {
  // `rowStyle` has to reach the row: it carries the fixed height and the highlight of the active
  // one.
  return (
    <SuggestionList
      items={members}
      activeIndex={activeIndex}
      getKey={({ id }) => id}
      renderRow={(member, rowStyle) => (
        <Member user={member} withSelfHighlight onPress={() => onSelect(member)} style={rowStyle} />
      )}
      style={style}
    />
  );
});
