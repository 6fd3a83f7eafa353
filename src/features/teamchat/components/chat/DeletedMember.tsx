import type { StyleProp, ViewStyle } from 'react-native';
import { Banner } from '@/design/banner/Banner';
import { useLocalization } from '@/i18n/useLocalization';

/** Replaces the composer when the other person has left the workspace. */
export function DeletedMember({ style }: { style?: StyleProp<ViewStyle> }) {
  const texts = useLocalization().t.teamchat.chat.banners.deletedMember;
  return <Banner title={texts.title()} description={texts.description()} containerStyle={[$banner, style]} />;
}

const $banner: ViewStyle = { marginHorizontal: 16, marginTop: 8 };
