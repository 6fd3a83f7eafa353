import { View, type ViewStyle } from 'react-native';
import { useGlobalAppContext } from '@/core/session/GlobalAppContext';
import { PlainText } from '@/design/text/PlainText';
import { useTheme } from '@/design/theme/useTheme';
import { byName } from '@/model/byName';
import type { ConversationLabel } from '@/model/conversation';
import { ROW } from '../../logic/getRowHeight';
import { MAX_LABELS_TO_DISPLAY } from '../../logic/listSettings';
import { getChipColor, getChipTitleColor } from './chipColors';
import { useLook } from './useLook';

type Label = Partial<ConversationLabel>;

/** One line with the first labels by name, followed by the number of the others. */
export function Labels({ labels = [] }: { labels?: Label[] }) {
  const theme = useTheme();
  const look = useLook();
  const { showLabelsInConversationList } = useGlobalAppContext().presentationOptions;
  if (!showLabelsInConversationList || labels.length === 0) return null;

  const sorted = labels.toSorted(byName);
  const more = sorted.length - MAX_LABELS_TO_DISPLAY;
  const moreTitle = `+${more}`;
  return (
    <View style={$line}>
      {sorted.slice(0, MAX_LABELS_TO_DISPLAY).map(({ name = '', color }, place) => (
        <PlainText
          // biome-ignore lint/suspicious/noArrayIndexKey: a reused row changes its chips, which is faster than new ones
          key={place}
          numberOfLines={1}
          ellipsizeMode="tail"
          style={[
            look.label,
            {
              // Long names are shortened before short ones.
              flexShrink: Math.max(1, name.length),
              backgroundColor: getChipColor(color, theme),
              color: getChipTitleColor(color, theme),
            },
          ]}
        >
          {name}
        </PlainText>
      ))}
      {more > 0 && <PlainText style={look.moreLabels}>{moreTitle}</PlainText>}
    </View>
  );
}

const $line: ViewStyle = { flexDirection: 'row', gap: 4, minHeight: ROW.line };
