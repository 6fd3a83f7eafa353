/*
 * Renders one row with a small avatar and a translated line that names the person behind a
 * campaign. Edit spreads `createdBy` into it and leaves it out when the campaign has none. Each
 * prop may still be missing, and both name parts go unchecked to the helpers that build the
 * initials and the label.
 */
import { View, type ViewStyle } from 'react-native';
import { Avatar } from '@/design/people/Avatar';
import { $presets } from '@/design/text/presets';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { weights } from '@/design/theme/typography';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';
import type { ScheduledCampaign } from '@/model/campaign';
import { getInitials, getNameString } from '@/model/names';

/** The member who has planned the campaign. */
export function Creator({
  firstName,
  lastName,
  profilePictureUrl,
}: Partial<NonNullable<ScheduledCampaign['createdBy']>>) {
  const { t } = useLocalization();
  const { key } = useTheme();
  // Both colours depend on the theme key, so they are worked out while rendering and not in the
  // constants below.
  const color = adaptable(key, colors.text.secondary, colors.lightmode.text.grey);
  const backgroundColor = adaptable(key, colors.lunar.dark230, colors.background.secondary);
  return (
    <View style={$row}>
      <Avatar
        size={20}
        url={profilePictureUrl}
        initials={getInitials(firstName, lastName)}
        textStyle={$initials}
        style={{ backgroundColor }}
      />
      <Text
        preset="Text xs"
        numberOfLines={1}
        color={color}
        text={t.campaigns.creator(getNameString(t, firstName, lastName))}
        style={$text}
      />
    </View>
  );
}

const $row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 8 };
/**
 * The preset is spread first, so that the medium weight wins over a weight set by the preset.
 */
const $initials = { ...$presets['Text micro'], fontWeight: weights.medium };
/**
 * Lets a long name shrink to the space beside the avatar, where `numberOfLines` cuts it. Without
 * it the text could run past the edge.
 */
const $text = { flexShrink: 1 };
