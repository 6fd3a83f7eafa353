import { getWatchers } from '../data/access';
import { announce } from '../data/changes/Change';
import { changeAssignees, changeStatus, moveToInbox } from '../data/changes/conversationChanges';
import { sendAsMember, setDelivery, writeAsCustomer } from '../data/changes/messageChanges';
import { addNote, deleteNote } from '../data/changes/noteChanges';
import { getEntries, isMessage } from '../data/messages';
import { toNoteDocument } from '../data/noteText';
import { toSender } from '../data/people';
import type { ConversationRecord, SandboxMember, WorkspaceData } from '../data/world';
import type { Sandbox } from '../server/api';
import { Refusal } from '../server/Refusal';
import { addFiles } from './addFiles';
import { createChatActs } from './chatActs';

type Where = { conversationId: string };
/**
 * `by`: a colleague's e-mail address. By default a colleague who can see the conversation, if possible one who is not
 * assigned to it.
 */
type Colleague = Where & { by?: string };

function findConversation(sandbox: Sandbox, id: string): { workspace: WorkspaceData; record: ConversationRecord } {
  for (const workspace of sandbox.world.workspaces.values()) {
    const record = workspace.conversations.get(id);
    if (record) return { workspace, record };
  }
  throw new Refusal(404, `There is no conversation "${id}"`);
}

function findColleague(workspace: WorkspaceData, record: ConversationRecord, email?: string): SandboxMember {
  const watchers = getWatchers(workspace, record.id);
  const found = email
    ? [...workspace.members.values()].find((member) => member.email === email)
    : (watchers.findLast(({ id }) => !record.assignedUserIds.includes(id)) ?? watchers.at(-1));
  if (!found) throw new Refusal(404, `${workspace.name} has no such colleague: ${email ?? 'nobody can see this'}`);
  return found;
}

/** Simulates actions of other people. All clients get the same live events as for a real action. */
export const createActs = (sandbox: Sandbox) => ({
  ...createChatActs(sandbox),

  /** `files`: names such as "photo.png" or "offer.pdf". The files are generated. */
  customerWrites({ conversationId, text = '', files = [] }: Where & { text?: string; files?: string[] }) {
    if (!text && files.length === 0) throw new Refusal(400, 'A message needs a text or a file');
    const { workspace, record } = findConversation(sandbox, conversationId);
    const content = { text, files: addFiles(sandbox, workspace, files) };
    const change = writeAsCustomer(sandbox.world, workspace, record, content);
    announce(sandbox, workspace, change);
    return change.objects;
  },

  /** Marks all messages to the customer as read, except failed ones. */
  customerReads({ conversationId }: Where): void {
    const { workspace, record } = findConversation(sandbox, conversationId);
    for (const entry of getEntries(workspace, conversationId))
      if (isMessage(entry) && entry.sentBySource && /^(SENT|DELIVERED)$/.test(entry.deliveryStatus))
        announce(sandbox, workspace, setDelivery(record, entry, 'READ'));
  },

  colleagueAnswers({ conversationId, by, text }: Colleague & { text: string }) {
    const { workspace, record } = findConversation(sandbox, conversationId);
    const sender = toSender(findColleague(workspace, record, by));
    const change = sendAsMember(sandbox.world, workspace, record, { text, files: [] }, sender);
    announce(sandbox, workspace, change);
    return change.objects;
  },

  /** `to`: the e-mail address of the new assignee. By default the colleague assigns themself. */
  colleagueAssigns({ conversationId, by, to }: Colleague & { to?: string }): void {
    const { workspace, record } = findConversation(sandbox, conversationId);
    const colleague = findColleague(workspace, record, by);
    const assignee = to ? findColleague(workspace, record, to) : colleague;
    announce(sandbox, workspace, changeAssignees(workspace, record, { add: [assignee.id], remove: [] }, colleague));
  },

  colleagueChangesStatus({
    conversationId,
    by,
    status,
  }: Colleague & { status: 'OPEN' | 'DONE' | 'ARCHIVED' | 'SPAM' }): void {
    const { workspace, record } = findConversation(sandbox, conversationId);
    announce(sandbox, workspace, changeStatus(workspace, record, status, findColleague(workspace, record, by)));
  },

  colleagueMoves({ conversationId, by, inboxId }: Colleague & { inboxId: string }): void {
    const { workspace, record } = findConversation(sandbox, conversationId);
    announce(sandbox, workspace, moveToInbox(workspace, record, inboxId, findColleague(workspace, record, by)));
  },

  colleagueNotes({ conversationId, by, text }: Colleague & { text: string }) {
    const { workspace, record } = findConversation(sandbox, conversationId);
    const document = toNoteDocument(workspace, text);
    const change = addNote(sandbox.world, workspace, record, document, findColleague(workspace, record, by));
    announce(sandbox, workspace, change);
    return change.note;
  },

  /** The author deletes the note. */
  colleagueDeletesNote({ conversationId, noteId }: Where & { noteId: string }): void {
    const { workspace, record } = findConversation(sandbox, conversationId);
    const note = getEntries(workspace, conversationId).find(
      (entry) => entry.timelineType === 'NOTE' && entry.noteId === noteId,
    );
    const writer = note?.timelineType === 'NOTE' && workspace.members.get(note.writtenBy?.id ?? '');
    if (!writer) throw new Refusal(404, `There is no note "${noteId}"`);
    announce(sandbox, workspace, deleteNote(workspace, record, note, writer));
  },
});

export type Acts = ReturnType<typeof createActs>;
