import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ask } from '@/core/helpers/ask';
import { useBackStep } from '@/core/helpers/useBackStep';
import { useReactNavigationBeforeRemoveListener } from '@/core/navigation/useReactNavigationBeforeRemoveListener';
import { useLocalization } from '@/i18n/useLocalization';

type Options = { title: string; hasChanges: boolean; save: (onSaved: () => void) => void; close: () => void };

/** Asks whether to save or to discard when the user leaves a form with changes. */
export function useUnsavedChanges({ title, hasChanges, save, close }: Options) {
  const { t } = useLocalization();
  const navigation = useNavigation();
  useEffect(() => navigation.setOptions({ gestureEnabled: !hasChanges }), [navigation, hasChanges]);

  const leave = (go: () => void) => {
    if (!hasChanges) return go();
    ask(title, '', [
      { text: t.contactProfile.editProfile.save(), onPress: () => save(go) },
      { text: t.notes.discardNote(), style: 'destructive', onPress: go },
      { text: t.common.cancel(), style: 'cancel' },
    ]);
  };
  useBackStep(() => {
    if (hasChanges) leave(close);
    return hasChanges;
  });
  // A pressed notification can lead to a screen below the form, which closes the form.
  useReactNavigationBeforeRemoveListener((event) => {
    const { action } = event.data;
    if (action.type !== 'NAVIGATE' || !hasChanges) return;
    event.preventDefault();
    leave(() => navigation.dispatch(action));
  });
  return leave;
}
