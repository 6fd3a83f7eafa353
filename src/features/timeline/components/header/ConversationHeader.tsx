/*
 * Puts together the header of the open conversation from the route, the store and the safe area.
 * The conversation may still be absent from the store, so every field has a fallback and a loader
 * stands in for the icon and texts. The middle part opens the profile, and the contact's id also
 * goes to the action button, so both wait for the contact. A temporary conversation shows its
 * name, but no info line, and its buttons are disabled, except for the back button.
 */
import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/core/store/store';
import { Press } from '@/design/buttons/Press';
import { HeaderLoader } from '@/design/headers/HeaderLoader';
import { getConversationHeaderHeight } from '@/design/headers/headerHeights';
import { useLeaveRoute } from '@/design/shared/useLeaveRoute';
import { useColours } from '@/design/theme/useColours';
import { getInboxConversationById, getIsFetchingConversationDetails } from '@/features/inbox/state/selectors';
import { useLocalization } from '@/i18n/useLocalization';
import { openContactProfile } from '../../actions/openContactProfile';
import { useChatRoute } from '../../hooks/useChatRoute';
import { getConversationDescription, getConversationName } from '../../logic/getConversationName';
import { ConversationHeaderParts as Parts } from './ConversationHeaderParts';

/** The header of a conversation. `FurtherLoads` loads the details that it shows. */
export function ConversationHeader() {
  // With an empty id the selectors run as usual, and the hooks below are called in the same order
  // on each render.
  const { conversationId = '' } = useChatRoute().params;
  const conversation = useAppSelector((state) => getInboxConversationById(state, conversationId));
  const { type, temporary: isTemporary = false, openUntil, contact } = conversation ?? {};
  // Matters only while the contact is missing: a known type without a contact shows the loader
  // during a load, and the texts once the load is over.
  const isLoading = useAppSelector((state) => getIsFetchingConversationDetails(state, conversationId));
  const { top } = useSafeAreaInsets();
  const { ground: backgroundColor } = useColours();
  const { t } = useLocalization();
  const leave = useLeaveRoute();

  // Show known data at once, also while newer details are loading.
  const isKnown = type !== undefined && (contact !== undefined || !isLoading);
  // The top padding is at least 30: an inset of 0 gives 30, an inset of 59 gives 59. The height is
  // derived from the same inset, so the two have to be changed together.
  return (
    <View style={[$bar, { backgroundColor, height: getConversationHeaderHeight(top), paddingTop: Math.max(top, 30) }]}>
      <Parts.BackButton onPress={leave} />
      <Press
        onPress={() => openContactProfile(conversationId, contact?.id)}
        disabled={isTemporary || !contact}
        style={$middle}
      >
        {isKnown ? (
          <>
            <Parts.Icon type={type} size={32} />
            <View style={$texts}>
              <Parts.Name title={getConversationName(t, conversation)} />
              {!isTemporary && (
                <Parts.Info
                  conversationId={conversationId}
                  openUntil={openUntil}
                  title={getConversationDescription(t, conversation)}
                />
              )}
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

/**
 * `zIndex` keeps the bar above siblings that are drawn after it and have none.
 */
const $bar: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 16,
  paddingHorizontal: 16,
  paddingBottom: 10,
  zIndex: 1,
};
/**
 * `minWidth: 0` lets this part shrink below the width of its texts; otherwise a long name could
 * push the action buttons out of the bar.
 */
const $middle: ViewStyle = { flex: 1, minWidth: 0, height: 38, flexDirection: 'row', alignItems: 'center', gap: 12 };
const $texts: ViewStyle = { flex: 1, minWidth: 0 };
