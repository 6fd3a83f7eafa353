/*
 * Maps the word at the start of a bracketed marker to a function that extends a WhatsApp message.
 * The functions change the given message in place and return nothing; the context supplies ids,
 * the company's domain, the language and pictures. Most also set `timelineType`, so when two
 * extras that do so meet on one message, the later one decides it.
 */
import type { TimelineMessage } from '../../../src/model/timeline';
import { toAttachment } from '../attachments';
import type { SandboxFile } from '../world';
import type { Scaffold } from './scaffold';

type Context = { scaffold: Scaffold; language: 'de' | 'en'; addPicture: (name: string) => SandboxFile };
type AddExtra = (message: TimelineMessage, value: string, context: Context) => void;

/**
 * The position counts: `list` puts the first two into one section and everything after them into
 * the other.
 */
const topics = [
  ['Lieferung verschieben', 'Neuen Tag oder neues Zeitfenster wählen'],
  ['Reklamation', 'Schaden melden, Fotos schicken'],
  ['Beratung', 'Termin im Möbelhaus oder per Video'],
  ['Rechnung', 'Kopie anfordern oder Anschrift ändern'],
];

const ads = {
  de: { adTitle: 'Sofa Halden: Platz für alle', adDescription: 'Jetzt mit Hocker, nur bis Monatsende.' },
  en: {
    adTitle: 'The Halden sofa: room for everyone',
    adDescription: 'With a free footstool until the end of the month.',
  },
};

/** What words in brackets in a demo text, such as "[list Thema wählen]", add to a WhatsApp message. */
export const messageExtras: Record<string, AddExtra | undefined> = {
  // "Ja|Nein" gives two QUICK_REPLY buttons without a link, while "Zum Shop" gives one URL button
  // to the company's domain.
  buttons(message, value, { scaffold }) {
    const texts = value.split('|');
    // In the demo texts a single button leads to a page, while several are the possible answers to a question.
    const isLink = texts.length === 1;
    // Messages from other sources keep their type and only gain the buttons.
    if (message.sentBySource?.messageSource === 'USER') message.timelineType = 'MESSAGE_WHATS_APP_INTERACTIVE';
    message.buttons = texts.map((text) => ({
      id: scaffold.world.nextId('button'),
      text,
      type: isLink ? 'URL' : 'QUICK_REPLY',
      url: isLink ? `https://${scaffold.company.domain}/` : null,
    }));
  },
  quick(message) {
    message.timelineType = 'MESSAGE_WHATS_APP_QUICK_REPLY';
  },
  header(message, _, { addPicture }) {
    message.headerFormatType = 'IMAGE';
    // Id and timestamp are copied at this moment, so the message must have its final ones before
    // the extra is applied.
    const sent = { messageId: message.id, sentAt: message.timestamp, sentBy: null };
    message.headerAttachment = toAttachment(addPicture('kollektion.png'), sent);
  },
  list(message, value, { scaffold }) {
    // Rows are made anew on each call, so two lists never share row ids.
    const rows = topics.map(([title = '', description = '']) => ({
      id: scaffold.world.nextId('row'),
      title,
      description,
    }));
    message.timelineType = 'MESSAGE_WHATS_APP_LIST';
    message.listButtonTitle = value;
    message.sections = [
      { title: 'Zur Bestellung', rows: rows.slice(0, 2) },
      { title: 'Sonstiges', rows: rows.slice(2) },
    ];
  },
  ad(message, _, { scaffold, language, addPicture }) {
    // Copies title and description in the language of the conversation; the remaining ad fields
    // are the same for both languages.
    Object.assign(message, ads[language]);
    message.timelineType = 'MESSAGE_WHATS_APP_AD';
    message.adSourceUrl = `https://${scaffold.company.domain}/halden`;
    message.adPreviewUrl = addPicture('halden.png').fileUrl;
    message.adVideoUrl = null;
    message.adMediaType = 'IMAGE';
  },
};
