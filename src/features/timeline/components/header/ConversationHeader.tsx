import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { haptic } from '@/core/helpers/haptic';
import { goBack, openBottomSheet } from '@/core/navigation/navigationService';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { Press } from '@/design/buttons/Press';
import { HeaderLoader } from '@/design/headers/HeaderLoader';
import { useColours } from '@/design/theme/useColours';
import { optimisticDeleteConversation } from '@/features/inbox/state/inbox';
import { getInboxConversationById, getIsFetchingConversationDetails } from '@/features/inbox/state/selectors';
import { useLocalization } from '@/i18n/useLocalization';
import { dismissKeyboard } from '@/platform/keyboard';
import { getConversationDescription } from '../../actions/conversationHelpers';
import { useChatRoute } from '../../hooks/useChatRoute';
import { getConversationName } from '../../logic/getConversationName';
import { ChatListRefs } from '../../state/ChatListRefs';
import { clearChat } from '../../state/chat';
import { ConversationHeaderParts as Parts } from './ConversationHeaderParts';

/** The header of a conversation. `FurtherLoads` loads the details that it shows. */
export function ConversationHeader() {
  const { conversationId = '' } = useChatRoute().params;
  const conversation = useAppSelector((state) => getInboxConversationById(state, conversationId));
  const { type, temporary: isTemporary = false, openUntil, contact } = conversation ?? {};
  // `getConversationDescription` reads the store itself. Calling it as a selector updates it when the store changes.
  const description = useAppSelector(() => getConversationDescription(conversationId));
  const isLoading = useAppSelector((state) => getIsFetchingConversationDetails(state, conversationId));
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const { ground: backgroundColor } = useColours();
  const { t } = useLocalization();

  const leave = () => {
    ChatListRefs.remove(conversationId);
    if (isTemporary) {
      dispatch(clearChat(conversationId));
      dispatch(optimisticDeleteConversation(conversationId));
    }
    goBack();
  };
  const openProfile = () => {
    dismissKeyboard();
    haptic.light();
    openBottomSheet('ContactProfile', { contactId: contact?.id ?? '', conversationId });
  };

  // Show known data at once, also while newer details are loading.
  const isKnown = type !== undefined && (contact !== undefined || !isLoading);
  return (
    <View style={[$bar, { backgroundColor, paddingTop: Math.max(top, 30) }]}>
      <Parts.BackButton onPress={leave} />
      <Press onPress={openProfile} disabled={isTemporary} style={$middle}>
        {isKnown ? (
          <>
            <Parts.Icon type={type} />
            <View style={$texts}>
              <Parts.Name title={getConversationName(t, conversation)} />
              {!isTemporary && <Parts.Info conversationId={conversationId} openUntil={openUntil} title={description} />}
            </View>
          </>
        ) : (
          <HeaderLoader hasInfo />
        )}
      </Press>
      <Parts.ActionButton conversationId={conversationId} contactId={contact?.id} isTemporary={isTemporary} />
    </View>
  );
}

const $bar: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 16,
  paddingHorizontal: 16,
  paddingBottom: 10,
  zIndex: 1,
};
const $middle: ViewStyle = { flex: 1, minWidth: 0, height: 38, flexDirection: 'row', alignItems: 'center', gap: 12 };
const $texts: ViewStyle = { flex: 1, minWidth: 0 };
