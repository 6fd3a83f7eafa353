import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { canWorkLater, isOutcomeUnknown } from '@/core/api/errors';
import { RestApi } from '@/core/api/RestApi';
import { haptic } from '@/core/helpers/haptic';
import { keepTrying } from '@/core/helpers/keepTrying';
import { Logger } from '@/core/helpers/Logger';
import { type Actor, getActor } from '@/core/session/Actor';
import { inTurn } from '@/core/store/inTurn';
import { useIsOpen } from '@/design/shared/useIsOpen';
import { useLocalization } from '@/i18n/useLocalization';
import type { NotificationPreference, NotificationPreferenceGroup } from '@/model/notification';
import { isEnabledOnPhone, withPreference } from '../logic/notificationPreferences';

type Change = { type: string; enabled: boolean };

// One request after the other: the last press has to win, and a load must not bring the values from before a press.
const ask = <Answer>(send: () => Promise<Answer>, actor?: Actor) => inTurn(['notification settings'], send, actor);

/**
 * The notification settings, which the platform stores. `onCancel` is called if the user does not retry a failed load.
 */
export function useNotificationSettings(onCancel: () => void) {
  const { t } = useLocalization();
  const isFocused = useIsFocused();
  const navigation = useNavigation();
  const isOpen = useIsOpen();
  /** As the platform has them. */
  const [stored, setStored] = useState<NotificationPreferenceGroup[]>();
  const [changes, setChanges] = useState<readonly Change[]>([]);

  const load = async () => setStored((await ask(RestApi.getNotificationSettings)).data.groups);
  function loadOrTell() {
    load().catch((error) => {
      // Not over another screen. This one loads again when the user comes back.
      if (navigation.isFocused()) ErrorMsg.showWithRetry(t, error, loadOrTell, onCancel);
    });
  }
  const enter = useEffectEvent(loadOrTell);
  useEffect(() => {
    if (isFocused) enter();
  }, [isFocused]);

  const refresh = () =>
    load().catch((error) => Logger.warn('Settings', 'The notification settings were not loaded again', error));

  /** Returns false while the platform does not answer. */
  const findOut = () =>
    load().then(
      () => true,
      (error) => !canWorkLater(error),
    );

  const toggle = async (item: NotificationPreference) => {
    const isOn = isEnabledOnPhone(item);
    if (isOn === undefined) return;
    const change = { type: item.type, enabled: !isOn };
    const actor = getActor();
    haptic.medium();
    setChanges((all) => [...all, change]);
    try {
      await ask(() => RestApi.changeNotificationSettings([{ ...change, channel: 'MOBILE' }], { actor }), actor);
      setStored((groups) => groups && withPreference(groups, change));
      // Drop earlier changes of this setting that got no answer: they would hide what has been saved now.
      setChanges((all) => all.filter((one, index) => one.type !== change.type || index >= all.indexOf(change)));
    } catch (error) {
      Logger.warn('Settings', 'The notification setting was not saved', error);
      haptic.error();
      // Without an answer it may be saved all the same. Show the change until the platform tells.
      if (isOutcomeUnknown(error)) await keepTrying(findOut, isOpen);
    }
    setChanges((all) => all.filter((one) => one !== change));
  };

  return {
    settings: stored && changes.reduce(withPreference, stored),
    toggle,
    refresh,
  };
}
