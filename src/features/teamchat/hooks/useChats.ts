/*
 * Loads the chats for the team chat's overview and prepares what its screen shows. The loads write
 * to the store, and selectors read the groups, direct chats and unread counts from there, so the
 * result follows the store and not a single answer. The presentation options come from the app's
 * context and are changed by the toggle that is handed to the sections. An alert about a failed
 * load appears only while the screen has the focus.
 */
import { useNavigation } from '@react-navigation/native';
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { isTimeout } from '@/core/api/errors';
import { haptic } from '@/core/helpers/haptic';
import { useLoads } from '@/core/helpers/useLoads';
import { withHaptic } from '@/core/helpers/withHaptic';
import { navigate } from '@/core/navigation/navigationService';
import { useGlobalAppContext } from '@/core/session/GlobalAppContext';
import { store, useAppSelector } from '@/core/store/store';
import { OVERVIEW_LAYOUT_ANIMATION_CONFIG } from '@/design/theme/layoutAnimations';
import { useLocalization } from '@/i18n/useLocalization';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { OverviewCategories, type OverviewCategory } from '../logic/chatTypes';
import { getOverviewSections, SECTION_OPTIONS } from '../logic/getOverviewSections';
import { getOverviewChats } from '../state/chatActions';
import { getTotalDirectsUnreadCount, getTotalThreadsUnreadCount } from '../state/getTeamchatUnreadCount';
import { getDirectsHelpers, getOverviewDirects } from '../state/selectDirects';
import { getGroupsHelpers, getOverviewGroups } from '../state/selectGroups';

/** Loads the chats while the overview is visible. */
function useOverviewLoads() {
  const { t } = useLocalization();
  const navigation = useNavigation();

  const { refresh, retry } = useLoads(
    (reason) => {
      // A load after a return is marked as silent and gets no handler, so its failure raises no
      // alert.
      const load = store.dispatch(getOverviewChats({ silent: reason === 'return' }));
      if (reason !== 'return')
        void load.then(({ meta, payload }) => {
          // Time-outs are common on a weak connection and get no alert. Without any chats the screen offers a retry.
          if (meta.requestStatus === 'fulfilled' || meta.aborted || isTimeout(payload)) return;
          // Not on another screen: whoever does not want to try again is led to the inbox.
          if (navigation.isFocused())
            ErrorMsg.showWithRetry(
              t,
              payload,
              () => void retry(),
              () => navigate('Home'),
            );
        });
      // The load itself is returned and not the promise of the handler above, so `useLoads`
      // receives the outcome of the request.
      return load;
    },
    { key: 'overview', isEachTime: true, isQuiet: true },
  );
  return refresh;
}

const openDirects = withHaptic(() => navigate('Directs'), 'light');
const openThreads = withHaptic(() => navigate('Threads'), 'light');

/** The sections of the team chat's overview, and the state of their loads. */
export function useChats() {
  const { t } = useLocalization();
  const { presentationOptions, setPresentationOptions } = useGlobalAppContext();
  const refresh = useOverviewLoads();
  const { isLoading: isLoadingGroups, isError, isLoaded } = useAppSelector(getGroupsHelpers);
  const { isLoading: isLoadingDirects } = useAppSelector(getDirectsHelpers);
  const groups = useAppSelector(getOverviewGroups);
  const directs = useAppSelector(getOverviewDirects);
  const unreadDirects = useAppSelector(getTotalDirectsUnreadCount);
  const unreadReplies = useAppSelector(getTotalThreadsUnreadCount);

  const toggle = (section: OverviewCategory) => {
    haptic.light();
    // This has to come before the change of the options, because the animation applies to the
    // layout change that follows.
    prepareLayoutAnimation(OVERVIEW_LAYOUT_ANIMATION_CONFIG);
    const option = SECTION_OPTIONS[section];
    // Starts from the latest options and not from those of this render, so two quick presses
    // cancel each other out.
    setPresentationOptions((options) => ({ ...options, [option]: !options[option] }));
  };

  const titles = t.teamchat.overview.categories;
  // `isLoaded` belongs to the groups. The categories therefore show a load of the direct chats
  // while there are none yet or the groups are still missing. With 5 direct chats and loaded
  // groups, a refresh does not show here.
  const isLoading = isLoadingDirects && (directs.isEmpty || !isLoaded);
  return {
    refresh,
    /** True if the first load has failed, so there is nothing to show. */
    hasFailed: isError && !isLoaded,
    overview: getOverviewSections({
      t,
      groups: { ...groups, isLoading: isLoadingGroups, isEmpty: groups.isEmpty || !isLoaded },
      directs: { ...directs, isLoading: isLoadingDirects },
      options: presentationOptions,
      toggle,
    }),
    categories: [
      {
        id: 'directs_category',
        title: titles.directs(),
        type: OverviewCategories.direct,
        unreadCount: unreadDirects,
        onPress: openDirects,
        isLoading,
      },
      {
        id: 'threads_category',
        title: titles.threads(),
        type: OverviewCategories.group,
        unreadCount: unreadReplies,
        onPress: openThreads,
        isLoading,
      },
    ],
  };
}
