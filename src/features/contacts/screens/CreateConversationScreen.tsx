/*
 * Holds the choices for a new conversation, a contact address and a channel, above the three pages
 * of a pager, so moving between pages does not lose them. The chosen address drives the load of
 * the entrypoints, and the entrypoint shown is worked out on each render from that load and the
 * chosen channel. The pages do not move the pager themselves: they call back, and `open` sets the
 * index.
 */
import { useState } from 'react';
import { useBackStep } from '@/core/helpers/useBackStep';
import { useLeaveRoute } from '@/design/shared/useLeaveRoute';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { Pager } from '@/design/tabs/Pager';
import { useLocalization } from '@/i18n/useLocalization';
import { dismissKeyboard } from '@/platform/keyboard';
import { ChooseEntrypoint } from '../components/newConversation/ChooseEntrypoint';
import { ChooseHandle } from '../components/newConversation/ChooseHandle';
import { Details } from '../components/newConversation/Details';
import { useEntrypoints } from '../hooks/useEntrypoints';
import { type EntrypointChannel, findEntrypoint, type SelectedContactHandle } from '../logic/newConversation';

/**
 * These are positions in the pager, so they must match the order of its children below.
 */
const HANDLES = 0;
const DETAILS = 1;
const ENTRYPOINTS = 2;

/** Starts a conversation in three steps: contact, channel, and a summary with the subject. */
export default function CreateConversationScreen() {
  const { t } = useLocalization();
  const leave = useLeaveRoute();
  const [index, setIndex] = useState(HANDLES);
  const [handle, setHandle] = useState<SelectedContactHandle>();
  const [channel, setChannel] = useState<EntrypointChannel>();
  const loads = useEntrypoints({ contactHandleId: handle?.id });
  // Find the channel again for every address: its existing conversation belongs to one contact only.
  const entrypoint = findEntrypoint(loads.entrypoints, channel);

  const open = (page: number) => {
    // The pager reports through `open` too. If it names the page already shown, the keyboard stays
    // up.
    if (page !== index) dismissKeyboard();
    setIndex(page);
  };
  // The back key goes back one step before it leaves the screen.
  useBackStep(() => {
    if (index === HANDLES) return false;
    // After a new contact the pager jumps from 0 to 2, yet back still passes the summary: 2, 1, 0,
    // and only then is the screen left.
    open(index === ENTRYPOINTS ? DETAILS : HANDLES);
    return true;
  });

  return (
    <StackSheet.Container>
      <StackSheet.Header
        title={t.startConversation.addContact.title()}
        BackIcon={StackSheet.Back}
        onBackPress={leave}
      />
      <Pager index={index} onIndexChange={open} canSwipe={handle !== undefined}>
        <ChooseHandle
          handle={handle}
          onSelect={setHandle}
          onSave={(reason) => open(reason === 'new-contact' ? ENTRYPOINTS : DETAILS)}
          isShown={index === HANDLES}
        />
        <Details
          handle={handle}
          entrypoint={entrypoint}
          onSelectHandlesPress={() => open(HANDLES)}
          onSelectEntrypointsPress={() => open(ENTRYPOINTS)}
        />
        <ChooseEntrypoint
          handle={handle}
          entrypoint={entrypoint}
          loads={loads}
          onSelect={setChannel}
          onSave={() => open(DETAILS)}
        />
      </Pager>
    </StackSheet.Container>
  );
}
