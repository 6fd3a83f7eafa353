import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { useApiClient } from '@/core/api/query/ApiClientContext';
import { openUrl } from '@/core/helpers/openUrl';
import { useAuth } from '@/core/session/AuthProvider';
import { useLatestAppVersionInformation } from '@/core/session/latestAppVersion';
import { useLocalization } from '@/i18n/useLocalization';
import { showAlert } from '@/platform/alert';

/** Offers to update the app if the store has a newer version. Ignores mere bug-fix releases. */
export function AppUpdateGuard({ children }: PropsWithChildren) {
  const { t } = useLocalization();
  const { isAuthenticated } = useAuth();
  const { data: version } = useLatestAppVersionInformation(useApiClient(), undefined, {
    enabled: isAuthenticated,
    // Asks again when the user returns to the app.
    staleTime: 60_000,
  });

  const offerUpdate = useEffectEvent(() => {
    const { needsUpdate, url, updateType } = version ?? {};
    if (!needsUpdate || !url || updateType === 'patch') return;
    showAlert(
      t.updateDialog.title(),
      t.updateDialog.description(),
      [{ text: t.common.ok().toUpperCase(), onPress: () => void openUrl(url) }, { text: t.common.later() }],
      { cancelable: true },
    );
  });

  // A failed check is no new answer. Otherwise the next one would offer an update again that the user has put off.
  // biome-ignore lint/correctness/useExhaustiveDependencies: every changed answer asks anew
  useEffect(() => offerUpdate(), [version]);

  return children;
}
