/*
 * Shows the notes that the store holds for one conversation, while a hook loads them page by page.
 * The two are kept apart on purpose: the list takes its rows from the store, but the state of the
 * loads decides whether those rows may be shown. Pulling down, reaching the end and pressing retry
 * all go back to the hook, and new rows arrive through the store.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View, type ViewStyle } from 'react-native';
import type { RouteParams } from '@/core/navigation/types';
import { useAppSelector } from '@/core/store/store';
import { NotesIllustration } from '@/design/images/NotesIllustration';
import { SheetList } from '@/design/lists/SheetList';
import { SkeletonRepeater } from '@/design/shared/SkeletonRepeater';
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
  // Selected by conversation only, whereas the load below needs the contact as well.
  const notes = useAppSelector((state) => getChatNotes(state, conversationId));
  const loads = useConversationNotes(contactId, conversationId);
  // `isLoaded` decides between rows and placeholder. `isLoading` is also true for later pages, so
  // it serves only the footer.
  const { isLoading, isError, isLoaded, isRefreshing, isLastPage, refresh, retry, next } = loads;

  // Used twice: in place of the list before the first load, and as a footer while a further page
  // is on its way. A refresh shows no footer, nor does a load once the last page is known.
  const skeleton = (
    <SkeletonRepeater amount={2} style={$skeleton}>
      <Loader />
    </SkeletonRepeater>
  );
  return (
    <StackSheet.Container>
      <StackSheet.NestedHeader title={texts.title()} />
      <SheetList
        // Single new notes can be stored before the first load. They must not look like all notes, or hide its failure.
        data={isLoaded ? notes : []}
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
        isLoading={!isLoaded}
        isError={isError}
        skeleton={<View style={$inset}>{skeleton}</View>}
        emptyTexts={texts.empty}
        Icon={NotesIllustration}
        onRetry={retry}
        onRefresh={refresh}
        onEndReached={next}
        ListFooterComponent={
          isLoading && !isRefreshing && !isLastPage ? <View style={$row}>{skeleton}</View> : undefined
        }
      />
    </StackSheet.Container>
  );
}

const $inset: ViewStyle = { padding: 16 };
const $skeleton: ViewStyle = { gap: 16 };
/**
 * Each row brings its own 16 below it, equal to the gap in the skeleton, so notes and placeholders
 * are spaced alike.
 */
const $row: ViewStyle = { paddingHorizontal: 16, paddingBottom: 16 };
