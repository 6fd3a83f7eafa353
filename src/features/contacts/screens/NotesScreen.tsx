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
import { onNotePreviewPress } from '@/features/timeline/actions/noteQuickActions';
import { getChatNotes } from '@/features/timeline/state/notes';
import { useLocalization } from '@/i18n/useLocalization';
import { Loader } from '../components/notes/Loader';
import { PreviewNote } from '../components/notes/PreviewNote';
import { useConversationNotes } from '../hooks/useConversationNotes';

/** The notes about a contact, newest first. */
export default function NotesScreen() {
  const { contactId, conversationId } = useRoute<RouteProp<RouteParams, 'Notes'>>().params;
  const { t } = useLocalization();
  const texts = t.contactProfile.notes;
  const notes = useAppSelector((state) => getChatNotes(state, conversationId));
  const loads = useConversationNotes(contactId, conversationId);
  const { isLoading, isError, isRefreshing, isLastPage, refresh, retry, next } = loads;
  const close = useCloseOnce();

  const skeleton = (
    <SkeletonRepeater amount={2} style={$skeleton}>
      <Loader />
    </SkeletonRepeater>
  );
  const getEmptyView = () => {
    if (isLoading) return <View style={$inset}>{skeleton}</View>;
    if (isError) return <LoadFailed onRetry={retry} />;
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
      {notes.length === 0 ? (
        getEmptyView()
      ) : (
        <RecyclingList
          data={notes}
          keyExtractor={({ id }) => `NoteScreen_${id}`}
          renderItem={({ item }) => (
            <View style={$row}>
              <PreviewNote
                createdAt={item.createdAt}
                content={item.content}
                writtenBy={item.writtenBy}
                onPress={() => onNotePreviewPress(item)}
              />
            </View>
          )}
          estimatedItemSize={70}
          onEndReached={next}
          renderScrollComponent={renderSheetScroll}
          contentContainerStyle={$list}
          refreshControl={<ThemedRefreshControl onRefresh={refresh} />}
          ListFooterComponent={
            isLoading && !isRefreshing && !isLastPage ? <View style={$row}>{skeleton}</View> : undefined
          }
        />
      )}
    </StackSheet.Container>
  );
}

const $inset: ViewStyle = { padding: 16 };
const $skeleton: ViewStyle = { gap: 16 };
const $list: ViewStyle = { paddingTop: 16, paddingBottom: 100 };
const $row: ViewStyle = { paddingHorizontal: 16, paddingBottom: 16 };
