import type { ConversationTypeValue, MessageChannel } from '../../../src/model/conversation';
import type { TimelineMail, TimelineMessage, TimelineNote, TimelineObject } from '../../../src/model/timeline';
import { demoFile } from '../../server/files/demoFile';
import { toAttachment } from '../attachments';
import { toPerson, toSender } from '../people';
import type { ContactRecord, SandboxFile, SandboxMember } from '../world';
import { type Draft, toTime } from './draft';
import { mailPage } from './mailPage';
import { messageExtras } from './messageExtras';
import { fill, type Slots } from './slots';
import type { Extra, Line } from './talks';

export type Scene = {
  conversationId: string;
  channel: MessageChannel;
  type: ConversationTypeValue;
  contact: ContactRecord;
  language: 'de' | 'en';
  me: SandboxMember;
  colleague: SandboxMember;
  slots: Slots;
  /** The subject of a mail thread. */
  subject: string;
};

const fileNames: Record<string, { de: string; en: string; ending: string }> = {
  photo: { de: 'IMG_', en: 'IMG_', ending: 'png' },
  video: { de: 'Video_', en: 'Clip_', ending: 'mp4' },
  voice: { de: 'Sprachnachricht_', en: 'Voice_', ending: 'wav' },
};

const isMessage = (entry: TimelineObject): entry is TimelineMessage => 'payload' in entry;

/** Writes the lines of a conversation as entries of its timeline. */
export class Writer {
  /** The index at which the current talk began. Quotes and reactions only refer to entries after it. */
  private begin = 0;
  private scene: Scene | null = null;

  constructor(private readonly draft: Draft) {}

  private store(name: string, sentAt: string): SandboxFile {
    const file = demoFile({ id: this.draft.world.nextId('file'), name, createdAt: sentAt });
    this.draft.workspace.files.set(file.id, file);
    return file;
  }

  private files(extras: Extra[], scene: Scene, sentAt: string, mention: string): SandboxFile[] {
    return extras.flatMap(({ kind, value }) => {
      if (kind === 'pdf') return this.store(fill(value, scene.slots, this.draft.random, mention), sentAt);
      const name = fileNames[kind];
      return name
        ? this.store(`${name[scene.language]}${this.draft.random.int(1200, 9800)}.${name.ending}`, sentAt)
        : [];
    });
  }

  write(line: Line, scene: Scene, time: number, before: readonly TimelineObject[]): TimelineObject {
    const { random, world } = this.draft;
    if (scene !== this.scene) this.begin = before.length;
    this.scene = scene;
    const timestamp = toTime(time);
    const mention = `${scene.colleague.firstName} ${scene.colleague.lastName}`;
    const text = fill(line.text, scene.slots, random, mention);
    if (line.by === 'note') return this.note(text, scene, timestamp);

    const isCustomer = line.by === 'customer';
    const sender = isCustomer ? null : toSender(scene.me);
    const auto = line.extras.find((extra) => extra.kind === 'auto');
    if (sender && auto) {
      const [source = 'WORKFLOWS', name = ''] = auto.value.split('|');
      sender.messageSource = source;
      if (source === 'CAMPAIGN') sender.campaignName = name;
    }
    const id = world.nextId('message');
    const voice = line.extras.find((extra) => extra.kind === 'voice');
    const transcription = voice ? fill(voice.value, scene.slots, random, mention) : null;
    const sent = {
      id,
      timestamp,
      attachments: this.files(line.extras, scene, timestamp, mention).map((file) =>
        toAttachment(file, id, timestamp, sender, transcription),
      ),
      deliveryStatus: isCustomer ? ('READ' as const) : this.delivery(time),
      readStatus: 'READ' as const,
      messageSource: sender?.messageSource ?? 'INBOUND',
      ...(sender && { sentBySource: sender, sentBy: sender }),
    };
    if (scene.type === 'MAIL') return this.mail(sent, text, scene, before);
    return this.message(sent, text, line, scene, before);
  }

  private delivery(time: number): 'SENT' | 'DELIVERED' | 'READ' | 'FAILED' {
    const age = this.draft.now - time;
    const fate = this.draft.random.next();
    if (fate < 0.012) return 'FAILED';
    if (age < 2 * 60_000) return 'SENT';
    return age < 25 * 60_000 || fate < 0.09 ? 'DELIVERED' : 'READ';
  }

  private note(content: string, scene: Scene, timestamp: string): TimelineNote {
    const { random, world } = this.draft;
    const author = random.chance(0.7) ? scene.me : scene.colleague;
    const reader = author === scene.me ? scene.colleague : scene.me;
    return {
      timelineType: 'NOTE',
      timestamp,
      noteId: world.nextId('note'),
      conversationId: scene.conversationId,
      contactId: scene.contact.id,
      content: content.replace(`@${author.firstName} ${author.lastName}`, `@${reader.firstName} ${reader.lastName}`),
      writtenBy: { ...toPerson(author), profilePictureUrl: author.profilePicture ?? null },
      reactions: random.chance(0.35)
        ? [{ emojiUnicode: random.pick(['👍', '✅', '🙏']), userIds: [reader.id], users: [toPerson(reader)] }]
        : [],
    };
  }

  private mail(
    sent: Omit<TimelineMail, 'timelineType' | 'subject' | 'excerpt' | 'text' | 'htmlUrl'>,
    text: string,
    scene: Scene,
    before: readonly TimelineObject[],
  ): TimelineMail {
    const isAnswer = before.some((entry) => entry.timelineType === 'MAIL');
    const subject = isAnswer ? `Re: ${scene.subject}` : scene.subject;
    // Write about half of the customers' mails as HTML.
    const page = this.draft.random.chance(0.45)
      ? mailPage(this.draft.world.nextId('file'), subject, text, sent.timestamp)
      : null;
    if (page) this.draft.workspace.files.set(page.id, page);
    return {
      ...sent,
      timelineType: 'MAIL',
      subject,
      excerpt: text.replace(/\s+/g, ' ').slice(0, 140),
      text,
      htmlUrl: page?.fileUrl ?? '',
    };
  }

  private message(
    sent: Omit<TimelineMessage, 'timelineType' | 'payload' | 'reactions' | 'forwarded' | 'conversationType'>,
    text: string,
    line: Line,
    scene: Scene,
    before: readonly TimelineObject[],
  ): TimelineMessage {
    const { random, company } = this.draft;
    const isCustomer = line.by === 'customer';
    const message: TimelineMessage = {
      ...sent,
      timelineType: 'MESSAGE',
      payload: text,
      reactions: [],
      repliedToMessage: null,
      forwarded: isCustomer && sent.attachments.length > 0 && random.chance(0.06),
      conversationType: scene.type,
    };
    const isQuoting = random.chance(0.4);
    const other = before
      .slice(this.begin)
      .findLast((entry) => isMessage(entry) && (entry.sentBySource === undefined) !== isCustomer);
    const canAnswer = scene.channel.channelConfigurationType === 'WHATS_APP_CLOUD_DIRECT';
    if (canAnswer && other && isMessage(other) && other !== before.at(-1) && isQuoting)
      message.repliedToMessage = { ...other, repliedToMessage: null };
    const addPicture = (name: string) => this.store(name, message.timestamp);
    for (const { kind, value } of line.extras) {
      messageExtras[kind]?.(message, value, { draft: this.draft, language: scene.language, addPicture });
      if (kind === 'react' && canAnswer && other && isMessage(other))
        other.reactions = [
          { actor: isCustomer ? 'CONTACT' : 'USER', emoji: value, user: isCustomer ? null : toPerson(scene.me) },
        ];
    }
    if (message.buttons) message.footer = company.name;
    return message;
  }
}
