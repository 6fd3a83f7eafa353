import { OpenChatLists } from '@/design/lists/OpenChatLists';

/** The mounted lists, by the id of the chat or thread. Sending a message scrolls the list through this. */
export const ListRefs = new OpenChatLists();
