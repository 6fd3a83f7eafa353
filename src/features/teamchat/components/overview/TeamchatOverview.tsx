import { type IconName, icons } from '@/design/icons/icons';

const names: Record<string, IconName> = {
  CLOSED: 'lock',
  PUBLIC: 'hash',
  /** The icons of the rows for all threads and for all direct chats. */
  group: 'messageSquareText',
  direct: 'messagesSquare',
};

type Props = { type?: string; size?: number; color: string };

/** The icon of a group, by its visibility, or that of a category. */
export function TeamchatOverview({ type = 'PUBLIC', size = 20, color }: Props) {
  const Icon = icons[names[type] ?? 'hash'];
  return <Icon width={size} height={size} color={color} />;
}
