/*
 * Lets the user tick groups and people in a searchable list. `ReceiverPicker` loads and filters
 * the receivers, while `renderRow` draws each as a `Group` or a `Member` with a checkbox. A press
 * runs `toggle`, which updates the parent's selection, and the new selection comes back through
 * the props to set the checkboxes.
 */
import type { Dispatch, SetStateAction } from 'react';
import type { TextStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { Member } from '@/design/people/Member';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { isGroup, type TeamchatReceiver } from '../../logic/receivers';
import { Group } from './Group';
import { ReceiverPicker } from './ReceiverPicker';

type Props = {
  /** In the order in which they were chosen. */
  selectedChats: TeamchatReceiver[];
  setSelectedChats: Dispatch<SetStateAction<TeamchatReceiver[]>>;
};

/** Chooses the groups and people to share with. */
export function Receivers({ selectedChats, setSelectedChats }: Props) {
  const { t } = useLocalization();
  const { softInk } = useColours();
  const texts = t.inbox.shareToTeamchat.selectReceivers;

  const toggle = (receiver: TeamchatReceiver) => {
    haptic.light();
    prepareLayoutAnimation();
    // An updater function, because two presses can come before the next render: the second must
    // start from the result of the first, not from the `selectedChats` of the last render.
    setSelectedChats((latest) => {
      // Compare ids: each load creates new objects.
      const others = latest.filter(({ id }) => id !== receiver.id);
      // A shorter list means the receiver was chosen and is now removed; otherwise it goes to the
      // end. From [A, B], a press on A gives [B], and another gives [B, A].
      return others.length < latest.length ? others : [...latest, receiver];
    });
  };
  // Reads the selection, which is not part of the items. That is why `selectedChats` is also
  // passed as `extraData`: the rows have to be drawn again although the items stay the same.
  const renderRow = (receiver: TeamchatReceiver) => {
    const props = {
      variant: 'select' as const,
      checkbox: { checked: selectedChats.some(({ id }) => id === receiver.id) },
      onPress: () => toggle(receiver),
      style: $row,
    };
    return isGroup(receiver) ? (
      <Group v2Group={receiver} {...props} />
    ) : (
      <Member user={receiver} withSelfHighlight {...props} />
    );
  };
  return (
    <ReceiverPicker
      header={null}
      intro={<Text preset="Text sm" weight="medium" text={texts.helper()} color={softInk} style={$intro} />}
      searchTitle={texts.search()}
      renderRow={renderRow}
      extraData={selectedChats}
      hasSave
    />
  );
}

const $row = { paddingHorizontal: 16 };
const $intro: TextStyle = { paddingTop: 16, paddingHorizontal: 16 };
