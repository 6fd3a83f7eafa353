import { useLoads } from '@/core/helpers/useLoads';
import { store } from '@/core/store/store';
import { getTemplates } from '../state/actions';

/** Loads the templates of a channel each time the screen is shown: the store may have got another channel's meanwhile. */
export const useTemplates = (channelId = '') =>
  useLoads(() => store.dispatch(getTemplates({ channelId })), { key: channelId, isEachTime: true });
