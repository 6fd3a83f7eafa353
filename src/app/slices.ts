/**
 * Every slice of the store. Each adds itself when its file loads; all are there before the first draw, or the first
 * answers would find no place.
 */
import '@/core/store/account/account';
import '@/core/store/team/team';
import '@/features/search/state/search';
