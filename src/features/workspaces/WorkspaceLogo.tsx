import { Avatar } from '@/design/people/Avatar';
import { colors } from '@/design/theme/colors';
import { getInitials } from '@/model/names';

/** The workspace's logo, or the first letters of its name. */
export function WorkspaceLogo({ name, logoUrl }: { name: string; logoUrl?: string }) {
  const [first, second] = name.split(/\s+/);
  return <Avatar size={40} url={logoUrl} initials={getInitials(first, second)} style={!logoUrl && $letters} />;
}

const $letters = { backgroundColor: colors.primary.blue400 };
