/*
 * Draws a card with the planned time and the name of a campaign above its creator. The whole card
 * is one button, which hands the campaign's id to `onSelect`.
 */
import { View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { icons } from '@/design/icons/icons';
import { Divider } from '@/design/stackSheet/Divider';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import type { ScheduledCampaign } from '@/model/campaign';
import { Creator } from './Creator';
import { Timestamp } from './Timestamp';

/**
 * `onSelect` receives the id, so a list can give the same function to all its rows. A missing
 * `name` is drawn as an empty text.
 */
type Props = Pick<ScheduledCampaign, 'id' | 'scheduledAt' | 'name' | 'createdBy'> & { onSelect: (id: string) => void };

/** The row of a planned campaign. */
export const Campaign = deepMemo(function Campaign({ id, scheduledAt, name, createdBy, onSelect }: Props) {
  const { key } = useTheme();
  const { ink, softLine } = useColours();
  const $colours = {
    backgroundColor: adaptable(key, colors.lunar.dark130, colors.greyscale.grey980),
    borderColor: softLine,
  };
  return (
    <Press feedback="dim" onPress={() => onSelect(id)} style={[$card, $colours]}>
      <View style={$top}>
        <View style={$texts}>
          <Timestamp timestamp={scheduledAt} />
          <Text preset="Body mb" weight="medium" color={ink} text={name ?? ''} />
        </View>
        <icons.chevronRight size={18} color={adaptable(key, colors.text.secondary, colors.lightmode.text.grey)} />
      </View>
      <Divider />
      <View style={$creator}>
        <Creator {...createdBy} />
      </View>
    </Press>
  );
});

/**
 * Has no padding of its own: `$top` and `$creator` bring theirs, so the divider between them can
 * span the full width of the card.
 */
const $card: ViewStyle = { marginHorizontal: 16, marginBottom: 10, borderWidth: 1, borderRadius: borders.md };
const $top: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14 };
/**
 * Takes the width that the arrow leaves, which keeps the arrow at the right edge and makes a long
 * name wrap.
 */
const $texts: ViewStyle = { flex: 1, gap: 10 };
const $creator: ViewStyle = { paddingVertical: 12, paddingHorizontal: 14 };
