/*
 * Turns the scripted lines of a talk into timeline entries: notes, mails or chat messages. `write`
 * fills in the text, then decides by author and channel which private method builds the entry;
 * mails and chat messages share a common part with sender, files and delivery status. The writer
 * remembers the current scene and where its talk began, so lines must come in order, each with the
 * entries written so far. It returns the new entry and leaves adding it to the caller, but a
 * reaction changes an earlier entry in place.
 */
import type { MessageChannel } from '../../../src/model/conversation';
import type { TimelineMail, TimelineMessage, TimelineNote, TimelineObject } from '../../../src/model/timeline';
import { toAttachment } from '../attachments';
import { addDemoFile } from '../files/addDemoFile';
import { toPerson, toSender } from '../people';
import type { ContactRecord, SandboxFile, SandboxMember } from '../world';
import { addMailPage, toMailHtml } from './addMailPage';
import { messageExtras } from './messageExtras';
import { MINUTE, type Scaffold, toTime } from './scaffold';
import { fill, type Slots } from './slots';
import type { Extra, Line } from './talks';

/** What all lines of a talk have in common. */
export type Scene = {
  conversationId: string;
  channel: MessageChannel;
  contact: ContactRecord;
  language: 'de' | 'en';
  /** Who answers the customer. */
  me: SandboxMember;
  /** Another one, whom messages and notes mention. */
  colleague: SandboxMember;
  slots: Slots;
  /** The subject of a mail thread. */
  subject: string;
};

/**
 * Kinds of extras that are missing here, such as `auto` or `react`, add no file in `addFiles`.
 */
const fileNames: Record<string, { de: string; en: string; ending: string }> = {
  photo: { de: 'IMG_', en: 'IMG_', ending: 'png' },
  video: { de: 'Video_', en: 'Clip_', ending: 'mp4' },
  voice: { de: 'Sprachnachricht_', en: 'Voice_', ending: 'wav' },
};

/**
 * Mails and notes have no `payload`, so they are neither quoted nor reacted to.
 */
const isChatMessage = (entry: TimelineObject): entry is TimelineMessage => 'payload' in entry;

/** Writes the lines of a conversation as entries of its timeline. */
export class Writer {
  /** The index at which the current talk began. Quotes and reactions only refer to entries after it. */
  private talkStart = 0;
  private scene: Scene | null = null;

  constructor(private readonly scaffold: Scaffold) {}

  /** `before`: the entries that the timeline already has. */
  write(line: Line, scene: Scene, time: number, before: readonly TimelineObject[]): TimelineObject {
    const { random, world } = this.scaffold;
    // Scenes are compared by identity. All lines of a talk must share one object; an equal copy
    // would start a new talk and hide the earlier lines from quotes and reactions.
    if (scene !== this.scene) this.talkStart = before.length;
    this.scene = scene;
    const timestamp = toTime(time);
    const mention = `${scene.colleague.firstName} ${scene.colleague.lastName}`;
    const text = fill(line.text, scene.slots, random, mention);
    // Notes leave here, before an id for a message is drawn or files are added. Extras on a note
    // line have no effect.
    if (line.by === 'note') return this.note(text, scene, timestamp);

    const isCustomer = line.by === 'customer';
    const sender = isCustomer ? null : toSender(scene.me);
    const auto = line.extras.find((extra) => extra.kind === 'auto');
    // The value holds a source and perhaps a name: "CAMPAIGN|Spring" sets the source to CAMPAIGN
    // and the campaign name to "Spring". On a customer's line there is no sender, so the extra is
    // ignored.
    if (sender && auto) {
      const [source = 'WORKFLOWS', name = ''] = auto.value.split('|');
      sender.messageSource = source;
      if (source === 'CAMPAIGN') sender.campaignName = name;
    }
    // Drawn before the attachments are built, because their ids contain it.
    const id = world.nextId('message');
    const voice = line.extras.find((extra) => extra.kind === 'voice');
    const transcriptionText = voice ? fill(voice.value, scene.slots, random, mention) : null;
    // For a customer the last spread adds nothing, so `sentBySource` stays undefined. `message`
    // relies on this to tell the two sides apart.
    const sent = {
      id,
      timestamp,
      attachments: this.addFiles(line.extras, scene, timestamp, mention).map((file) =>
        toAttachment(file, { messageId: id, sentAt: timestamp, sentBy: sender, transcriptionText }),
      ),
      deliveryStatus: isCustomer ? ('READ' as const) : this.delivery(time),
      readStatus: 'READ' as const,
      messageSource: sender?.messageSource ?? 'INBOUND',
      ...(sender && { sentBySource: sender, sentBy: sender }),
    };
    if (scene.channel.type === 'MAIL') return this.mail(sent, text, scene, before);
    return this.message(sent, text, line, scene, before);
  }

  private addFile(name: string, sentAt: string): SandboxFile {
    const { world, workspace } = this.scaffold;
    return addDemoFile(workspace, { id: world.nextId('file'), name, createdAt: sentAt });
  }

  private addFiles(extras: Extra[], scene: Scene, sentAt: string, mention: string): SandboxFile[] {
    // A PDF is named by its value, while a photo, video or voice message gets a prefix, a random
    // number and an ending, such as "IMG_1200.png". The empty array for other kinds vanishes in
    // `flatMap`.
    return extras.flatMap(({ kind, value }) => {
      if (kind === 'pdf') return this.addFile(fill(value, scene.slots, this.scaffold.random, mention), sentAt);
      const name = fileNames[kind];
      return name
        ? this.addFile(`${name[scene.language]}${this.scaffold.random.int(1200, 9800)}.${name.ending}`, sentAt)
        : [];
    });
  }

  private delivery(time: number): 'SENT' | 'DELIVERED' | 'READ' | 'FAILED' {
    const age = this.scaffold.now - time;
    // One number decides both failure and reading. With 0.05, a message 30 minutes old stays
    // DELIVERED; with 0.5 it is READ. At 10 minutes both give DELIVERED, and below 0.012 a message
    // has FAILED at any age.
    const fate = this.scaffold.random.next();
    if (fate < 0.012) return 'FAILED';
    if (age < 2 * MINUTE) return 'SENT';
    return age < 25 * MINUTE || fate < 0.09 ? 'DELIVERED' : 'READ';
  }

  private note(content: string, scene: Scene, timestamp: string): TimelineNote {
    const { random, world } = this.scaffold;
    const author = random.chance(0.7) ? scene.me : scene.colleague;
    // The reader is whichever of the two did not write the note. The text was filled with the
    // colleague's name, so when the colleague is the author, the mention is turned to `me` below;
    // otherwise authors would address themselves.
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
    // Looks at the whole timeline, not just the current talk, so any earlier mail makes this one a
    // "Re:".
    const isAnswer = before.some((entry) => entry.timelineType === 'MAIL');
    const subject = isAnswer ? `Re: ${scene.subject}` : scene.subject;
    // Write about half of the mails as HTML.
    const page = this.scaffold.random.chance(0.45)
      ? addMailPage(this.scaffold, sent.timestamp, () => toMailHtml(subject, text))
      : null;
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
    const { random, company } = this.scaffold;
    const isCustomer = line.by === 'customer';
    const message: TimelineMessage = {
      ...sent,
      timelineType: 'MESSAGE',
      payload: text,
      reactions: [],
      repliedToMessage: null,
      forwarded: isCustomer && !!sent.attachments?.length && random.chance(0.06),
      conversationType: scene.channel.type,
    };
    const isQuoting = random.chance(0.4);
    // The last message of the other side, which this one may quote or react to.
    const other = before
      .slice(this.talkStart)
      .filter(isChatMessage)
      .findLast((entry) => (entry.sentBySource === undefined) !== isCustomer);
    const canAnswer = scene.channel.channelConfigurationType === 'WHATS_APP_CLOUD_DIRECT';
    // A message directly before this one needs no quote. The quoted copy loses its own quote, so
    // that quotes do not nest deeper with every answer.
    if (canAnswer && other && other !== before.at(-1) && isQuoting)
      message.repliedToMessage = { ...other, repliedToMessage: null };
    const addPicture = (name: string) => this.addFile(name, message.timestamp);
    for (const { kind, value } of line.extras) {
      messageExtras[kind]?.(message, value, { scaffold: this.scaffold, language: scene.language, addPicture });
      // Changes the earlier message itself and replaces any reactions it had.
      if (kind === 'react' && canAnswer && other)
        other.reactions = [
          { actor: isCustomer ? 'CONTACT' : 'USER', emoji: value, user: isCustomer ? null : toPerson(scene.me) },
        ];
    }
    // Has to follow the loop, because the buttons come from the extras.
    if (message.buttons) message.footer = company.name;
    return message;
  }
}
