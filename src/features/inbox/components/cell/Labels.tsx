import { type TextStyle, View, type ViewStyle } from 'react-native';
import { useGlobalAppContext } from '@/core/session/GlobalAppContext';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import type { ConversationLabel } from '@/model/conversation';
import { MAX_LABELS_TO_DISPLAY } from '../../logic/listSettings';
import { $chip } from './chip';
import { getChipColor, getChipTitleColor } from './chipColors';
import { compareTexts } from './compareTexts';

type Label = Partial<ConversationLabel>;

/** One line of label chips; how many more there are stands behind them. */
export function Labels({ labels = [] }: { labels?: Label[] }) {
  const look = useTheme();
  const { showLabelsInConversationList } = useGlobalAppContext().presentationOptions;
  if (!showLabelsInConversationList || labels.length === 0) return null;

  const sorted = labels.toSorted((a, b) => compareTexts(a.name, b.name));
  const more = sorted.length - MAX_LABELS_TO_DISPLAY;
  const $more = { backgroundColor: adaptable(look.key, colors.lunar.dark150, colors.labels.grey100) };
  return (
    <View style={$line}>
      {sorted.slice(0, MAX_LABELS_TO_DISPLAY).map(({ id, name = '', color }) => (
        <View
          key={id ?? name}
          // Long names give up more of the room than short ones.
          style={[$chip, { flexShrink: Math.max(1, name.length), backgroundColor: getChipColor(color, look) }]}
        >
          <Text
            preset="Text xxs"
            weight="medium"
            numberOfLines={1}
            ellipsizeMode="tail"
            text={name}
            color={getChipTitleColor(color, look)}
          />
        </View>
      ))}
      {more > 0 && (
        <View style={[$chip, $count, $more]}>
          <Text
            preset="Text xxs"
            weight="medium"
            text={`+${more}`}
            color={adaptable(look.key, colors.lunar.dark500, colors.labels.grey200)}
          />
        </View>
      )}
    </View>
  );
}

const $line: ViewStyle = { flexDirection: 'row', gap: 4, minHeight: 20 };
const $count: TextStyle = { minWidth: 23, flexShrink: 0, alignItems: 'center' };
