/*
 * Supplies the profile menus with what they need from the screen. Both hooks take one shared
 * context from the route, the translator and the theme, and pass it to a builder, so they work
 * only inside the profile's route.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import type { RouteParams } from '@/core/navigation/types';
import { useAppSelector } from '@/core/store/store';
import { useTheme } from '@/design/theme/useTheme';
import { runsSelectors } from '@/features/workflows/state/runs';
import { useLocalization } from '@/i18n/useLocalization';
import { getContactProfileActions, getContactProfileOptions } from '../actions/profileMenus';

function useMenuContext() {
  const { contactId, conversationId } = useRoute<RouteProp<RouteParams, 'ContactProfile'>>().params;
  const { t } = useLocalization();
  return { contactId, conversationId, t, themeKey: useTheme().key };
}

export function useContactProfileOptions() {
  const context = useMenuContext();
  const pendingWorkflows = useAppSelector((state) => runsSelectors.getPendingWorkflowRuns(state, context.contactId));
  // The menu gets just the number of runs, while the caller also receives the runs themselves.
  return { options: getContactProfileOptions({ ...context, running: pendingWorkflows.length }), pendingWorkflows };
}

export const useContactProfileActions = () => getContactProfileActions(useMenuContext());
