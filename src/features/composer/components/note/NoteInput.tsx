import type { ComponentProps } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ComposerInput } from '@/design/composer/ComposerInput';
import { colors } from '@/design/theme/colors';
import { useMentions } from '../../hooks/useMentions';
import { Suggestions } from './Suggestions';

type Props = Omit<ComponentProps<typeof ComposerInput>, 'value' | 'onChangeText'> & {
  /** With mentions as "@[name](id)". */
  value: string;
  onChangeText: (value: string) => void;
  style?: StyleProp<ViewStyle>;
  suggestionsStyle?: StyleProp<ViewStyle>;
};

/** The text field of a note. An at sign opens the list of colleagues. */
export function NoteInput({ value, onChangeText, style, suggestionsStyle, ...rest }: Props) {
  const { field, members, activeIndex, choose } = useMentions(value, onChangeText);
  return (
    <View style={style}>
      <Suggestions members={members} activeIndex={activeIndex} onSelect={choose} style={suggestionsStyle} />
      <ComposerInput {...rest} {...field} look={LOOK} />
    </View>
  );
}

/** The ground is yellow in the dark theme too. */
const LOOK = { color: colors.lightmode.text.black, hint: colors.note.darkest };
