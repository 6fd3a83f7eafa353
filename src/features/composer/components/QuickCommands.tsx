/*
 * Lists the commands it is given and reports the pressed one through `onSelect`; filtering and the
 * highlighted position are up to the parent. `SuggestionList` lays out the rows and hands each its
 * style, which `CommandRow` puts after its own so that it takes precedence.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Text } from '@/design/text/Text';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { useAttributeDetails, useContactAttributes, useContactDetails } from '@/features/contacts/hooks/contactLoaders';
import type { QuickCommand } from '../logic/quickCommands';
import { SuggestionList } from './note/SuggestionList';

type Props = {
  contactId?: string;
  commands: QuickCommand[];
  activeIndex: number;
  onSelect: (command: QuickCommand) => void;
  style?: StyleProp<ViewStyle>;
};

/** A list of the customer's data, such as the name. A press inserts it into the text. */
export const QuickCommands = deepMemo(function QuickCommands({
  contactId,
  commands,
  activeIndex,
  onSelect,
  style,
}: Props) {
  // Nothing is read from these three calls: the rows come from `commands` alone. Being hooks, they
  // must run on each render and in the same order, also while `contactId` is undefined.
  useContactDetails(contactId);
  useAttributeDetails(contactId);
  useContactAttributes();
  return (
    <SuggestionList
      items={commands}
      activeIndex={activeIndex}
      getKey={({ id }) => id}
      renderRow={(command, rowStyle) => (
        <CommandRow command={command} onPress={() => onSelect(command)} style={rowStyle} />
      )}
      style={style}
    />
  );
});

type RowProps = { command: QuickCommand; onPress: () => void; style: StyleProp<ViewStyle> };

/**
 * Trims the value for display only. `onSelect` receives the command as it came, with any spaces
 * around its value.
 */
const CommandRow = deepMemo(function CommandRow({ command: { placeholder, value }, onPress, style }: RowProps) {
  const { hint, ink } = useColours();
  return (
    <Press feedback="dim" onPress={onPress} style={[$row, style]}>
      <Text preset="Text sm" text={placeholder} numberOfLines={1} color={ink} style={$label} />
      <Text preset="Text sm" weight="regular" text={value.trim()} numberOfLines={1} color={hint} style={$value} />
    </Press>
  );
});

const $row: ViewStyle = { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 };
/**
 * The placeholder does not shrink but stops at 60% of the row, so a long value is cut first and
 * still has some room beside a long placeholder.
 */
const $label: TextStyle = { flexShrink: 0, maxWidth: '60%' };
const $value: TextStyle = { flexShrink: 1, textAlign: 'right' };
