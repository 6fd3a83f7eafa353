/*
 * Carries out what a user can do with a whole group: mute, delete or leave it. Each action takes
 * an id and reads the group from the store itself, then hands that copy to the thunk as
 * `fallback`. Deleting and leaving first go through a shared confirmation sheet, and move to the
 * overview once it has closed.
 */
import { haptic } from '@/core/helpers/haptic';
import { navigate, openBottomSheet } from '@/core/navigation/navigationService';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import { getTranslator } from '@/i18n/getTranslator';
import { deleteChat, removeMembersFromGroup, updateNotificationPreferences } from '../state/chatActions';
import { getGroup } from '../state/selectGroups';

type AlertTexts = { title: () => string; description: (group?: string) => string; ok: () => string };

/**
 * A group without a name, or one that is not loaded, gives an empty string to the description.
 * `onConfirmed` receives a promise to wait for before navigating.
 */
function confirm(texts: AlertTexts, name: string | null | undefined, onConfirmed: (closed: Promise<void>) => void) {
  openBottomSheet('Confirm', {
    titleProps: { text: texts.title() },
    descriptionProps: { text: texts.description(name ?? '') },
    buttonProps: { label: texts.ok() },
    onConfirmed,
  });
}

/** Read the group again after each question to the user: a colleague may have changed it meanwhile. */
const readGroup = (id: string) => getGroup(store.getState(), id);

export function toggleNotifications(id: string) {
  haptic.medium();
  const fallback = readGroup(id);
  if (!fallback) return;
  const notificationStatus = fallback.notificationStatus === 'ENABLED' ? 'MUTED' : 'ENABLED';
  void store.dispatch(updateNotificationPreferences({ id, data: { notificationStatus }, fallback }));
}

export function deleteGroup(id: string) {
  haptic.medium();
  confirm(getTranslator().teamchat.delete.alert, readGroup(id)?.name, async (closed) => {
    haptic.medium();
    const fallback = readGroup(id);
    // Not awaited, so the user is taken to the overview without waiting for the answer. If the
    // group is gone by now, nothing is sent but the navigation still happens.
    if (fallback) void store.dispatch(deleteChat({ id, fallback }));
    await closed;
    navigate('Team Chat');
  });
}

/** Leaves a group, after a confirmation. An owner first has to make somebody else the owner. */
export function leaveFromV2Group(chat: { id: string } | null) {
  if (!chat) return;
  const { id } = chat;
  const ownId = getSignedInUserIds(store.getState()).id;
  // A function, because it is asked again after the confirmation. The check for `undefined`
  // matters: a missing own id and a missing owner would otherwise compare as equal.
  const isOwner = () => ownId !== undefined && readGroup(id)?.owner?.id === ownId;
  haptic.medium();
  if (isOwner()) return openBottomSheet('TransferOwnership', { id });

  confirm(getTranslator().teamchat.leave.alert, readGroup(id)?.name, async (closed) => {
    // The user may have become the owner while the question was open, and then has to hand over
    // the group instead of leaving it.
    if (isOwner()) {
      await closed;
      return openBottomSheet('TransferOwnership', { id });
    }
    const fallback = readGroup(id);
    if (fallback && ownId)
      void store.dispatch(removeMembersFromGroup({ id, data: { userIds: [ownId] }, fallback, isUserRemoved: true }));
    await closed;
    navigate('Team Chat');
  });
}
