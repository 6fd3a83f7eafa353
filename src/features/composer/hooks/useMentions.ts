/*
 * Turns the markup of a text with mentions into what a field shows, and changes of the field back
 * into markup. The caret decides whether a name is being typed; if so, members are suggested, and
 * a tap or a key puts one into the markup. The caller owns the text: each change goes out through
 * `onChange` and takes effect when it returns as `value`.
 */
import { useState } from 'react';
import type { TextInputSelectionChangeEvent } from 'react-native';
import type { TeamMember } from '@/core/store/team/team';
import { useLocalization } from '@/i18n/useLocalization';
import { changeShownText, findMentionKeyword, getShownText, insertMention, toMentionParts } from '@/model/mentions';
import { getNameString } from '@/model/names';
import { useSuggestedMembers } from './useSuggestedMembers';

/** In the middle of a text, what follows the caret has not changed. */
function getCaretAfterChange(before: string, next: string) {
  // Counts the equal characters at the end. From "ab cd" to "abx cd" these are 3, so the caret is
  // at 6 - 3 = 3.
  let end = 0;
  while (end < Math.min(before.length, next.length) && before.at(-1 - end) === next.at(-1 - end)) end++;
  return next.length - end;
}

/** Lets a text field name colleagues. `value` holds them as "@[name](id)", the field shows "@name". */
export function useMentions(value: string, onChange: (value: string) => void) {
  const { t } = useLocalization();
  const shown = getShownText(value);
  // The caret is kept with the text it belongs to, so that it is not applied to another one.
  const [place, setPlace] = useState({ value, caret: shown.length });
  const [forcedCaret, setForcedCaret] = useState<number>();
  const [active, setActive] = useState(0);
  const [refusedAt, setRefusedAt] = useState<number>();

  // Whoever else changes the text adds to its end.
  const caret = place.value === value ? place.caret : shown.length;
  const found = findMentionKeyword(value, caret);
  const isOpen = found !== undefined && found.from !== refusedAt;
  const members = useSuggestedMembers(isOpen ? found.keyword : undefined);
  // Stays within a list that has become shorter. Without members it is -1, and `pressKey` finds
  // nobody.
  const activeIndex = Math.min(active, members.length - 1);

  const change = (next: string) => {
    const changed = changeShownText(value, next);
    const nextCaret = getCaretAfterChange(shown, next);
    setPlace({ value: changed, caret: nextCaret });
    setActive(0);
    // The next name is offered again, also at the same place.
    if (findMentionKeyword(changed, nextCaret)?.from !== refusedAt) setRefusedAt(undefined);
    onChange(changed);
  };
  const choose = ({ id, firstName, lastName }: TeamMember) => {
    if (!found) return;
    const chosen = insertMention(value, found, { id, name: getNameString(t, firstName, lastName) });
    setPlace({ value: chosen.markup, caret: chosen.caret });
    // The inserted name moves the caret, so the field is told its place until it next reports a
    // selection.
    setForcedCaret(chosen.caret);
    setActive(0);
    onChange(chosen.markup);
  };

  // Returns whether the key was used up; with `false` it keeps its usual effect. The arrows go
  // round: of 3 members, up from 0 leads to 2.
  const pressKey = (key: string) => {
    const member = members[activeIndex];
    if (!member) return false;
    if (key === 'Enter' || key === 'Tab') choose(member);
    else if (key === 'ArrowDown') setActive((activeIndex + 1) % members.length);
    else if (key === 'ArrowUp') setActive((activeIndex + members.length - 1) % members.length);
    else if (key === 'Escape') setRefusedAt(found?.from);
    else return false;
    return true;
  };

  const field = {
    value: shown,
    pieces: toMentionParts(value).map(({ text, isMention }) => ({ text, isMarked: isMention })),
    onChangeText: change,
    onKey: pressKey,
    selection: forcedCaret === undefined ? undefined : { start: forcedCaret, end: forcedCaret },
    onSelectionChange: ({ nativeEvent }: TextInputSelectionChangeEvent) => {
      const { start, end } = nativeEvent.selection;
      setForcedCaret(undefined);
      // A stretch of chosen text is no place to write a name.
      setPlace({ value, caret: start === end ? end : -1 });
    },
  };
  return { field, members, activeIndex, choose };
}
