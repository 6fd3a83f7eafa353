import { StyleSheet, View } from 'react-native';
import { useKeyboardStickyViewOffset } from '@/core/helpers/useKeyboardStickyViewOffset';
import { useAppSelector } from '@/core/store/store';
import { Images } from '@/design/images/Images';
import { Picture } from '@/design/images/Picture';
import { adaptable } from '@/design/theme/adaptable';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { withConnectionToast } from '@/design/toasts/withConnectionToast';
import { Controller } from '@/features/composer/components/Controller';
import { getInboxConversationType } from '@/features/inbox/state/selectors';
import { KeyboardStickyView } from '@/platform/KeyboardAvoidance';
import { Timeline } from '../components/list/Timeline';
import { useCleanMessageToReply } from '../hooks/useCleanMessageToReply';
import { useCleanTemporaryConversation } from '../hooks/useCleanTemporaryConversation';
import { useLostConversation } from '../hooks/useLostConversation';

/** A customer's conversation: its history, and the composer for the answer. */
function ConversationScreen() {
  const { id, isLost } = useCleanTemporaryConversation();
  useCleanMessageToReply();
  useLostConversation(id);
  const { type } = useAppSelector((state) => getInboxConversationType(state, id));
  const { key } = useTheme();
  const { ground: backgroundColor } = useColours();
  return (
    <View style={[styles.screen, { backgroundColor }]}>
      {type !== 'MAIL' && (
        <Picture
          source={adaptable(key, Images.chatBackground, Images.chatBackgroundWhite)}
          contentFit="cover"
          cachePolicy="none"
          style={[styles.background, { backgroundColor }]}
        />
      )}
      <KeyboardStickyView offset={useKeyboardStickyViewOffset()} style={styles.fill}>
        <View style={styles.fill}>{!isLost && <Timeline />}</View>
        {!isLost && <Controller />}
      </KeyboardStickyView>
    </View>
  );
}

export default withConnectionToast(ConversationScreen, 'top');

const styles = StyleSheet.create({
  // What the keyboard pushes up must not cover the header.
  screen: { flex: 1, overflow: 'hidden' },
  fill: { flex: 1 },
  // The edges alone do not stretch a picture in the browser: it would keep its own size.
  background: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
