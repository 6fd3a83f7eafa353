import { getUserProfile } from '@/core/store/account/actions';
import { store } from '@/core/store/store';
import { getTeamMembers } from '@/core/store/team/actions';
import { checkInterrupted } from '@/features/composer/actions/outbox';
import { fetchInboxes } from '@/features/inbox/state/actions';
import { getReviewsConfig } from '@/features/reviews/state/actions';
import { getSearchToken } from '@/features/search/state/actions';

/** Data that the whole app needs. It is loaded when a workspace is opened, in this order but without waiting. */
export const startupLoads: (() => unknown)[] = [
  () => store.dispatch(fetchInboxes()),
  () => store.dispatch(getUserProfile()).then(checkInterrupted),
  () => store.dispatch(getReviewsConfig()),
  () => store.dispatch(getTeamMembers('')),
  () => store.dispatch(getSearchToken()),
];
