/*
 * Shows up to two conversations of a contact beside the one that is open, and renders nothing if
 * there are none. The conversations come in as a prop, while the ids of the contact and of the
 * open conversation come from the route, so this works only inside the ContactProfile screen. The
 * link in the title opens the sheet with the full list.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View, type ViewStyle } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import type { RouteParams } from '@/core/navigation/types';
import { deepMemo } from '@/design/theme/deepMemo';
import { useLocalization } from '@/i18n/useLocalization';
import type { RecentConversation } from '@/model/contact';
import { CategoryMore } from '../shared/CategoryMore';
import { renderRecentConversation } from './renderRecentConversation';

/** The number of rows shown in the profile. */
const LIMIT = 2;

/**
 * A missing list is treated like an empty one, so the section stays hidden.
 */
type Props = { conversations?: RecentConversation[] };

/** The newest other conversations of the contact. */
export const ContactConversations = deepMemo(function ContactConversations({ conversations = [] }: Props) {
  const { contactId, conversationId } = useRoute<RouteProp<RouteParams, 'ContactProfile'>>().params;
  const { t } = useLocalization();
  // Filtering must come before the cut: with A open and the list A, B, C this gives B and C,
  // whereas cutting first would leave only B. Nothing is sorted here, so the order of the incoming
  // list decides which rows show.
  const others = conversations.filter(({ id }) => id !== conversationId).slice(0, LIMIT);
  if (others.length === 0) return null;

  const hasMore = conversations.length > LIMIT;
  const openAll = withHaptic(() =>
    openBottomSheet('RecentConversations', { id: contactId, fromConversationId: conversationId }),
  );
  return (
    <View>
      <CategoryMore title={t.contactProfile.contactConversations.title()} onPress={hasMore ? openAll : undefined} />
      <View style={$rows}>
        {others.map((conversation) => renderRecentConversation(conversation, 'contact-profile'))}
      </View>
    </View>
  );
});

/** The highlight of a pressed row is wider than its content. */
const $rows: ViewStyle = { marginTop: 4, marginHorizontal: -8 };
