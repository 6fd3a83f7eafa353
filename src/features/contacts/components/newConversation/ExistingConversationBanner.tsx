import type { ComponentProps } from 'react';
import { Banner } from '@/design/banner/Banner';
import { icons } from '@/design/icons/icons';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import { withAlpha } from '@/design/theme/withAlpha';
import { useLocalization } from '@/i18n/useLocalization';

type Props = Omit<ComponentProps<typeof Banner>, 'testID'>;

/** An amber notice. Without a title of its own it says that the contact already has a conversation. */
export function ExistingConversationBanner({
  title,
  description,
  Icon = icons.messagesSquare,
  iconProps,
  iconStyle,
  titleStyle,
  containerStyle,
  ...rest
}: Props) {
  const { key } = useTheme();
  const { existing } = useLocalization().t.startConversation.createConversation.entryPoints;
  const amber = adaptable(key, colors.common.star, colors.lightmode.text.warning);
  const $box = {
    borderColor: withAlpha(amber, adaptable(key, 0.35, 0.5)),
    backgroundColor: withAlpha(amber, adaptable(key, 0.1, 0.08)),
  };
  return (
    <Banner
      {...rest}
      title={title || existing.title()}
      description={description || existing.description()}
      Icon={Icon}
      iconProps={{ width: 16, height: 16, color: colors.lightmode.text.black, ...iconProps }}
      iconStyle={[{ backgroundColor: amber }, iconStyle]}
      titleStyle={titleStyle}
      containerStyle={[$box, containerStyle]}
    />
  );
}
