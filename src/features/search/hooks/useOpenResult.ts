import { useNavigation } from '@react-navigation/native';
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { haptic } from '@/core/helpers/haptic';
import { useBusy } from '@/design/shared/useBusy';
import { useLocalization } from '@/i18n/useLocalization';

/**
 * Opens a search result with `start`, which may have to load something first. Further presses do nothing until then. If it
 * fails, an alert offers a retry.
 */
export function useOpenResult<Args extends unknown[]>(start: (...args: Args) => Promise<void>) {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const { isBusy: isLoading, begin, end } = useBusy();

  async function open(...args: Args) {
    if (!begin()) return;
    haptic.medium();
    try {
      await start(...args);
    } catch (failure) {
      // Show no error if the user has opened another screen meanwhile.
      if (navigation.isFocused()) ErrorMsg.showWithRetry(t, failure, () => open(...args));
    } finally {
      end();
    }
  }
  return { open, isLoading };
}
