import { getUserProfile } from '@/core/store/account/actions';
import type { AppDispatch } from '@/core/store/store';
import { getTeamMembers } from '@/core/store/team/actions';
import { checkInterrupted } from '@/features/composer/actions/outbox';
import { fetchInboxes } from '@/features/inbox/state/actions';
import { getReviewsConfig } from '@/features/reviews/state/actions';
import { getSearchToken } from '@/features/search/state/actions';
import { getUnreadChats } from '@/features/teamchat/state/chatActions';
import { afterSplash } from '@/platform/afterSplash';

/** Data that the whole app needs. It is loaded when a workspace is opened, in this order but without waiting. */
export const startupLoads: ((dispatch: AppDispatch) => unknown)[] = [
  (dispatch) => dispatch(fetchInboxes()),
  (dispatch) => dispatch(getUserProfile()).then(checkInterrupted),
  (dispatch) => dispatch(getReviewsConfig()),
  (dispatch) => afterSplash(() => void dispatch(getUnreadChats())),
  (dispatch) => dispatch(getTeamMembers('')),
  (dispatch) => dispatch(getSearchToken()),
];
