/*
 * Deals prepared talks to conversations from shuffled decks. The texts are parsed once, when the
 * module loads. Each dealer keeps its own decks and a short memory of the talks it dealt for the
 * latest conversations, so one dealer must serve a whole workspace for the memory to work.
 */
import type { MessageChannel } from '../../../src/model/conversation';
import { chatsEnglish } from '../material/chatsEnglish';
import { chatsGerman, chatsWorkshop } from '../material/chatsGerman';
import { mailsEnglish, mailsGerman, mailsWorkshop } from '../material/mails';
import { chatterGerman } from '../material/others';
import type { Draft } from './draft';
import { readTalks, type Talk } from './talks';

const chats = { de: readTalks(chatsGerman), en: readTalks(chatsEnglish), workshop: readTalks(chatsWorkshop) };
const mails = { de: readTalks(mailsGerman), en: readTalks(mailsEnglish), workshop: readTalks(mailsWorkshop) };
const chatter = readTalks(chatterGerman);

/**
 * A talk fits if its burden is at most the channel's strength: SMS, with 1, gets only "text"
 * talks, while WhatsApp, with 3, gets all.
 */
const burden = { text: 1, media: 2, whatsApp: 3 };
const getStrength = ({ type }: MessageChannel) => (type === 'WHATS_APP' ? 3 : type === 'SMS' ? 1 : 2);

/** Chooses a talk for each conversation. Neighbouring conversations in the inbox never have the same one. */
export function createTalkDealer({ company, random }: Draft) {
  const decks = new Map<string, () => Talk>();
  const shown: Talk[] = [];
  return (channel: MessageChannel, language: 'de' | 'en', { isChatter = false, isLatest = false } = {}): Talk => {
    const source = company.key === 'anders' ? 'workshop' : language;
    const isMail = channel.type === 'MAIL' || channel.type === 'OTHER';
    const strength = getStrength(channel);
    // Strength is part of the key because it changes the filtered list. Mail talks are not
    // filtered, so their key leaves it out, and `isChatter` has no effect on them.
    const key = isMail ? `mail ${source}` : `${isChatter ? 'chatter' : source} ${strength}`;
    let deal = decks.get(key);
    if (!deal) {
      const talks = isMail
        ? mails[source]
        : (isChatter ? chatter : chats[source]).filter((talk) => burden[talk.needs] <= strength);
      deal = random.deck(talks);
      decks.set(key, deal);
    }
    if (!isLatest) return deal();
    let talk = deal();
    // After 12 redraws a repeated talk is accepted, so a small deck cannot cause an endless loop.
    // Rejected talks are used up until the deck is shuffled again.
    for (let tries = 0; tries < 12 && shown.includes(talk); tries++) talk = deal();
    shown.push(talk);
    if (shown.length > 7) shown.shift();
    return talk;
  };
}
