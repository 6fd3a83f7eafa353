import { account } from '@/core/store/account/account';
import { type FeatureSlices, root } from '@/core/store/store';
import { team } from '@/core/store/team/team';
import { typing } from '@/core/store/typing/typing';
import { unread } from '@/core/unread/unread';
import { campaigns } from '@/features/campaigns/state/campaigns';
import { composers } from '@/features/composer/state/composers';
import { contacts } from '@/features/contacts/state/contacts';
import { messageChannels } from '@/features/contacts/state/messageChannels';
import { filters } from '@/features/inbox/state/filters';
import { inbox } from '@/features/inbox/state/inbox';
import { inboxes } from '@/features/inbox/state/inboxes';
import { selection } from '@/features/inbox/state/selection';
import { waves } from '@/features/media/state/waves';
import { reviews } from '@/features/reviews/state/reviews';
import { search } from '@/features/search/state/search';
import { v2teamchat } from '@/features/teamchat/state/v2teamchat';
import { templates } from '@/features/templates/state/templates';
import { attachments } from '@/features/timeline/state/attachments';
import { chat } from '@/features/timeline/state/chat';
import { notes } from '@/features/timeline/state/notes';
import { workflows } from '@/features/workflows/state/workflows';

type Slices = { [Key in keyof FeatureSlices]: { reducerPath: Key; injectInto: (store: typeof root) => unknown } };

/** All slices of the store, by key. TypeScript reports one that is missing here. */
const slices: Slices = {
  account,
  inbox,
  contacts,
  messageChannels,
  filters,
  search,
  inboxes,
  chatsDraft: composers,
  typing,
  team,
  unread,
  attachments,
  v2teamchat,
  selection,
  reviews,
  templates,
  notes,
  workflows,
  chat,
  campaigns,
  waves,
};

/**
 * Adds all slices to the store. Each one also does that itself when its file is loaded, but a release build may leave
 * out files that nobody has used yet. A slice that is missing during the first render would miss the first answers.
 */
export function addSlices() {
  for (const slice of Object.values(slices)) slice.injectInto(root);
}
