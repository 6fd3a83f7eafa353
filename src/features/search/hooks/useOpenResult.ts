import { useNavigation } from '@react-navigation/native';
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { haptic } from '@/core/helpers/haptic';
import { store, useAppSelector } from '@/core/store/store';
import { useLocalization } from '@/i18n/useLocalization';
import { getIsOpening, setOpening } from '../state/search';

/**
 * Opens the search result with this id. `start` may have to load something first, and further presses on the result do
 * nothing until then. `isWanted` tells it whether to open a screen: by then, the user may have pressed another result,
 * typed another text or left the search. If it fails, an alert offers a retry.
 */
export function useOpenResult(id: string, start: (isWanted: () => boolean) => Promise<void>) {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const isLoading = useAppSelector((state) => getIsOpening(state, id));

  async function open() {
    const isOpening = () => getIsOpening(store.getState(), id);
    const isWanted = () => isOpening() && navigation.isFocused();
    if (isOpening()) return;
    haptic.medium();
    store.dispatch(setOpening(id));
    try {
      await start(isWanted);
    } catch (failure) {
      if (isWanted()) ErrorMsg.showWithRetry(t, failure, open);
    } finally {
      if (isOpening()) store.dispatch(setOpening(undefined));
    }
  }
  return { open, isLoading };
}
