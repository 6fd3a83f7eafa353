import type { ViewStyle } from 'react-native';
import { Banner } from '@/design/banner/Banner';
import { Press } from '@/design/buttons/Press';
import { icons } from '@/design/icons/icons';
import type { IconComponent } from '@/design/icons/types';
import { deepMemo } from '@/design/theme/deepMemo';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';
import { dismissKeyboard } from '@/platform/keyboard';
import { type BannerLook, getInformationLook } from './bannerLooks';

type Props = BannerLook & { title?: string; description?: string; onPress?: () => void; Icon?: IconComponent };

/** The notice above the composer, for example when no message can be sent. */
export const ConversationStatusBanner = deepMemo(function ConversationStatusBanner({
  title,
  description,
  onPress,
  Icon = icons.info,
  iconProps,
  containerStyle,
  titleStyle,
  descriptionStyle,
  iconStyle,
}: Props) {
  const { key } = useTheme();
  const { t } = useLocalization();
  const texts = t.conversation.banners.useTemplate;
  const look = getInformationLook(key);
  const press = () => {
    dismissKeyboard();
    onPress?.();
  };
  return (
    <Press role={onPress ? 'button' : 'none'} onPress={press} style={$place}>
      <Banner
        title={title ?? texts.title()}
        description={description ?? texts.description()}
        Icon={Icon}
        iconProps={{ ...look.iconProps, ...iconProps }}
        containerStyle={[look.containerStyle, containerStyle]}
        titleStyle={[look.titleStyle, titleStyle]}
        descriptionStyle={[look.descriptionStyle, descriptionStyle]}
        iconStyle={[look.iconStyle, iconStyle]}
      />
    </Press>
  );
});

const $place: ViewStyle = { marginTop: 16, marginHorizontal: 10 };
