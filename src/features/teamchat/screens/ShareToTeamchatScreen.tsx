/*
 * Leads through two pages, the receivers and then a preview with a note, with `step` as the index
 * of the page shown. `send` hands the receivers, the shared record and the note to `share`, which
 * returns those it could not reach. If there are none the sheet closes. Otherwise only those
 * remain to be tried again, in the sheet if it is still open and through an alert if not.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { ViewStyle } from 'react-native';
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { haptic } from '@/core/helpers/haptic';
import { useBackKey } from '@/core/helpers/useBackKey';
import type { RouteParams } from '@/core/navigation/types';
import { useBusy } from '@/design/shared/useBusy';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { useIsOpen } from '@/design/shared/useIsOpen';
import { Loading } from '@/design/sheet/Loading';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { Pager } from '@/design/tabs/Pager';
import { useColours } from '@/design/theme/useColours';
import { showFailure } from '@/design/toasts/showFailure';
import { useLocalization } from '@/i18n/useLocalization';
import { dismissKeyboard } from '@/platform/keyboard';
import { type SharedRecord, share } from '../actions/share';
import { Preview } from '../components/receivers/Preview';
import { Receivers } from '../components/receivers/Receivers';
import type { TeamchatReceiver } from '../logic/receivers';
import { toSharedMessagePayload } from '../logic/toSharedMessagePayload';

/**
 * These are indexes into the children of `Pager`, so they must follow the order in which the pages
 * stand there.
 */
const RECEIVERS = 0;
const PREVIEW = 1;

/**
 * The flag alone decides which id is used. With the flag set and a conversation 'c1' the result is
 * `{ conversationId: 'c1' }`, even if a message was passed too. Without an id there is nothing to
 * share, and `send` just closes the sheet.
 */
function getRecord({ message, conversation, isForwardConversation }: RouteParams['ShareToTeamchat']) {
  const id = isForwardConversation ? conversation?.id : message?.id;
  if (!id) return undefined;
  return (isForwardConversation ? { conversationId: id } : { messageId: id }) satisfies SharedRecord;
}

/** Shares a customer's message or conversation with colleagues: first choose the receivers, then add a note. */
export default function ShareToTeamchatScreen() {
  const { params } = useRoute<RouteProp<RouteParams, 'ShareToTeamchat'>>();
  const { t } = useLocalization();
  const { ground } = useColours();
  const close = useCloseOnce();
  const isOpen = useIsOpen();
  const [step, setStep] = useState(RECEIVERS);
  const [receivers, setReceivers] = useState<TeamchatReceiver[]>([]);
  const { isBusy: isSharing, begin, end } = useBusy();
  // A ref, so typing does not render the screen again, and a retry started from an older render
  // still reads the latest note.
  const note = useRef('');
  const texts = t.inbox.shareToTeamchat;

  // Called by the buttons and by the pager's own page changes. The keyboard is dismissed only when
  // the page really changes.
  const open = (next: number) => {
    if (next !== step) dismissKeyboard();
    setStep(next);
  };
  const goBack = () => open(RECEIVERS);
  // On the first page `false` leaves the back key to its usual effect. On the preview `true` marks
  // it as handled, so it goes back one page instead of closing the sheet.
  useBackKey(() => {
    if (step === RECEIVERS) return false;
    goBack();
    return true;
  });

  // Takes the receivers as an argument, because a retry after closing has to use the missed ones
  // and not the selection of an older render.
  async function send(chosen: readonly TeamchatReceiver[]) {
    haptic.medium();
    const record = getRecord(params);
    if (!record) return void close();
    // Refuses a second press while a share is running.
    if (!begin()) return;
    dismissKeyboard();
    // Holds one entry for each receiver that failed. If B fails among A, B and C, it contains only
    // B with its reason, and `left` becomes `[B]`.
    const missed = await share(chosen, record, note.current);
    // Still sharing: another press while the screen closes would share it again.
    if (!missed[0]) return void close();
    // Has to come before a retry is offered, since that calls `send` again and needs `begin` to
    // succeed.
    end();
    // Several receivers can fail for different reasons, but only the first reason is shown.
    const { reason } = missed[0];
    // Only the receivers for whom it failed: a second attempt must not send it twice to the others.
    const left = missed.map(({ receiver }) => receiver);
    // Without the sheet, only a retry still has the note.
    if (!isOpen()) return ErrorMsg.showUnsaved(t, reason, () => void send(left));
    // Replaces the selection, so the next press on the share button reaches only these receivers.
    setReceivers(left);
    showFailure(texts.share(), reason);
  }

  // Decides the header's icons and what the floating button does. Without receivers that button is
  // absent and swiping is off, so the first page does not lead on to the preview.
  const isPreview = step === PREVIEW;
  return (
    <StackSheet.Container>
      <StackSheet.Header
        title={params.isForwardConversation ? texts.conversation() : texts.message()}
        BackIcon={isPreview ? StackSheet.Back : StackSheet.Exit}
        onBackPress={() => (isPreview ? goBack() : close())}
        ExitIcon={isPreview ? StackSheet.Exit : undefined}
        onExitPress={() => close()}
      />
      <Pager index={step} onIndexChange={open} canSwipe={receivers.length > 0}>
        <Receivers selectedChats={receivers} setSelectedChats={setReceivers} />
        <Preview
          shared={toSharedMessagePayload(t, params)}
          contacts={receivers}
          goBack={goBack}
          setMessage={(text) => {
            note.current = text;
          }}
        />
      </Pager>
      {receivers.length > 0 && (
        <StackSheet.FloatingSave
          variant="gradient"
          title={isPreview ? texts.share() : texts.selectReceivers.next()}
          onPress={isPreview ? () => void send(receivers) : () => open(PREVIEW)}
        />
      )}
      {isSharing && <Loading color={ground} indicatorStyle={$spinner} />}
    </StackSheet.Container>
  );
}

const $spinner: ViewStyle = { marginBottom: 40 };
