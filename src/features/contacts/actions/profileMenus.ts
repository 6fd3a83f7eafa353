/*
 * Builds the two menus of a contact's profile as plain `MenuProps`: links that open bottom sheets,
 * and destructive actions that lead to a confirmation. Both functions only describe the entries;
 * navigation, store access and questions happen when an entry is pressed. They use no hooks, so
 * the caller passes in the translator and, for the links, the theme and the number of running
 * workflows.
 */
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { icons } from '@/design/icons/icons';
import type { IconComponent } from '@/design/icons/types';
import { ListMenuVariants } from '@/design/quickActions/ListMenuVariants';
import type { MenuProps } from '@/design/quickActions/Menu';
import type { ChipProps } from '@/design/shared/Chip';
import { $presets } from '@/design/text/presets';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import type { ThemeKey } from '@/design/theme/themes';
import { weights } from '@/design/theme/typography';
import { getConversationStatus } from '@/features/inbox/state/selectors';
import type { Translator } from '@/i18n/Translator';
import { confirmDeleteContact, confirmDeleteConversation, confirmMarkConversationAsTrash } from './confirmations';

type Context = { contactId: string; conversationId: string; t: Translator };

/**
 * The radius is half the height, which makes the ends fully round. The text has no vertical
 * padding, so that it fits into the 20 points and is centred by the container.
 */
function getCountChip(title: string, themeKey: ThemeKey): ChipProps {
  const backgroundColor = adaptable(themeKey, colors.primary.blue480, colors.primary.primary560);
  return {
    title,
    style: { height: 20, borderRadius: 10, justifyContent: 'center', backgroundColor },
    textStyle: { ...$presets['Text xxs'], fontWeight: weights.medium, paddingVertical: 0, paddingHorizontal: 6 },
  };
}

/** The profile's links to other screens about the contact. `running` is the number of active workflows. */
export function getContactProfileOptions({
  contactId,
  conversationId,
  t,
  themeKey,
  running,
}: Context & { themeKey: ThemeKey; running: number }): MenuProps[] {
  const texts = t.contactProfile;
  const color = adaptable(themeKey, colors.text.primary, colors.lightmode.text.black);
  // Wraps `open` without calling it, so a sheet opens only on a press. The icon is 20 wide and
  // high unless a size is given, as for the notes with 22.
  const toOption = (title: string, Icon: IconComponent, open: () => void, size = 20): MenuProps => ({
    title,
    Icon,
    variant: ListMenuVariants.SUBMENU,
    iconProps: { width: size, height: size, color },
    onPress: withHaptic(open),
  });
  // The order here is the order of the returned entries. With `running` at 3 the workflows entry
  // gets a chip with the text for 3; with 0 the spread value is `false`, which adds neither `chip`
  // nor `titleStyle`.
  return [
    toOption(texts.editProfile.title(), icons.contact, () =>
      openBottomSheet('EditContactProfile', { contactId, conversationId }),
    ),
    toOption(texts.attachments.title(), icons.paperclip, () =>
      openBottomSheet('ChatAttachments', { id: conversationId }),
    ),
    toOption(texts.notes.title(), icons.stickyNote, () => openBottomSheet('Notes', { contactId, conversationId }), 22),
    {
      ...toOption(texts.workflows.title(), icons.workflow, () =>
        openBottomSheet('Workflows', { id: contactId, variant: 'contact-profile' }),
      ),
      // Keeps the chip directly behind the title. -1 makes the title as wide as its text; 0 would hide it in the
      // browser.
      ...(running > 0 && { chip: getCountChip(texts.workflows.active(running), themeKey), titleStyle: { flex: -1 } }),
    },
  ];
}

/** The profile's destructive actions. Each asks for a confirmation. */
export function getContactProfileActions({ contactId, conversationId, t }: Context): MenuProps[] {
  const texts = t.contactProfile;
  const color = colors.lunar.alert;
  // Icon and title share one colour, so an action is marked as destructive in both places.
  const toAction = (title: string, ask: () => void): MenuProps => ({
    title,
    Icon: icons.trash2,
    iconProps: { width: 20, height: 20, color },
    titleStyle: { color },
    onPress: withHaptic(ask),
  });
  return [
    toAction(texts.deleteChat(), () => {
      // Read at the press, not when the menu is built: the conversation may have been moved in the
      // meantime, and the question must fit its present status.
      const isInTrash = getConversationStatus(store.getState(), conversationId) === 'ARCHIVED';
      // `ARCHIVED` counts as being in the trash, so the next step is to delete the conversation.
      // With any other status it is only moved to the trash.
      if (isInTrash) confirmDeleteConversation(conversationId);
      else confirmMarkConversationAsTrash(conversationId);
    }),
    toAction(texts.deleteContact(), () => confirmDeleteContact(contactId)),
  ];
}
