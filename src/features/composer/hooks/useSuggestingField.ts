import { useState } from 'react';
import type { TextInputSelectionChangeEvent } from 'react-native';
import type { TeamMember } from '@/core/store/team/team';
import { useLocalization } from '@/i18n/useLocalization';
import {
  changeShownText,
  findMentionKeyword,
  getShownText,
  getSpaceAfter,
  insertMention,
  replaceRange,
  type TextRange,
  toMentionParts,
} from '@/model/mentions';
import { getNameString } from '@/model/names';
import { getMarkedPieces } from '../logic/getMarkedPieces';
import { findQuickCommand, type QuickCommand } from '../logic/quickCommands';
import { useSuggestedMembers } from './useSuggestedMembers';
import { useSuggestedQuickCommands } from './useSuggestedQuickCommands';

/** In a note a mention is stored as "@[name](id)" and shown as "@name". A message is shown as it is stored. */
const note = { show: getShownText, change: changeShownText, replace: replaceRange };
const message: typeof note = {
  show: (value) => value,
  change: (_, next) => next,
  replace: (value, { from, to }, inserted) => value.slice(0, from) + inserted + value.slice(to),
};

/** Finds the caret after a change: the text that follows the caret is the same as before. */
function getCaretAfterChange(before: string, next: string) {
  let end = 0;
  while (end < Math.min(before.length, next.length) && before.at(-1 - end) === next.at(-1 - end)) end++;
  return next.length - end;
}

type Found = TextRange & { keyword: string };
type Options = {
  value: string;
  onChange: (value: string) => void;
  /** Notes can mention colleagues. */
  isNote?: boolean;
  /** The customer whose data a slash suggests. */
  contactId?: string;
};

/** The state of a text field with suggestions: "@" suggests colleagues, "/" the customer's data. */
export function useSuggestingField({ value, onChange, isNote = false, contactId }: Options) {
  const { t } = useLocalization();
  const text = isNote ? note : message;
  const shown = text.show(value);
  const [place, setPlace] = useState({ value, caret: shown.length });
  const [forcedCaret, setForcedCaret] = useState<number>();
  const [active, setActive] = useState<number>();
  const [refusedAt, setRefusedAt] = useState<number>();

  const findMention = (markup: string, caret: number) => (isNote ? findMentionKeyword(markup, caret) : undefined);
  const findCommand = (markup: string, caret: number) =>
    contactId ? findQuickCommand(text.show(markup), caret) : undefined;
  const unlessRefused = (found?: Found) => (found?.from === refusedAt ? undefined : found);

  // The text was changed from outside, for example by a menu, which always adds to its end.
  const caret = place.value === value ? place.caret : shown.length;
  const mention = unlessRefused(findMention(value, caret));
  const command = unlessRefused(findCommand(value, caret));
  const members = useSuggestedMembers(mention?.keyword);
  const commands = useSuggestedQuickCommands(command?.keyword, contactId);
  const count = members.length || commands.length;
  // Preselect the first command that begins with the typed text; the list is not sorted by match.
  const begun = commands.findIndex(({ placeholder }) => isBegun(placeholder, command?.keyword));
  const activeIndex = Math.min(active ?? Math.max(0, begun), count - 1);

  const put = (changed: string, nextCaret: number) => {
    setPlace({ value: changed, caret: nextCaret });
    setActive(undefined);
    onChange(changed);
  };
  const change = (next: string) => {
    const changed = text.change(value, next);
    const nextCaret = getCaretAfterChange(shown, next);
    const found = findMention(changed, nextCaret) ?? findCommand(changed, nextCaret);
    // Escape closes the suggestions for one word only: allow them again for the next one.
    if (found?.from !== refusedAt) setRefusedAt(undefined);
    put(changed, nextCaret);
  };
  const chooseMember = ({ id, firstName, lastName }: TeamMember) => {
    if (!mention) return;
    const chosen = insertMention(value, mention, { id, name: getNameString(t, firstName, lastName) });
    setForcedCaret(chosen.caret);
    put(chosen.markup, chosen.caret);
  };
  const chooseCommand = ({ value: known }: QuickCommand) => {
    if (!command) return;
    const nextCaret = command.from + known.length + 1;
    setForcedCaret(nextCaret);
    put(text.replace(value, command, known + getSpaceAfter(shown, command.to)), nextCaret);
  };

  const pressKey = (key: string) => {
    const member = members[activeIndex];
    const suggested = commands[activeIndex];
    if (!member && !suggested) return false;
    if (key === 'Enter' || key === 'Tab') {
      if (member) chooseMember(member);
      else if (suggested) chooseCommand(suggested);
    } else if (key === 'ArrowDown') setActive((activeIndex + 1) % count);
    else if (key === 'ArrowUp') setActive((activeIndex + count - 1) % count);
    else if (key === 'Escape') setRefusedAt((mention ?? command)?.from);
    else return false;
    return true;
  };

  const field = {
    value: shown,
    pieces: isNote
      ? toMentionParts(value).map((part) => ({ text: part.text, isMarked: !!part.person }))
      : getMarkedPieces(value, command),
    onChangeText: change,
    onKey: pressKey,
    selection: forcedCaret === undefined ? undefined : { start: forcedCaret, end: forcedCaret },
    onSelectionChange: ({ nativeEvent }: TextInputSelectionChangeEvent) => {
      const { start, end } = nativeEvent.selection;
      setForcedCaret(undefined);
      setPlace((latest) => ({
        // Android reports a typed character together with its caret, when `value` still lacks that character.
        value: latest === place ? value : latest.value,
        // -1: no suggestions while a part of the text is selected.
        caret: start === end ? end : -1,
      }));
    },
  };
  return {
    field,
    members,
    chooseMember,
    commands,
    chooseCommand,
    activeIndex,
    isCommandOpen: !!command,
    isAtEnd: caret === shown.length,
    /** Call it when the field loses the focus: the menu for commands may then ask for suggestions at the same place. */
    forgetEscape: () => setRefusedAt(undefined),
  };
}

const isBegun = (label: string, keyword = '') =>
  keyword !== '' && label.toLowerCase().startsWith(keyword.toLowerCase());
