import { OpenChatLists } from '@/design/lists/OpenChatLists';

/** The mounted lists of customer conversations. */
export const ChatListRefs = new OpenChatLists();
