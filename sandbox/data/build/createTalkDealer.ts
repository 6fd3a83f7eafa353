import type { MessageChannel } from '../../../src/model/conversation';
import { chatsEnglish } from '../material/chatsEnglish';
import { chatsGerman, chatsWorkshop } from '../material/chatsGerman';
import { chatterGerman } from '../material/chatterGerman';
import { mailsEnglish, mailsGerman, mailsWorkshop } from '../material/mails';
import type { Scaffold } from './scaffold';
import { readTalks, type Talk } from './talks';

const chats = { de: readTalks(chatsGerman), en: readTalks(chatsEnglish), workshop: readTalks(chatsWorkshop) };
const mails = { de: readTalks(mailsGerman), en: readTalks(mailsEnglish), workshop: readTalks(mailsWorkshop) };
const chatter = readTalks(chatterGerman);

/** The web form has the same long texts as mails. */
export const hasMailTalks = ({ type }: MessageChannel) => type === 'MAIL' || type === 'OTHER';

/** What a talk needs and a channel offers. A channel can have all talks up to its own level. */
const levels = { text: 1, media: 2, whatsApp: 3 };
const getLevel = ({ type }: MessageChannel) => {
  if (type === 'WHATS_APP') return levels.whatsApp;
  return type === 'SMS' ? levels.text : levels.media;
};

export type TalkDealer = ReturnType<typeof createTalkDealer>;

/**
 * Chooses the talks of conversations. `isLatest`: the inbox shows this one, so it should differ from those in the rows
 * above.
 */
export function createTalkDealer({ company, random }: Scaffold) {
  const decks = new Map<string, () => Talk>();
  const shown: Talk[] = [];
  return (channel: MessageChannel, language: 'de' | 'en', { isChatter = false, isLatest = false } = {}): Talk => {
    const source = company.key === 'anders' ? 'workshop' : language;
    const isMail = hasMailTalks(channel);
    const level = getLevel(channel);
    const key = isMail ? `mail ${source}` : `${isChatter ? 'chatter' : source} ${level}`;
    let deal = decks.get(key);
    if (!deal) {
      const talks = isMail
        ? mails[source]
        : (isChatter ? chatter : chats[source]).filter((talk) => levels[talk.needs] <= level);
      deal = random.deck(talks);
      decks.set(key, deal);
    }
    if (!isLatest) return deal();
    let talk = deal();
    for (let tries = 0; tries < 12 && shown.includes(talk); tries++) talk = deal();
    shown.push(talk);
    if (shown.length > 7) shown.shift();
    return talk;
  };
}
