import { announce, type Change } from '../data/changes/Change';
import {
  addToGroup,
  deleteGroup,
  deleteItem,
  editItem,
  reactToItem,
  removeFromGroup,
  sendItem,
} from '../data/changes/teamChatChanges';
import { getItems } from '../data/teamChat';
import type { ChatItem, ChatRecord, SandboxMember, WorkspaceData } from '../data/world';
import type { Sandbox } from '../server/api';
import { Refusal } from '../server/Refusal';
import { addFiles } from './addFiles';

type InChat = { chatId: string };
type OnMessage = InChat & { messageId: string };

function findChat(sandbox: Sandbox, id: string): { workspace: WorkspaceData; chat: ChatRecord } {
  for (const workspace of sandbox.world.workspaces.values()) {
    const chat = workspace.chats.get(id);
    if (chat) return { workspace, chat };
  }
  throw new Refusal(404, `There is no team chat "${id}"`);
}

/**
 * Finds a member of the chat. Without an e-mail address the one who joined last, which
 * in a direct chat is the partner of the first demo user.
 */
function findMember(workspace: WorkspaceData, chat: ChatRecord, email?: string): SandboxMember {
  const found = chat.memberIds
    .flatMap((id) => workspace.members.get(id) ?? [])
    .findLast((member) => !email || member.email === email);
  if (!found) throw new Refusal(404, `Chat "${chat.id}" has no member "${email}"`);
  return found;
}

/** Simulates actions of colleagues in the team chat. `by`: the e-mail address of a member of the chat. */
export function createChatActs(sandbox: Sandbox) {
  const change = ({ chatId }: InChat, make: (workspace: WorkspaceData, chat: ChatRecord) => Change): void => {
    const { workspace, chat } = findChat(sandbox, chatId);
    announce(sandbox, workspace, make(workspace, chat));
  };
  const changeMessage = (
    where: OnMessage,
    make: (workspace: WorkspaceData, chat: ChatRecord, item: ChatItem) => Change,
  ): void =>
    change(where, (workspace, chat) => {
      const item = getItems(workspace, chat.id).find(({ id }) => id === where.messageId);
      if (!item) throw new Refusal(404, `Chat "${chat.id}" has no message "${where.messageId}"`);
      return make(workspace, chat, item);
    });

  return {
    /** Writes in the chat, or in the thread of the message `threadId`. */
    colleagueWrites({
      chatId,
      threadId = null,
      by,
      text = '',
      files = [],
    }: InChat & { threadId?: string | null; by?: string; text?: string; files?: string[] }) {
      const { workspace, chat } = findChat(sandbox, chatId);
      const fileIds = addFiles(sandbox, workspace, files).map((file) => file.id);
      const content = { type: 'MESSAGE', text, fileIds, parentId: threadId } as const;
      const sent = sendItem(sandbox.world, workspace, chat, content, findMember(workspace, chat, by));
      announce(sandbox, workspace, sent);
      return { id: sent.item.id };
    },

    /** The author changes the message. */
    colleagueEdits: ({ text, ...where }: OnMessage & { text: string }) =>
      changeMessage(where, (workspace, chat, item) => editItem(workspace, chat, item, text)),

    colleagueDeletes: (where: OnMessage) => changeMessage(where, (workspace, _, item) => deleteItem(workspace, item)),

    colleagueReacts: ({
      emoji,
      by,
      operation = 'ADDED',
      ...where
    }: OnMessage & { emoji: string; by?: string; operation?: 'ADDED' | 'REMOVED' }) =>
      changeMessage(where, (workspace, chat, item) =>
        reactToItem(workspace, item, { emojiUnicode: emoji, operation }, findMember(workspace, chat, by)),
      ),

    colleagueAddsMembers: ({ memberIds, by, ...where }: InChat & { memberIds: string[]; by?: string }) =>
      change(where, (workspace, chat) =>
        addToGroup(sandbox.world, workspace, chat, memberIds, findMember(workspace, chat, by)),
      ),

    colleagueRemovesMembers: ({ memberIds, by, ...where }: InChat & { memberIds: string[]; by?: string }) =>
      change(where, (workspace, chat) =>
        removeFromGroup(sandbox.world, workspace, chat, memberIds, findMember(workspace, chat, by)),
      ),

    colleagueDeletesGroup: (where: InChat) => change(where, deleteGroup),
  };
}
