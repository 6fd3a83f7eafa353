import { StyleSheet, View } from 'react-native';
import { useKeyboardStickyViewOffset } from '@/core/helpers/useKeyboardStickyViewOffset';
import { useAppSelector } from '@/core/store/store';
import { Images } from '@/design/images/Images';
import { Picture } from '@/design/images/Picture';
import { adaptable } from '@/design/theme/adaptable';
import { CLIPPED } from '@/design/theme/constants';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { withConnectionToast } from '@/design/toasts/withConnectionToast';
import { Controller } from '@/features/composer/components/Controller';
import { getInboxConversationType } from '@/features/inbox/state/selectors';
import { KeyboardStickyView } from '@/platform/KeyboardAvoidance';
import { Timeline } from '../components/list/Timeline';
import { useChatRoute } from '../hooks/useChatRoute';
import { useCleanMessageToReply } from '../hooks/useCleanMessageToReply';
import { useCleanTemporaryConversation } from '../hooks/useCleanTemporaryConversation';
import { useLostConversation } from '../hooks/useLostConversation';

/** A conversation with a customer: the timeline and the composer. */
function ConversationScreen() {
  const { conversationId: id = '' } = useChatRoute().params;
  // True if a reload of the page has removed a new conversation from the store, until it is added again.
  const isLost = useCleanTemporaryConversation();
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
  // The keyboard pushes the content up, which must not cover the header.
  screen: { flex: 1, ...CLIPPED },
  fill: { flex: 1 },
  // In the browser `absoluteFill` alone does not stretch a picture; it needs a width and a height too.
  background: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
