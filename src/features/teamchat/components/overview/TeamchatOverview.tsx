import { type IconName, icons } from '@/design/icons/icons';
import { useColours } from '@/design/theme/useColours';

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
  const { hint } = useColours();
  const Icon = icons[names[type] ?? 'hash'];
  return <Icon width={size} height={size} color={color ?? hint} />;
}
