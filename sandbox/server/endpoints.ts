import { bugReports } from '../endpoints/bugReports';
import { campaigns } from '../endpoints/campaigns';
import { contactDetails } from '../endpoints/contactDetails';
import { contactSearch } from '../endpoints/contactSearch';
import { contacts } from '../endpoints/contacts';
import { conversations } from '../endpoints/conversations';
import { drafts } from '../endpoints/drafts';
import { fileLibrary } from '../endpoints/fileLibrary';
import { files } from '../endpoints/files';
import { inboxes } from '../endpoints/inboxes';
import { messages } from '../endpoints/messages';
import { notes } from '../endpoints/notes';
import { notifications } from '../endpoints/notifications';
import { reviews } from '../endpoints/reviews';
import { search } from '../endpoints/search';
import { snooze } from '../endpoints/snooze';
import { teamChatChats } from '../endpoints/teamChatChats';
import { teamChatGroups } from '../endpoints/teamChatGroups';
import { teamChatMessages } from '../endpoints/teamChatMessages';
import { templates } from '../endpoints/templates';
import { timeline } from '../endpoints/timeline';
import { users } from '../endpoints/users';
import { workflows } from '../endpoints/workflows';
import type { Endpoints } from './api';

/** The endpoints of all areas, each in its own file in `../endpoints`. */
export const endpoints: Endpoints[] = [
  users,
  files,
  fileLibrary,
  inboxes,
  conversations,
  timeline,
  messages,
  notes,
  snooze,
  drafts,
  templates,
  contacts,
  contactSearch,
  contactDetails,
  reviews,
  workflows,
  campaigns,
  search,
  teamChatChats,
  teamChatGroups,
  teamChatMessages,
  notifications,
  bugReports,
];
