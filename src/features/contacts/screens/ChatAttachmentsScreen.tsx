import { type RouteProp, useRoute } from '@react-navigation/native';
import { View, type ViewStyle } from 'react-native';
import { pop } from '@/core/navigation/navigationService';
import type { RouteParams } from '@/core/navigation/types';
import { useAppSelector } from '@/core/store/store';
import { EmptyState } from '@/design/emptyState/EmptyState';
import { LoadFailed } from '@/design/emptyState/LoadFailed';
import { RecyclingList } from '@/design/lists/RecyclingList';
import { renderSheetScroll } from '@/design/lists/renderSheetScroll';
import { ThemedRefreshControl } from '@/design/lists/ThemedRefreshControl';
import { SkeletonRepeater } from '@/design/shared/SkeletonRepeater';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { Attachment } from '@/features/media/components/Attachment';
import { Loader } from '@/features/media/components/Loader';
import { navigateToLightBox } from '@/features/timeline/actions/conversationHelpers';
import { useConversationAttachments } from '@/features/timeline/hooks/useConversationAttachments';
import { getChatAttachments } from '@/features/timeline/state/attachments';
import { useLocalization } from '@/i18n/useLocalization';

/** The files of a conversation, newest first. */
export default function ChatAttachmentsScreen() {
  const { id } = useRoute<RouteProp<RouteParams, 'ChatAttachments'>>().params;
  const { t } = useLocalization();
  const texts = t.contactProfile.attachments;
  const attachments = useAppSelector((state) => getChatAttachments(state, id));
  const { isLoading, isError, refresh } = useConversationAttachments(id);
  const close = useCloseOnce();

  const getEmptyView = () => {
    if (isLoading)
      return (
        <SkeletonRepeater amount={4} style={$skeleton}>
          <Loader />
        </SkeletonRepeater>
      );
    if (isError) return <LoadFailed onRetry={refresh} />;
    return <EmptyState.Stacksheet title={texts.empty.title()} description={texts.empty.description()} />;
  };
  return (
    <StackSheet.Container>
      <StackSheet.Header
        title={texts.title()}
        BackIcon={StackSheet.Back}
        onBackPress={() => close()}
        ExitIcon={StackSheet.Exit}
        onExitPress={() => pop(2)}
      />
      {attachments.length === 0 ? (
        getEmptyView()
      ) : (
        <RecyclingList
          data={attachments}
          keyExtractor={(attachment, index) => `${attachment.id}_${index}`}
          renderItem={({ item }) => (
            <View style={$row}>
              <Attachment
                id={item.id}
                url={item.absoluteFileUrl}
                title={item.fileName}
                contentType={item.contentType}
                thumbnailUrl={item.thumbnailUrl}
                blurhash={item.blurhash}
                isVisible={false}
                onPress={navigateToLightBox(item, attachments)}
              />
            </View>
          )}
          estimatedItemSize={70}
          renderScrollComponent={renderSheetScroll}
          contentContainerStyle={$list}
          refreshControl={<ThemedRefreshControl onRefresh={refresh} />}
        />
      )}
    </StackSheet.Container>
  );
}

const $skeleton: ViewStyle = { gap: 8, padding: 16 };
const $list: ViewStyle = { paddingTop: 16, paddingBottom: 100 };
const $row: ViewStyle = { paddingHorizontal: 16, paddingBottom: 8 };
