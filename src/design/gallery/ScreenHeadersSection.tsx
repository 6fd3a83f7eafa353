/*
 * Shows the headers of screens, stack sheets and bottom sheets side by side, with fixed titles and
 * no state.
 */
import { ScreenHeader } from '../headers/ScreenHeader';
import { BottomSheet } from '../sheet/BottomSheet';
import { StackSheet } from '../stackSheet/StackSheet';
import { Sample } from './Sample';

/**
 * The second common header has a title too long for its line, to show the cut. Back and Exit are
 * passed as components and not as elements, so the header creates them itself.
 */
export function ScreenHeadersSection() {
  return (
    <>
      <Sample title="common">
        <ScreenHeader.Common title="Attachments" />
        <ScreenHeader.Common title="A title that is far too long for one line of a phone" />
      </Sample>
      <Sample title="tab">
        <ScreenHeader.Tab title="Team chat" />
      </Sample>
      <Sample title="stack sheet">
        <StackSheet.Header title="Language" BackIcon={StackSheet.Back} ExitIcon={StackSheet.Exit} />
      </Sample>
      <Sample title="stack sheet with description">
        <StackSheet.InfoHeader title="Thread" description="Spring campaign" BackIcon={StackSheet.Back} />
      </Sample>
      <Sample title="bottom sheet">
        <BottomSheet.Header title="Remind me" ExitIcon={StackSheet.Exit} />
      </Sample>
    </>
  );
}
