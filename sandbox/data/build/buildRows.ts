import { notes } from '../material/notes';
import { spam } from '../material/spam';
import type { SandboxMember } from '../world';
import { hasMailTalks, type TalkDealer } from './createTalkDealer';
import type { Plan } from './planConversations';
import type { Random } from './random';
import { DAY, HOUR, MINUTE, type Scaffold } from './scaffold';
import { fill, toSlots } from './slots';
import type { Line, Talk } from './talks';
import { toWakingHours } from './toWakingHours';
import type { Scene } from './Writer';

/** A line with its time. */
export type Row = { line: Line; time: number; talk: Talk; scene: Scene };

/** The colleagues who may answer, and what all talks of a conversation have in common. */
type Setting = Pick<Scene, 'conversationId' | 'channel' | 'contact' | 'language'> & { colleagues: SandboxMember[] };

const toLine = (by: Line['by'], text: string): Line => ({ by, text, extras: [] });

function toSpamTalk(random: Random, place: number): Talk {
  const { subject = '', text = '' } = spam[place % spam.length] ?? {};
  const reminder = random.pick(['???', 'Hello?', 'Last chance!!', 'Antwort erbeten.']);
  // The inbox shows the last line, so that is the one with the offer.
  const lines = [toLine('customer', reminder), toLine('customer', text)];
  return { topic: subject, labels: [], about: null, needs: 'text', lines };
}

/** The lines of the latest talk that were already written, depending on how the conversation ends. */
function cut({ random, company }: Scaffold, { lines }: Talk, ending: Plan['ending']): Line[] {
  if (ending === 'finished') return lines;
  const by = ending === 'unread' || ending === 'waiting' ? 'customer' : 'colleague';
  const ends = lines.flatMap((line, index) => (line.by === by ? [index] : []));
  const written = lines.slice(0, (ends.length > 0 ? random.pick(ends) : lines.length - 1) + 1);
  return ending === 'note' ? [...written, toLine('note', random.pick(notes[company.language]))] : written;
}

/** In minutes. Most answers in a chat come soon. */
function pickLongestPause(random: Random, isMail: boolean) {
  if (isMail) return 600;
  return random.chance(0.2) ? 180 : 22;
}

/** Computes the times of the lines backwards from the last one, with realistic pauses. */
function toTimes(random: Random, lines: readonly Line[], lastTime: number, isMail: boolean): number[] {
  const times: number[] = [];
  let time = lastTime;
  let next: Line | undefined;
  for (const line of lines.toReversed()) {
    if (next) {
      const days = Number(next.extras.find((extra) => extra.kind === 'days')?.value ?? 0);
      const answer = random.int(1, pickLongestPause(random, isMail)) * MINUTE;
      const pause = line.by === next.by ? random.int(15, 90) * 1000 : answer;
      time = toWakingHours(time - pause - days * DAY, line.by === 'customer' ? 'customer' : 'colleague');
    }
    times.unshift(time);
    next = line;
  }
  return times;
}

/** Chooses talks until the conversation is as long as planned, and gives each line its time. */
export function buildRows(scaffold: Scaffold, dealTalk: TalkDealer, plan: Plan, setting: Setting): Row[] {
  const { random } = scaffold;
  const { colleagues, ...shared } = setting;
  const { channel, contact, language } = shared;
  const isMail = hasMailTalks(channel);
  const isDaily = plan.entries > 0;
  const rows: Row[] = [];

  /** Adds a talk before all others. */
  const addTalk = (talk: Talk, lines: readonly Line[], lastTime: number) => {
    const me = random.pick(colleagues);
    const others = colleagues.filter((one) => one !== me);
    const colleague = others.length > 0 ? random.pick(others) : me;
    const slots = toSlots(random, { language, about: talk.about, time: lastTime, contact, me, colleague });
    const subject = isMail ? fill(talk.topic, slots, random, '') : '';
    const scene: Scene = { ...shared, me, colleague, slots, subject };
    const times = toTimes(random, lines, lastTime, isMail);
    rows.unshift(...lines.map((line, at) => ({ line, time: times[at] ?? lastTime, talk, scene })));
  };

  if (plan.ending === 'spam') {
    const talk = toSpamTalk(random, plan.place);
    addTalk(talk, talk.lines, plan.lastTime);
    return rows;
  }
  const latest = dealTalk(channel, language, { isChatter: isDaily, isLatest: true });
  const written = cut(scaffold, latest, plan.ending);
  addTalk(latest, written, plan.lastTime - (plan.ending === 'woken' ? random.int(1, 3) * DAY : 0));
  const earlierTalks = isMail ? 0 : Math.max(plan.earlierTalks, rows.length < 3 ? 1 : 0);
  for (let n = 0; n < earlierTalks || rows.length < plan.entries; n++) {
    const gap = isDaily ? random.int(3, 30) * HOUR : random.int(4, 45) * DAY + random.int(0, 9) * HOUR;
    const talk = dealTalk(channel, language, { isChatter: isDaily && random.chance(0.8) });
    addTalk(talk, talk.lines, toWakingHours((rows[0]?.time ?? plan.lastTime) - gap, 'colleague'));
  }
  return rows;
}
