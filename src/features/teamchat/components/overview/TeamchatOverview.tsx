import { type IconName, icons } from '@/design/icons/icons';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';

const names: Record<string, IconName> = {
  CLOSED: 'lock',
  PUBLIC: 'hash',
  /** The rows that lead to all threads and all directs. */
  group: 'messageSquareText',
  direct: 'messagesSquare',
};

type Props = { type?: string; size?: number; color?: string };

/** The icon of a group, by who may see it, or of a category. */
export function TeamchatOverview({ type = 'PUBLIC', size = 20, color }: Props) {
  const { key } = useTheme();
  const Icon = icons[names[type] ?? 'hash'];
  return (
    <Icon
      width={size}
      height={size}
      color={color ?? adaptable(key, colors.lunar.dark740, colors.lightmode.text.grey)}
    />
  );
}
