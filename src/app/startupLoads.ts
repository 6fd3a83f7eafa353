import { getUserProfile } from '@/core/store/account/actions';
import type { AppDispatch } from '@/core/store/store';
import { getTeamMembers } from '@/core/store/team/actions';
import { checkInterrupted } from '@/features/composer/actions/outbox';
import { fetchInboxes } from '@/features/inbox/state/actions';
import { getReviewsConfig } from '@/features/reviews/state/actions';
import { getSearchToken } from '@/features/search/state/actions';

/** Data that the whole app needs. It is loaded when a workspace is opened, in this order but without waiting. */
export const startupLoads: ((dispatch: AppDispatch) => unknown)[] = [
  (dispatch) => dispatch(fetchInboxes()),
  (dispatch) => dispatch(getUserProfile()).then(checkInterrupted),
  (dispatch) => dispatch(getReviewsConfig()),
  (dispatch) => dispatch(getTeamMembers('')),
  (dispatch) => dispatch(getSearchToken()),
];
