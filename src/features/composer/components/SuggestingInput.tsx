import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { ComposerInput } from '@/design/composer/ComposerInput';
import { useSuggestingField } from '../hooks/useSuggestingField';
import { useSuggestionsPlace } from '../hooks/useSuggestionsPlace';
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
  /** By default the field belongs to the composer of a conversation. */
  isInSheet?: boolean;
};

/** The text field of a composer, with suggestions for colleagues and for the customer's data. */
export function SuggestingInput({ value, onChangeText, isNote, contactId, isInSheet = false, ...rest }: Props) {
  const suggestions = useSuggestingField({ value, onChange: onChangeText, isNote, contactId });
  const { field, members, chooseMember, commands, chooseCommand, activeIndex, isCommandOpen, isAtEnd } = suggestions;
  // No suggestions without the focus: a kept text may end with "@ad", and opening it must not open the list.
  const [isFocused, setIsFocused] = useState(Boolean(rest.autoFocus));
  const isOpen = isFocused && (members.length > 0 || isCommandOpen);
  const { area, place } = useSuggestionsPlace({ isOpen, isAtEnd, isInSheet });
  return (
    <View ref={area}>
      {isFocused && members.length > 0 && (
        <Suggestions members={members} activeIndex={activeIndex} onSelect={chooseMember} style={place} />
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
          style={place}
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
