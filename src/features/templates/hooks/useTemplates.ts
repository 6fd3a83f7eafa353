import { useLoads } from '@/core/helpers/useLoads';
import { store } from '@/core/store/store';
import { getTemplates } from '../state/actions';

/** Loads the templates of a channel. */
export const useTemplates = (channelId = '') =>
  useLoads((reason) => store.dispatch(getTemplates({ channelId, keep: reason !== 'first' })), { key: channelId });
