import { Avatar } from '@/design/people/Avatar';
import { colors } from '@/design/theme/colors';
import { getInitialsOfName } from '@/model/names';

/** The workspace's logo, or the first letters of its name. */
export function WorkspaceLogo({ name, logoUrl }: { name: string; logoUrl?: string }) {
  return <Avatar size={40} url={logoUrl} initials={getInitialsOfName(name)} style={!logoUrl && $letters} />;
}

const $letters = { backgroundColor: colors.primary.blue400 };
