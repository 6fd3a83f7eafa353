import { type RouteProp, useRoute } from '@react-navigation/native';
import { View, type ViewStyle } from 'react-native';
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
import { useLocalization } from '@/i18n/useLocalization';
import { navigateToLightBox } from '../actions/lightbox';
import { useCloseLostChat } from '../hooks/useCloseLostChat';
import { useMedia } from '../hooks/useMedia';
import { getChatAttachments } from '../state/selectAttachments';
import { getChat } from '../state/selectDirects';

const SkeletonLoader = () => (
  <SkeletonRepeater amount={4} style={$skeleton}>
    <Loader />
  </SkeletonRepeater>
);

/** All files of a team chat, newest first. */
export default function MediaScreen() {
  const { id } = useRoute<RouteProp<RouteParams, 'Media'>>().params;
  const texts = useLocalization().t.teamchat.media;
  const attachments = useAppSelector((state) => getChatAttachments(state, id));
  const { isLoading, isError, isRefreshing, refresh, retry, next } = useMedia(id);
  const close = useCloseOnce();
  useCloseLostChat(useAppSelector((state) => getChat(state, id, null)));

  const getEmptyView = () => {
    if (isLoading) return <SkeletonLoader />;
    if (isError) return <LoadFailed onRetry={retry} />;
    return <EmptyState.Stacksheet title={texts.empty.title()} description={texts.empty.description()} />;
  };
  return (
    <StackSheet.Container>
      <StackSheet.Header title={texts.title()} BackIcon={StackSheet.Back} onBackPress={() => close()} />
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
                url={item.fileUrl}
                title={item.fileName}
                contentType={item.contentType}
                thumbnailUrl={item.thumbnailUrl}
                blurhash={item.blurhash}
                sentAt={item.createdAt}
                onPress={navigateToLightBox(item, attachments)}
              />
            </View>
          )}
          estimatedItemSize={70}
          renderScrollComponent={renderSheetScroll}
          contentContainerStyle={$list}
          onEndReached={next}
          refreshControl={<ThemedRefreshControl onRefresh={refresh} />}
          ListFooterComponent={isLoading && !isRefreshing ? <SkeletonLoader /> : undefined}
        />
      )}
    </StackSheet.Container>
  );
}

const $skeleton: ViewStyle = { gap: 8, paddingHorizontal: 16, paddingTop: 8 };
const $list: ViewStyle = { paddingTop: 8, paddingBottom: 100 };
const $row: ViewStyle = { paddingHorizontal: 16, paddingTop: 8 };
