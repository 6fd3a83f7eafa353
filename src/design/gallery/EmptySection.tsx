/*
 * Shows the views for empty, failed and loading content with fixed texts. Nothing is loaded, so
 * the states stand side by side instead of following each other.
 */
import { View } from 'react-native';
import { EmptyState } from '../emptyState/EmptyState';
import { EmptyWithAction } from '../emptyState/EmptyWithAction';
import { LoadFailed } from '../emptyState/LoadFailed';
import { FilesIllustration } from '../images/FilesIllustration';
import { NotesIllustration } from '../images/NotesIllustration';
import { LoadingOverlay } from '../loading/LoadingOverlay';
import { Spinner } from '../loading/Spinner';
import { Sample } from './Sample';

/**
 * The buttons can be pressed, but there is nothing to add or to load again.
 */
const nothing = () => {};

/**
 * Two samples need a fixed height. The list with a button fills its parent through `flex: 1`, so
 * it gets 360 points, and the overlay gets a box of 120 to cover.
 */
export function EmptySection() {
  return (
    <>
      <Sample title="list or full-height sheet">
        <EmptyState.Stacksheet title="No labels yet" description="Labels help to find a conversation again." />
      </Sample>
      <Sample title="list with a button" style={{ height: 360 }}>
        <EmptyWithAction
          title="No labels yet"
          description="Labels help to find a conversation again."
          action="New label"
          onPress={nothing}
          contentStyle={{ paddingBottom: 32 }}
        />
      </Sample>
      <Sample title="pictures of empty lists: notes, files" row>
        <NotesIllustration />
        <FilesIllustration />
      </Sample>
      <Sample title="not loaded">
        <LoadFailed onRetry={nothing} />
      </Sample>
      <Sample title="loading">
        <Spinner />
        <View style={{ height: 120 }}>
          <LoadingOverlay />
        </View>
      </Sample>
    </>
  );
}
