/*
 * Lists a chat's attachments in a sheet. The rows come from the store through a selector, while
 * `useMedia` supplies the loading states and the callbacks for refreshing, retrying and fetching
 * more at the end of the list. The same skeleton stands in for the whole list at first and for the
 * next rows later.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View, type ViewStyle } from 'react-native';
import type { RouteParams } from '@/core/navigation/types';
import { useAppSelector } from '@/core/store/store';
import { FilesIllustration } from '@/design/images/FilesIllustration';
import { SheetList } from '@/design/lists/SheetList';
import { SkeletonRepeater } from '@/design/shared/SkeletonRepeater';
import { useLeaveRoute } from '@/design/shared/useLeaveRoute';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { Attachment } from '@/features/media/components/Attachment';
import { Loader } from '@/features/media/components/Loader';
import { useLocalization } from '@/i18n/useLocalization';
import { navigateToLightBox } from '../actions/navigateToLightBox';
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
  // The chat's id. Inside `keyExtractor` the name `id` means that of an attachment instead,
  // whereas `navigateToLightBox` receives the attachment together with this one.
  const { id } = useRoute<RouteProp<RouteParams, 'Media'>>().params;
  const texts = useLocalization().t.teamchat.media;
  const attachments = useAppSelector((state) => getChatAttachments(state, id));
  // Two of these states drive different placeholders. The list counts as loading until `isLoaded`
  // is true, which shows the full skeleton. After that, `isLoading` adds a skeleton as the footer,
  // except during a refresh, which brings no rows at the end.
  const { isLoading, isError, isLoaded, isRefreshing, refresh, retry, next } = useMedia(id);
  const leave = useLeaveRoute();
  // The selector runs again on store changes, so the hook is given the chat's current state for as
  // long as the screen is open.
  useCloseLostChat(useAppSelector((state) => getChat(state, id, null)));
  return (
    <StackSheet.Container>
      <StackSheet.Header title={texts.title()} BackIcon={StackSheet.Back} onBackPress={leave} />
      <SheetList
        data={attachments}
        keyExtractor={({ id }) => id}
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
              onPress={navigateToLightBox(item, id)}
            />
          </View>
        )}
        contentContainerStyle={$list}
        isLoading={!isLoaded}
        isError={isError}
        skeleton={
          <View style={$loading}>
            <SkeletonLoader />
          </View>
        }
        emptyTexts={texts.empty}
        Icon={FilesIllustration}
        onRetry={retry}
        onRefresh={refresh}
        onEndReached={next}
        ListFooterComponent={isLoading && !isRefreshing ? <SkeletonLoader /> : undefined}
      />
    </StackSheet.Container>
  );
}

/**
 * The numbers match those of the real rows. The padding of 8 here and 8 in `$loading` make 16, the
 * same as 8 in `$list` and 8 in `$row`. The gap of 8 equals the space that `$row` puts above each
 * file. Change them together, or the files jump when they replace the skeleton.
 */
const $skeleton: ViewStyle = { gap: 8, paddingHorizontal: 16, paddingTop: 8 };
const $list: ViewStyle = { paddingTop: 8, paddingBottom: 100 };
/** Keeps the first row in place when the files have loaded. */
const $loading: ViewStyle = { paddingTop: 8 };
const $row: ViewStyle = { paddingHorizontal: 16, paddingTop: 8 };
