import { campaigns } from './endpoints/campaigns';
import { contacts } from './endpoints/contacts';
import { conversations } from './endpoints/conversations';
import { files } from './endpoints/files';
import { messages } from './endpoints/messages';
import { notes } from './endpoints/notes';
import { reviews } from './endpoints/reviews';
import { teamchat } from './endpoints/teamchat';
import { templates } from './endpoints/templates';
import { users } from './endpoints/users';
import { workflows } from './endpoints/workflows';

/**
 * The platform's endpoints, one function each. The answer's body is in `data`. `createAppThunk` converts failures into
 * the error classes of `errors.ts`; other callers do this with `getError`.
 *
 * Read it inside functions. When a slice's file reads it while loading, phones load all endpoints before the first screen.
 */
export const RestApi = {
  ...conversations,
  ...messages,
  ...notes,
  ...files,
  ...contacts,
  ...templates,
  ...reviews,
  ...campaigns,
  ...workflows,
  ...users,
  ...teamchat,
};
