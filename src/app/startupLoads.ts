import { loadPatiently } from '@/core/helpers/loadPatiently';
import { getUserProfile } from '@/core/store/account/actions';
import type { AppDispatch } from '@/core/store/store';
import { getTeamMembers } from '@/core/store/team/actions';
import { fetchInboxes } from '@/features/inbox/state/actions';
import { getReviewsConfig } from '@/features/reviews/state/actions';
import { getSearchToken } from '@/features/search/state/actions';
import { afterSplash } from '@/platform/afterSplash';

/** The team chat's part of the store is fetched when the first screen stands, and must be there before the answer. */
const loadTeamchat = async (dispatch: AppDispatch) => {
  const [{ getUnreadChats }] = await loadPatiently(() =>
    Promise.all([import('@/features/teamchat/state/chatActions'), import('@/features/teamchat/state/v2teamchat')]),
  );
  await dispatch(getUnreadChats());
};

/** What the whole app needs, asked for side by side and in this order when a workspace opens. */
export const startupLoads: ((dispatch: AppDispatch) => unknown)[] = [
  (dispatch) => dispatch(fetchInboxes()),
  (dispatch) => dispatch(getUserProfile()),
  (dispatch) => dispatch(getReviewsConfig()),
  (dispatch) => afterSplash(() => void dispatch(loadTeamchat)),
  (dispatch) => dispatch(getTeamMembers('')),
  (dispatch) => dispatch(getSearchToken()),
];
