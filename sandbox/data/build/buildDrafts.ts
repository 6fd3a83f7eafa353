/*
 * Leaves half-written messages of the first member in the workspace. Open conversations that have
 * been quiet for two days form a pool, `take` removes a fitting one from it, and `add` stores a
 * draft under the key it gets. Conversations, contacts, channels and templates must exist before
 * this runs. The order of the `add` calls counts, because each pick leaves fewer conversations for
 * the next.
 */
import { addDemoFile } from '../files/addDemoFile';
import { getActivityMoment } from '../lastActivity';
import { toNoteDocument } from '../noteText';
import { getFields } from '../templates';
import type { ConversationRecord, DraftRecord } from '../world';
import { DAY, HOUR, type Scaffold, toTime } from './scaffold';

const texts = {
  de: {
    mail: 'Guten Tag,\n\nvielen Dank für Ihre Geduld! Anbei finden Sie die Zeichnung mit den geänderten Maßen. Die Lieferzeit',
    chat: 'Ich habe gerade mit der Werkstatt gesprochen:',
    note: 'Ruft am Montag noch einmal an. Rabatt mit {colleague} absprechen, bevor',
    first: 'Guten Tag, Sie hatten uns im Laden nach dem Stoffmuster gefragt.',
  },
  en: {
    mail: 'Hello,\n\nthank you for your patience! Please find attached the drawing with the new measurements. The delivery',
    chat: 'I have just spoken to the workshop:',
    note: 'Will call again on Monday. Check the discount before',
    first: 'Hello, you asked us for a fabric sample in the showroom.',
  },
};

/** Adds drafts of the first demo user: one of each kind, in conversations without recent messages. */
export function buildDrafts({ world, workspace, company, now }: Scaffold) {
  const [me, colleague] = workspace.members.values();
  const text = texts[company.language];
  // The map keeps its insertion order, so the conversations created last are at the end, where
  // `take` starts to look.
  const quiet = [...workspace.conversations.values()].filter(
    (one) => one.status === 'OPEN' && getActivityMoment(one.lastActivity) < toTime(now - 2 * DAY),
  );
  // Does nothing without a key, so a failed `take` simply means one draft less.
  const add = (key: DraftRecord['key'] | undefined, body: DraftRecord['body']) => {
    if (!key || !me) return;
    const id = world.nextId('draft');
    const group = body.type === 'NOTE' ? 'NOTE' : 'MESSAGE';
    // The size is read before the new draft goes in, which puts the drafts 5, 22 and 39 hours
    // back. A skipped draft leaves no gap in this row.
    const lastModifiedAt = toTime(now - (5 + workspace.drafts.size * 17) * HOUR);
    workspace.drafts.set(id, { id, memberId: me.id, key, group, lastModifiedAt, body });
  };
  /** Returns each conversation only once. */
  const take = (fits: (record: ConversationRecord) => boolean) => {
    // The check for a negative index is needed because splice(-1, 1) would remove the last
    // conversation although it does not fit.
    const index = quiet.findLastIndex(fits);
    const [found] = index < 0 ? [] : quiet.splice(index, 1);
    return found && { conversationId: found.id };
  };
  const toBody = (payload: string, fileIds: string[] = [], subject: string | null = null) =>
    ({ type: 'TEXT_MESSAGE', payload, fileIds, subject, replyTo: null }) as const;

  // The English note has no placeholder, so replace returns it unchanged.
  const note = text.note.replace('{colleague}', `@${colleague?.firstName} ${colleague?.lastName}`);
  const name = company.language === 'de' ? 'Zeichnung.pdf' : 'Drawing.pdf';
  const drawing = addDemoFile(workspace, { id: world.nextId('file'), name, createdAt: toTime(now - DAY) });
  add(
    take((one) => one.type === 'MAIL' && !one.closedForAnswers),
    toBody(text.mail, [drawing.id]),
  );
  add(
    take((one) => one.type === 'INSTAGRAM' || one.type === 'TELEGRAM'),
    toBody(text.chat),
  );
  add(
    take((one) => one.type !== 'MAIL' && one.assignedUserIds.length > 0),
    { type: 'NOTE', content: toNoteDocument(workspace, note) },
  );

  // Only a template with at least two fields will do: the first is filled with the contact's first
  // name and the others stay empty, so that the draft still has something to fill in.
  const template = [...workspace.templates.values()].find((one) => one.type === 'WHATS_APP' && getFields(one.body)[1]);
  const place = take((one) => one.type === 'WHATS_APP');
  const contactId = workspace.conversations.get(place?.conversationId ?? '')?.contactId ?? '';
  if (template)
    add(place, {
      type: 'WHATS_APP_TEMPLATE_MESSAGE',
      templateId: template.id,
      variableValues: getFields(template.body).map((_, index) =>
        index === 0 ? (workspace.contacts.get(contactId)?.firstName ?? '') : '',
      ),
      headerFileId: null,
      dynamicUrlButtonSuffixes: [],
    });

  const channel = [...workspace.channels.values()].find((one) => one.type === 'MAIL');
  // This draft belongs to a conversation that does not exist yet, so its key is a channel and a
  // handle instead of a conversation id. It relies on hasConversation having been set for the
  // handles already in use.
  const handle = [...workspace.contacts.values()]
    .flatMap((contact) => contact.handles)
    .findLast((one) => one.type === 'MAIL' && !one.hasConversation);
  if (channel && handle)
    add({ channelId: channel.id, contactHandleId: handle.id }, toBody(text.first, [], company.name));
}
