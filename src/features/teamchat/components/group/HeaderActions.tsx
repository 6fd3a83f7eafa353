import type { IconProps } from '@/design/icons/types';
import { Spinner } from '@/design/loading/Spinner';
import { Text } from '@/design/text/Text';
import { text } from '@/design/text/textStyles';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';

/** A text button instead of an icon in the header. Without `color` it has the accent colour. */
function HeaderAction({ title, color }: { title: string } & Pick<IconProps, 'color'>) {
  const accent = useColours().accent;
  return <Text text={title} numberOfLines={1} color={color ?? accent} style={text.stackSheetHeaderSave} />;
}

export const SaveInformation = () => <HeaderAction title={useLocalization().t.teamchat.information.save()} />;

export const SaveMembers = ({ color }: IconProps) => (
  <HeaderAction title={useLocalization().t.teamchat.inviteMembers.save()} color={color} />
);

/** Replaces the text button until the platform has answered. */
export const Saving = () => <Spinner />;

export const AddMembers = () => <HeaderAction title={useLocalization().t.teamchat.members.actions.add.title()} />;

/** The colour of the save button while there is nothing to save. */
export const useIdleColor = () => adaptable(useTheme().key, colors.lunar.dark740, colors.lightmode.text.lightGrey);
