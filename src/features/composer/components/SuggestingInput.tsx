import { type ComponentProps, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { ComposerInput } from '@/design/composer/ComposerInput';
import { useSuggestingField } from '../hooks/useSuggestingField';
import { Suggestions } from './note/Suggestions';
import { QuickCommands } from './QuickCommands';

type Props = Omit<ComponentProps<typeof ComposerInput>, 'value' | 'onChangeText'> & {
  /** Of a note: with mentions as "@[name](id)". */
  value: string;
  onChangeText: (value: string) => void;
  /** An at sign then opens the list of colleagues. */
  isNote?: boolean;
  /** A slash then opens the list of what is known of this customer. */
  contactId?: string;
  style?: StyleProp<ViewStyle>;
  suggestionsStyle?: StyleProp<ViewStyle>;
};

/** The text field of a composer, with the lists that help to write. */
export function SuggestingInput({ value, onChangeText, isNote, contactId, style, suggestionsStyle, ...rest }: Props) {
  const { field, members, chooseMember, commands, chooseCommand, activeIndex, isCommandOpen } = useSuggestingField({
    value,
    onChange: onChangeText,
    isNote,
    contactId,
  });
  // A text that was left unfinished may end with such a word: nobody has asked for a list by opening it.
  const [isFocused, setIsFocused] = useState(Boolean(rest.autoFocus));
  return (
    <View style={style}>
      {isFocused && members.length > 0 && (
        <Suggestions members={members} activeIndex={activeIndex} onSelect={chooseMember} style={suggestionsStyle} />
      )}
      {isFocused && isCommandOpen && (
        <QuickCommands
          contactId={contactId}
          commands={commands}
          activeIndex={activeIndex}
          onSelect={(command) => withHaptic(() => chooseCommand(command))()}
          style={suggestionsStyle}
        />
      )}
      <ComposerInput
        {...rest}
        {...field}
        onFocus={(event) => {
          setIsFocused(true);
          rest.onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          rest.onBlur?.(event);
        }}
      />
    </View>
  );
}
