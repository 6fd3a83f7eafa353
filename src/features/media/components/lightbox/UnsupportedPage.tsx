import { View, type ViewStyle } from 'react-native';
import { openInAppBrowser } from '@/core/helpers/openInAppBrowser';
import { withHaptic } from '@/core/helpers/withHaptic';
import { Press } from '@/design/buttons/Press';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import { Media } from '../Media';
import type { PageProps } from './types';
import { UnsupportedAttachment } from './UnsupportedAttachment';

/** For a file that the app cannot show: its icon and name, and a button to open it in the browser. */
export function UnsupportedPage({ attachment, onPress }: PageProps) {
  const { hint, ink } = useColours();
  const { t } = useLocalization();
  const texts = t.lightbox.unsupported;
  const open = withHaptic(() => openInAppBrowser(attachment.absoluteFileUrl));
  return (
    <Press role="none" onPress={onPress} style={$page}>
      <View style={$card}>
        {/* Without a type there would be no icon. */}
        <Media contentType={attachment.contentType || 'application/octet-stream'} size={48} />
        <Text
          text={attachment.fileName}
          preset="Body"
          weight="semiBold"
          align="center"
          numberOfLines={3}
          color={ink}
          style={$name}
        />
        <Text text={texts.title()} preset="Text sm" align="center" color={hint} />
        <UnsupportedAttachment title={texts.openInBrowser()} onPress={open} style={$open} />
      </View>
    </Press>
  );
}

/** The padding leaves room for the arrows. */
const $page: ViewStyle = { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 64 };
const $card: ViewStyle = { alignItems: 'center', maxWidth: '100%', marginBottom: 60 };
/** Without `maxWidth` a long name without spaces would reach into the next page. */
const $name = { maxWidth: '100%', marginTop: 16, marginBottom: 4 } as const;
const $open: ViewStyle = { marginTop: 48 };
