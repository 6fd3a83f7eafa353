import { keepTrying } from '@/core/helpers/keepTrying';
import { getUserProfile } from '@/core/store/account/actions';
import { isAnswered } from '@/core/store/loading';
import { store } from '@/core/store/store';
import { getTeamMembers } from '@/core/store/team/actions';
import { getEra } from '@/core/store/thunks';
import { checkInterrupted } from '@/features/composer/actions/outbox';
import { fetchInboxes } from '@/features/inbox/state/actions';
import { getReviewsConfig } from '@/features/reviews/state/actions';
import { getSearchToken } from '@/features/search/state/actions';

/** Repeated until the platform has answered: without the user's record the app receives no live events. */
async function loadUser() {
  const era = getEra();
  const isHere = () => era === getEra();
  await keepTrying(async () => isAnswered(await store.dispatch(getUserProfile())), isHere);
  if (isHere()) await checkInterrupted();
}

/** Data that the whole app needs. It is loaded when a workspace is opened, in this order but without waiting. */
export const startupLoads: (() => unknown)[] = [
  () => store.dispatch(fetchInboxes()),
  loadUser,
  () => store.dispatch(getReviewsConfig()),
  () => store.dispatch(getTeamMembers('')),
  () => store.dispatch(getSearchToken()),
];
