/*
 * Draws the two buttons at the end of the header and decides what the first one does. A stored
 * phone number of the contact turns it into a call button; without one it opens the profile, and
 * its icon and label change along with that. Both buttons stay visible but disabled while the data
 * they need is missing or the conversation is temporary. Calling and opening the menu both give
 * haptic feedback and close the keyboard first.
 */
import { View, type ViewStyle } from 'react-native';
import { callNumber } from '@/core/helpers/callNumber';
import { haptic } from '@/core/helpers/haptic';
import { useAppSelector } from '@/core/store/store';
import { Press } from '@/design/buttons/Press';
import { Icon } from '@/design/icons/Icon';
import { BIG_HIT_SLOP } from '@/design/theme/constants';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { getContactById } from '@/features/contacts/state/selectors';
import { openConversationMenu } from '@/features/inbox/actions/openConversationMenu';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { useControlLabels } from '@/i18n/controlLabels';
import { useLocalization } from '@/i18n/useLocalization';
import { dismissKeyboard } from '@/platform/keyboard';
import { openContactProfile } from '../../actions/openContactProfile';

type Props = { conversationId: string; contactId?: string; isTemporary?: boolean };

/**
 * The button to call the customer, or to open the profile if there is no phone number, and the menu button beside it.
 */
export const ActionButton = deepMemo(function ActionButton({ conversationId, contactId, isTemporary = false }: Props) {
  const { ink: color } = useColours();
  const { t } = useLocalization();
  const labels = useControlLabels();
  // Takes the first handle of type `PHONE`. An unknown contact, missing handles and an empty
  // number all lead to the profile instead of a call.
  const phone = useAppSelector(
    (state) => getContactById(state, contactId)?.handles?.find(({ type }) => type === 'PHONE')?.phone,
  );
  // A conversation counts as having a menu once it has a status. Selecting a boolean instead of
  // the status avoids a render when one status replaces another.
  const hasMenu = useAppSelector((state) => Boolean(getInboxConversationById(state, conversationId)?.status));

  const call = (number: string) => {
    haptic.light();
    dismissKeyboard();
    void callNumber(number, t);
  };
  const openMenu = () => {
    haptic.light();
    dismissKeyboard();
    void openConversationMenu(conversationId);
  };

  return (
    <View style={$buttons}>
      <Press
        onPress={() => (phone ? call(phone) : openContactProfile(conversationId, contactId))}
        disabled={isTemporary || !contactId}
        hitSlop={BIG_HIT_SLOP}
        label={phone ? t.contactProfile.call() : t.contactProfile.title()}
        style={$button}
      >
        <Icon name={phone ? 'phone' : 'circleUser'} size={22} color={color} />
      </Press>
      <Press
        onPress={openMenu}
        disabled={isTemporary || !hasMenu}
        hitSlop={MENU_AREA}
        label={labels.openMenu}
        style={$button}
      >
        <Icon name="ellipsis" size={24} color={color} />
      </Press>
    </View>
  );
});

/**
 * Shared by the row and the press area of the menu button, so that the two cannot drift apart: a
 * gap of 12 leaves 6 to the left of the menu button.
 */
const GAP = 12;
/** Ends halfway to the call button, or a press on that button's edge would open the menu. */
const MENU_AREA = { ...BIG_HIT_SLOP, left: GAP / 2 };

const $buttons: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: GAP };
/**
 * Both buttons have the same box although their icons measure 22 and 24, so nothing moves when the
 * phone icon replaces the profile icon.
 */
const $button: ViewStyle = { width: 28, height: 28, alignItems: 'center', justifyContent: 'center' };
