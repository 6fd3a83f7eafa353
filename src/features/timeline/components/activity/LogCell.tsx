/*
 * Lays out a log entry as a centred column. The icon and the time are optional and leave no gap
 * when absent, while the sentence is passed in as children and may contain nested text, such as an
 * underlined part.
 */
import type { ReactNode } from 'react';
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import type { IconComponent } from '@/design/icons/types';
import { PlainText } from '@/design/text/PlainText';
import { $presets } from '@/design/text/presets';
import { $even, even, Text } from '@/design/text/Text';
import { typography } from '@/design/theme/typography';
import { useColours } from '@/design/theme/useColours';

type Props = { Icon?: IconComponent; timestamp?: string; children: ReactNode };

/** A change of the conversation, shown between its messages: an icon, a sentence and the time. */
export function LogCell({ Icon, timestamp, children }: Props) {
  // The sentence gets the softer ink, and the icon and the time share the faint colour.
  const { faint, softInk: color } = useColours();
  return (
    <View style={$cell}>
      {Icon && <Icon size={20} color={faint} />}
      <PlainText {...even} style={[$sentence, { color }]}>
        {children}
      </PlainText>
      {!!timestamp && (
        <Text
          preset="Text xxs"
          weight="regular"
          align="center"
          text={new CorvalineDate(timestamp).getActivityLogTime()}
          color={faint}
        />
      )}
    </View>
  );
}

/**
 * Three quarters of the width, but no more than 480: a parent 400 wide gives 300, one 800 wide
 * gives 480 instead of 600.
 */
const $cell: ViewStyle = { width: '75%', maxWidth: 480, alignSelf: 'center', alignItems: 'center', gap: 4 };
const $sentence: TextStyle = {
  ...$presets['Text xxs'],
  ...$even,
  fontWeight: typography.weights.medium,
  textAlign: 'center',
};
