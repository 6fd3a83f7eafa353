import type { ConversationRecord, SandboxMember, WorkspaceData } from './world';

/**
 * Members with the role "USER" see only conversations that are assigned to them.
 * All others see every conversation of their inboxes.
 */
export function maySeeConversation(member: SandboxMember, conversation: ConversationRecord): boolean {
  if (!member.inboxIds.includes(conversation.inboxId)) return false;
  return member.role !== 'USER' || conversation.assignedUserIds.includes(member.id);
}

export function getWatchers(workspace: WorkspaceData, conversationId: string): SandboxMember[] {
  const conversation = workspace.conversations.get(conversationId);
  if (!conversation) return [];
  return [...workspace.members.values()].filter((member) => maySeeConversation(member, conversation));
}
