import { OpenChatLists } from '@/design/lists/OpenChatLists';

/** The lists that are open, by chat or thread: whoever writes scrolls to the new message through these. */
export const ListRefs = new OpenChatLists();
