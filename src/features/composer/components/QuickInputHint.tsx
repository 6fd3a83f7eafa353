import { type TextStyle, View, type ViewStyle } from 'react-native';
import { Chip } from '@/design/shared/Chip';
import { Text } from '@/design/text/Text';
import { spacing } from '@/design/theme/spacing';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';

/** An empty text field shows a greeting as its placeholder. This shows, after it, the key that inserts the greeting. */
export function QuickInputHint({ greeting }: { greeting: string }) {
  const { faint: color } = useColours();
  const { t } = useLocalization();
  return (
    <View aria-hidden style={$line}>
      {/* Invisible: takes as much room as the field's placeholder, so that the hint follows it. */}
      <Text preset="Body mb" weight="regular" text={greeting} numberOfLines={1} style={$greeting} />
      <Chip
        title={t.conversation.timeline.controllerQuickMessage.trigger()}
        style={[$key, { borderColor: color }]}
        textStyle={{ color }}
      />
    </View>
  );
}

/** As high as the key. */
const HEIGHT = 21;
/** Beside the first line of the field. Behind a long greeting the key has no room: it wraps to a line that is cut off. */
const $line: ViewStyle = {
  pointerEvents: 'none',
  position: 'absolute',
  top: 13,
  left: spacing.md,
  right: spacing.md,
  height: HEIGHT,
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  overflow: 'hidden',
};
const $greeting: TextStyle = { opacity: 0, lineHeight: HEIGHT };
const $key: ViewStyle = { marginLeft: 4, backgroundColor: 'transparent', borderWidth: 1 };
