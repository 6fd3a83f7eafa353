/*
 * Lists the files of one conversation. The rows come from the store, while the loading hook
 * reports just the state of the request, so a file that reaches the store in another way appears
 * as well. Pulling the list down and retrying after a failure both run the same `refresh`.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View, type ViewStyle } from 'react-native';
import type { RouteParams } from '@/core/navigation/types';
import { useAppSelector } from '@/core/store/store';
import { FilesIllustration } from '@/design/images/FilesIllustration';
import { SheetList } from '@/design/lists/SheetList';
import { SkeletonRepeater } from '@/design/shared/SkeletonRepeater';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { Attachment } from '@/features/media/components/Attachment';
import { Loader } from '@/features/media/components/Loader';
import { navigateToLightBox } from '@/features/timeline/actions/navigateToLightBox';
import { useConversationAttachments } from '@/features/timeline/hooks/useConversationAttachments';
import { getChatAttachments } from '@/features/timeline/state/attachments';
import { useLocalization } from '@/i18n/useLocalization';

/** The files of a conversation, newest first. */
export default function ChatAttachmentsScreen() {
  // The id of the conversation, not of a file.
  const { id } = useRoute<RouteProp<RouteParams, 'ChatAttachments'>>().params;
  const { t } = useLocalization();
  const texts = t.contactProfile.attachments;
  const attachments = useAppSelector((state) => getChatAttachments(state, id));
  const { isError, isLoaded, refresh } = useConversationAttachments(id);
  // The rows are keyed by the id of the file. With the index as key, a newer file at the top would
  // shift all keys, and the rows below would show other files or be mounted anew.
  return (
    <StackSheet.Container>
      <StackSheet.NestedHeader title={texts.title()} />
      <SheetList
        data={attachments}
        keyExtractor={(file) => file.id}
        renderItem={({ item }) => (
          <View style={$row}>
            <Attachment
              id={item.id}
              url={item.absoluteFileUrl}
              title={item.fileName}
              contentType={item.contentType}
              thumbnailUrl={item.thumbnailUrl}
              blurhash={item.blurhash}
              onPress={navigateToLightBox(item, id)}
            />
          </View>
        )}
        isLoading={!isLoaded}
        isError={isError}
        skeleton={
          <SkeletonRepeater amount={4} style={$skeleton}>
            <Loader />
          </SkeletonRepeater>
        }
        emptyTexts={texts.empty}
        Icon={FilesIllustration}
        onRetry={refresh}
        onRefresh={refresh}
      />
    </StackSheet.Container>
  );
}

/**
 * Gap and padding equal those of the real rows, so the content does not jump when the files
 * replace the placeholders.
 */
const $skeleton: ViewStyle = { gap: 8, padding: 16 };
/**
 * The space between rows is part of each row, as a bottom padding.
 */
const $row: ViewStyle = { paddingHorizontal: 16, paddingBottom: 8 };
