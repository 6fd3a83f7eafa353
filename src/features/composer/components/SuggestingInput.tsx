import { type ComponentProps, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { ComposerInput } from '@/design/composer/ComposerInput';
import { useSuggestingField } from '../hooks/useSuggestingField';
import { Suggestions } from './note/Suggestions';
import { QuickCommands } from './QuickCommands';

type Props = Omit<ComponentProps<typeof ComposerInput>, 'value' | 'onChangeText'> & {
  /** In a note mentions are written as "@[name](id)". */
  value: string;
  onChangeText: (value: string) => void;
  /** If set, an at sign opens the list of colleagues. */
  isNote?: boolean;
  /** If set, a slash opens the list of this customer's data. */
  contactId?: string;
  style?: StyleProp<ViewStyle>;
  suggestionsStyle?: StyleProp<ViewStyle>;
};

/** The text field of a composer, with suggestions for colleagues and for the customer's data. */
export function SuggestingInput({ value, onChangeText, isNote, contactId, style, suggestionsStyle, ...rest }: Props) {
  const suggestions = useSuggestingField({ value, onChange: onChangeText, isNote, contactId });
  const { field, members, chooseMember, commands, chooseCommand, activeIndex, isCommandOpen } = suggestions;
  // No suggestions without the focus: a kept text may end with "@ad", and opening it must not open the list.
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
          onSelect={(command) => {
            haptic.medium();
            chooseCommand(command);
          }}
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
          suggestions.forgetEscape();
          rest.onBlur?.(event);
        }}
      />
    </View>
  );
}
