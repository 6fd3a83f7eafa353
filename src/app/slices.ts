/**
 * Every slice of the store. Each adds itself when its file loads; all are there before the first draw, or the first
 * answers would find no place.
 */
import '@/core/store/account/account';
import '@/core/store/team/team';
import '@/features/composer/state/chatsDraft';
import '@/features/contacts/state/contacts';
import '@/features/inbox/state/filters';
import '@/features/inbox/state/inbox';
import '@/features/inbox/state/inboxes';
import '@/features/inbox/state/selection';
import '@/features/realtime/state/typing';
import '@/features/search/state/search';
import '@/features/timeline/state/attachments';
import '@/features/timeline/state/chat';
