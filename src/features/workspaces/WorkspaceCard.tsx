/*
 * Draws a bordered card that is one large press target, with the logo, the name and unread badge
 * on one line, the number of members below, and an arrow at the end. It takes all its values as
 * props and reads no store and no theme, so the colours are the same in light and dark mode.
 */
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { Badge } from '@/design/badge/Badge';
import { Press } from '@/design/buttons/Press';
import { Icon } from '@/design/icons/Icon';
import { Text } from '@/design/text/Text';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { MEDIUM_HIT_SLOP } from '@/design/theme/constants';
import { useLocalization } from '@/i18n/useLocalization';
import { WorkspaceLogo } from './WorkspaceLogo';

type Props = {
  workspaceName: string;
  membersCount: number;
  unreadEntitiesCount?: number;
  logoUrl?: string;
  onEnterWorkspaceClick: () => void;
};

/** A workspace in `ManageWorkspaces`, which always has light colours. */
export function WorkspaceCard({
  workspaceName,
  membersCount,
  unreadEntitiesCount = 0,
  logoUrl,
  onEnterWorkspaceClick,
}: Props) {
  const { t } = useLocalization();
  return (
    <Press feedback="dim" onPress={onEnterWorkspaceClick} hitSlop={MEDIUM_HIT_SLOP} style={$card}>
      <WorkspaceLogo name={workspaceName} logoUrl={logoUrl} />
      <View style={$content}>
        <View style={$line}>
          <Text
            preset="Body mb"
            weight="semiBold"
            numberOfLines={1}
            text={workspaceName}
            color={colors.lightmode.text.black}
            style={$name}
          />
          <Badge count={unreadEntitiesCount} style={unreadEntitiesCount > 9 && $wideBadge} />
        </View>
        <Text
          preset="Text xs"
          weight="regular"
          numberOfLines={1}
          text={t.workspaceCard.members(membersCount)}
          color={colors.lightmode.text.grey}
        />
      </View>
      <Icon name="chevronRight" size={20} color={colors.lightmode.text.lightGrey} />
    </Press>
  );
}

/**
 * The height is fixed, which is why both texts are kept to one line.
 */
const $card: ViewStyle = {
  height: 72,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  paddingHorizontal: 16,
  borderWidth: 1,
  borderColor: colors.greyscale.grey930,
  borderRadius: borders.lg,
};
/**
 * Fills the space between logo and arrow, so the arrow sits at the right edge however short the
 * name is.
 */
const $content: ViewStyle = { flex: 1, gap: 2 };
const $line: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 6 };
/**
 * A long name gives way to the badge instead of pushing it out. It does not grow either, so the
 * badge directly follows a short name.
 */
const $name: TextStyle = { flexShrink: 1 };
/**
 * For counts of two or more digits: 9 keeps the badge's own width, 10 gets this one.
 */
const $wideBadge: ViewStyle = { width: 28 };
