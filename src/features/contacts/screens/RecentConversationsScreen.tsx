/*
 * Lists the conversations stored with a contact and marks the one the user came from. The rows are
 * read from the contact in the store, so a refresh of the contact's details updates them without
 * any state kept here.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View, type ViewStyle } from 'react-native';
import type { RouteParams } from '@/core/navigation/types';
import { useAppSelector } from '@/core/store/store';
import { RecyclingList } from '@/design/lists/RecyclingList';
import { renderSheetScroll } from '@/design/lists/renderSheetScroll';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { useLocalization } from '@/i18n/useLocalization';
import { renderRecentConversation } from '../components/recent/renderRecentConversation';
import { useContactDetails } from '../hooks/contactLoaders';
import { getContactById } from '../state/selectors';

/**
 * The newest conversations of a contact, including the one from which the profile was opened. The profile has loaded them
 * before it offers this screen, so there is no placeholder.
 */
export default function RecentConversationsScreen() {
  const { id, fromConversationId } = useRoute<RouteProp<RouteParams, 'RecentConversations'>>().params;
  const { t } = useLocalization();
  // Undefined if the contact is not in the store or carries no conversations. Then only the header
  // is shown.
  const conversations = useAppSelector((state) => getContactById(state, id)?.recentConversations);
  // Only the refresh is taken from the hook. Its loading and failure flags are not shown on this
  // screen.
  const { refresh } = useContactDetails(id);
  // The `!!` before the list matters: with an empty array the bare length 0 would itself be
  // rendered, and React Native does not accept a number outside a text element.
  return (
    <StackSheet.Container>
      <StackSheet.NestedHeader title={t.contactProfile.contactConversations.title()} />
      {!!conversations?.length && (
        <RecyclingList
          data={conversations}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <View style={$row}>
              {renderRecentConversation(
                item,
                item.id === fromConversationId ? 'recent-conversations-same' : 'recent-conversations',
              )}
            </View>
          )}
          estimatedItemSize={70}
          renderScrollComponent={renderSheetScroll}
          contentContainerStyle={$list}
          onRefresh={refresh}
        />
      )}
    </StackSheet.Container>
  );
}

const $list: ViewStyle = { paddingTop: 16, paddingBottom: 100 };
const $row: ViewStyle = { paddingHorizontal: 8 };
