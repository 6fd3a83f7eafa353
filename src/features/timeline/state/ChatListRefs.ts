import { OpenChatLists } from '@/design/lists/OpenChatLists';

export const ChatListRefs = new OpenChatLists();
