import { ScreenHeader } from '../headers/ScreenHeader';
import { TabHeaderVariants } from '../headers/TabHeaderVariants';
import { icons } from '../icons/icons';
import { BottomSheet } from '../sheet/BottomSheet';
import { StackSheet } from '../stackSheet/StackSheet';
import { Sample } from './Sample';

const nothing = () => {};

export function ScreenHeadersSection() {
  return (
    <>
      <Sample title="common">
        <ScreenHeader.Common title="Attachments" onBackPress={nothing} style={{ paddingTop: 0 }} />
      </Sample>
      <Sample title="common, long title and exit">
        <ScreenHeader.Common
          title="A title that is far too long for one line of a phone"
          ExitIcon={icons.x}
          onBackPress={nothing}
          style={{ paddingTop: 0 }}
        />
      </Sample>
      <Sample title="tab with arrow, settings and filters">
        <ScreenHeader.Tab title="Assigned to me" withArrow withSettings withFilters withDivider />
      </Sample>
      <Sample title="tab of a full screen">
        <ScreenHeader.Tab title="Team chat" variant={TabHeaderVariants.SCREEN} />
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
