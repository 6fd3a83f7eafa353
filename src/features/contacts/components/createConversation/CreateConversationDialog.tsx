/*
 * Lets the user pick an existing conversation with a contact or begin one on a channel.
 * `useContactConversations` reports the loading status while the data itself comes from the store,
 * and the pages are rendered only once the status is 'loaded'. The first page depends on what was
 * found; after that, presses move from the existing conversations or the inboxes to the channels.
 * Both ways of opening a chat go through the same `begin`, so a second press cannot open another
 * one.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { replace } from '@/core/navigation/navigationService';
import type { RouteParams } from '@/core/navigation/types';
import { useAppSelector } from '@/core/store/store';
import { CorvalineButton, CorvalineButtonStyle } from '@/design/buttons/CorvalineButton';
import { Press } from '@/design/buttons/Press';
import { LoadFailed } from '@/design/emptyState/LoadFailed';
import { ModalSheet } from '@/design/lists/ModalSheet';
import type { ModalContentProps } from '@/design/modals/types';
import { useBusy } from '@/design/shared/useBusy';
import { Loading } from '@/design/sheet/Loading';
import { Pager } from '@/design/tabs/Pager';
import { Text } from '@/design/text/Text';
import { colors } from '@/design/theme/colors';
import { BIG_HIT_SLOP, BOTTOM_SHEET_HEADER_MIN_HEIGHT_FIX } from '@/design/theme/constants';
import { useColours } from '@/design/theme/useColours';
import { getInboxes } from '@/features/inbox/state/inboxSelectors';
import { useControlLabels } from '@/i18n/controlLabels';
import { useLocalization } from '@/i18n/useLocalization';
import { getNameString } from '@/model/names';
import { beginConversation } from '../../actions/beginConversation';
import { useContactConversations } from '../../hooks/useContactConversations';
import { toChannelRows, toConversationRows, toInboxRows } from '../../logic/dialogRows';
import { getMessageChannels, getUserConversations } from '../../state/messageChannels';
import { getContactById } from '../../state/selectors';
import { CreateConversationSegment } from './CreateConversationSegment';

/**
 * Positions of the three pages inside the `Pager` below. They must change together with the order
 * of its children.
 */
const EXISTING = 0;
const INBOXES = 1;
const NEW = 2;

/** Continues a conversation with a contact, or begins one on another channel. */
export default function CreateConversationDialog({ dismiss }: ModalContentProps) {
  const { contactId } = useRoute<RouteProp<RouteParams, 'Modal'>>().params;
  const { t } = useLocalization();
  const texts = t.createConversationDialog;
  const labels = useControlLabels();
  const { bottom } = useSafeAreaInsets();
  const contact = useAppSelector((state) => getContactById(state, contactId));
  const inboxes = useAppSelector(getInboxes);
  const channels = useAppSelector((state) => getMessageChannels(state, contactId));
  // Takes no contact id: the store holds one list, which can still be that of another contact
  // until loading has finished. So it must not be shown before the status is 'loaded'.
  const conversations = useAppSelector(getUserConversations);
  const { status, retry } = useContactConversations(contactId);
  // Stays `undefined` until the user moves to another page, so that `firstPage` can decide.
  const [chosenPage, setChosenPage] = useState<number>();
  // Holds the id of the row pressed on the inbox page and narrows the list of channels. It stays
  // `undefined` if that page was skipped.
  const [chosenChannelId, setChosenChannelId] = useState<string>();
  const { begin } = useBusy();

  // Without a contact there is nothing to offer. Closing is a side effect, so it waits until after
  // rendering.
  useEffect(() => {
    if (!contactId) void dismiss?.();
  }, [contactId, dismiss]);

  const hasConversations = conversations.length > 0;
  const canBegin = channels.length > 0;
  // A choice between inboxes makes sense only with two or more; otherwise the channels come at
  // once.
  const newPage = inboxes.length > 1 ? INBOXES : NEW;
  // With no conversations, 2 channels and 3 inboxes this is `INBOXES`, so the user starts at 1.
  // One conversation is enough to start at `EXISTING`, and so is a lack of channels or inboxes;
  // the page then shows its hint if it has no conversations.
  const firstPage = !hasConversations && canBegin && inboxes.length > 0 ? newPage : EXISTING;
  // `firstPage` is computed anew with each render and may change as data arrives. Once the user
  // has chosen a page, that choice wins.
  const page = chosenPage ?? firstPage;

  const openConversation = (conversationId: string) => {
    // Open it for a message even if a note was left unfinished there: otherwise only colleagues would get the text.
    if (contact && begin()) replace('Chat', { conversationId, initialInputType: 'CONTENT' });
  };
  const openChannel = (channelId: string) => {
    const channel = channels.find(({ id }) => id === channelId);
    // `begin` comes last because it claims the one press that counts. A press that can't lead
    // anywhere, with the contact or the channel not found, returns before it and leaves the dialog
    // usable.
    if (!contact || !channel || !begin()) return;
    const { type, inboxId } = channel;
    // The new conversation takes type and inbox from the channel, so they always agree with the
    // configuration passed along.
    beginConversation({ type, contact, inboxId, messageChannelConfiguration: channel });
  };

  return (
    <ModalSheet.Container>
      <ModalSheet.Header
        title={contact && getNameString(t, contact.firstName, contact.lastName, contact.email)}
        titleStyle={BOTTOM_SHEET_HEADER_MIN_HEIGHT_FIX}
      />
      <Press onPress={dismiss} hitSlop={BIG_HIT_SLOP} label={labels.close} style={$exit}>
        <ModalSheet.Exit />
      </Press>
      <View style={$content}>
        {status === 'loading' && <Loading color={colors.common.transparent} />}
        {status === 'failed' && <LoadFailed onRetry={retry} />}
        {status === 'loaded' && (
          <Pager index={page} isLazy>
            <Page isEmpty={!hasConversations}>
              <CreateConversationSegment
                segmentType="existing"
                title={texts.existingSection()}
                showInbox={inboxes.length > 0}
                elements={toConversationRows(t, conversations)}
                onConversationPress={openConversation}
              />
            </Page>
            <Page>
              <CreateConversationSegment
                segmentType="inbox"
                title={texts.newInboxSelect()}
                elements={toInboxRows(channels, inboxes)}
                onConversationPress={(id) => {
                  setChosenChannelId(id);
                  // Set together with the id above, so the channels appear already narrowed to the
                  // pressed row.
                  setChosenPage(NEW);
                }}
              />
            </Page>
            <Page isEmpty={!hasConversations && !canBegin}>
              <CreateConversationSegment
                segmentType="new"
                title={texts.newSection()}
                elements={toChannelRows(channels, chosenChannelId)}
                onConversationPress={openChannel}
              />
            </Page>
          </Pager>
        )}
      </View>
      {status !== 'loading' && (
        <View style={[$buttons, { paddingBottom: bottom || 20 }]}>
          {status === 'loaded' && page === EXISTING && canBegin && (
            <CorvalineButton label={texts.newConversationButton()} onPressed={() => setChosenPage(newPage)} />
          )}
          <CorvalineButton label={t.common.cancel()} styled={CorvalineButtonStyle.GRAY} onPressed={dismiss} />
        </View>
      )}
    </ModalSheet.Container>
  );
}

/**
 * Shows either its children in a scroll view or a hint in their place. A page that leaves out
 * `isEmpty` never shows the hint, even if its list has no rows.
 */
function Page({ isEmpty = false, children }: { isEmpty?: boolean; children: ReactNode }) {
  const { t } = useLocalization();
  const color = useColours().hint;
  if (isEmpty)
    return <Text align="center" color={color} text={t.createConversationDialog.noConversations()} style={$nothing} />;
  return <ScrollView showsVerticalScrollIndicator={false}>{children}</ScrollView>;
}

/**
 * Taken out of the layout, so that the button lies over the header's corner without narrowing the
 * title.
 */
const $exit: ViewStyle = { position: 'absolute', top: 28, right: 16 };
/**
 * Fills the space that is left, which keeps the buttons at the lower edge even while little or
 * nothing is shown.
 */
const $content: ViewStyle = { flex: 1 };
const $buttons: ViewStyle = { paddingHorizontal: 16, paddingTop: 8, gap: 4 };
const $nothing = { marginTop: 48, marginHorizontal: 32 };
