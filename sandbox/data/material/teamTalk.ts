/*
 * Describes team chats as short scripts: `groups` holds settings plus a talk for each group,
 * `directs` holds bare talks between two people, and both are keyed by company. Authors are
 * positions in the member list, not names, so the settings of a group decide who speaks. Order
 * matters, since replies and reactions refer back to earlier lines. In the first talk, "8>" and
 * "2>" both answer the line of author 7, because a reply does not become the new thread start. In
 * a direct chat only 0 and 1 occur.
 */
import type { CompanyKey } from './companies';

/**
 * Messages between colleagues. Each line begins with the number of its author among the members of the chat; 0 is the
 * demo user who belongs to all companies, unless `without` leaves them out. ">" after the number means a reply in the
 * thread of the last line without ">". Words in brackets add something: `[file name]`, `[react emoji]` a reaction to
 * the line before, `[share]` a customer conversation, `[message]` a customer's message, `[joined]`, `[deleted]`,
 * `[days n]` a pause before the line. From `[new]` on, a message is unread for all who do not write after it.
 */
type Talk = string;

/**
 * A plan says how many people take part, not who. The people follow from their order and from
 * `without`: with `without: 3` the demo user and two more are left out, and number 0 then means
 * the first person who remains. That is why "Teamleitung Leipzig" can have lines by 0 although the
 * demo user is not a member.
 */
type GroupPlan = {
  /**
   * Free text that may contain spaces, umlauts and emoji. It is unique within each company's list
   * here.
   */
  name: string;
  /**
   * Absent, not empty, for groups without one, such as "Haus Hamburg" or "Van chat".
   */
  description?: string;
  /**
   * Matters most together with `without`. 'PUBLIC' plus `without`, as in "Lauftreff", gives a
   * group the demo user can still join. 'CLOSED' plus `without`, as in "Teamleitung Leipzig",
   * gives one they cannot see. 'CLOSED' alone keeps the demo user as a member, who then sees the
   * group.
   */
  visibility: 'PUBLIC' | 'CLOSED';
  /**
   * Must be greater than the highest author number in `talk`, because counting starts at 0.
   * "Reklamationsrunde" uses this fully: 7 members allow the numbers 0 to 6, and author 6 writes
   * the last line. Lowering the count there would leave that line without an author.
   */
  members: number;
  /** Leaves out this many colleagues, the demo user first, so that others can join the group, or cannot see a closed one. */
  without?: number;
  /** The number of everyday topics before `talk`. */
  smallTalk?: number;
  /**
   * The text starts right after the backtick and its further lines have no indentation, so each
   * line begins with the author's number. Several brackets may stand in a row, as in "3 [days 3]
   * [file Sommerfest_Einladung.pdf]". Pauses add up along the talk: the first one has 2, 3 and 1
   * days, so its end lies at least 6 days after its start.
   */
  talk: Talk;
};

/**
 * To be filled as written, a plan needs `members` plus `without` people in its company.
 * "Lauftreff" takes 9 + 3 = 12 and "Book club" 5 + 3 = 8, but the largest groups set the minimum:
 * 26 for `tannhof`, 11 for `living` and 6 for `anders`. "Lagerfunk" is the long chat: 180 everyday
 * topics come before its four written lines, so its `[new]` mark sits near the very end. In that
 * group the demo user writes before the mark and not after it, so the last two messages are unread
 * for them.
 */
export const groups: Record<CompanyKey, GroupPlan[]> = {
  tannhof: [
    {
      name: 'Alle bei Tannhof',
      description: 'Was alle wissen sollten. Bitte keine Kundendaten.',
      visibility: 'PUBLIC',
      members: 26,
      talk: `3 Willkommen im neuen Teamchat! Die Zettel am Kühlschrank haben ausgedient 😄
5 [joined]
4 [days 2] Nächste Woche kommt die neue Kaffeemaschine. Bis dahin bitte Filterkaffee und Geduld.
7 [react ☕] Meldet sich jemand zum Einweisen?
8> Ich! Hab früher als Barista gearbeitet
2> Jetzt wird mir einiges klar
3 [days 3] [file Sommerfest_Einladung.pdf] Das Sommerfest ist am letzten Freitag im Monat, ab 17 Uhr im Hof. Partner und Kinder sind eingeladen.
9> Bringe Kartoffelsalat mit (den guten)
1> Und ich die Boxen 🎶
6> Gibt es etwas Vegetarisches vom Grill?
3> Klar, Halloumi und Mais
4 [days 1] Heute Nachmittag ist die Tiefgarage gesperrt, bitte Kundinnen auf den Hof schicken.
1 [react 👍] Im Haus Hamburg hängt jetzt ein Schild am Eingang.
6 Wer hat den roten Zollstock? Er hat Gefühlswert 🥲
10> [new] Liegt in der Montagehalle neben der Säge
6> Du bist ein Engel`,
    },
    {
      name: 'Lieferplanung',
      description: 'Touren, Ausfälle, Tauschbörse für Schichten',
      visibility: 'PUBLIC',
      members: 12,
      talk: `5 Tour 3 fährt heute ohne Hebebühne, schwere Teile bitte auf Tour 1.
9 Verstanden, lade um.
5 [days 1] [file Touren_KW.pdf] Hier die Touren für die Woche
9> Donnerstag sind zwei dritte Stockwerke hintereinander 😅
5> Dafür gibt es Franzbrötchen
1 [share] Kann da jemand heute noch einspringen? Die Kundin wartet schon zu lange.
5> Ich frage Dominik, der ist in der Nähe.
9> Wir sind um 16 Uhr da
1> Danke euch!
5 Stau am Elbtunnel, alle Termine im Westen verschieben sich um etwa 30 Minuten. Kunden sind informiert.
9 Wer übernimmt am Samstag die Tour nach Lübeck?
0> Ich frage mal im Haus Hamburg
5> [new] Dominik hätte Lust
9> Dann fehlt er uns im Lager. Jana, geht es auch am Sonntag?`,
    },
    {
      name: 'Haus Hamburg',
      visibility: 'PUBLIC',
      members: 14,
      talk: `6 [file schaufenster.png] Das neue Schaufenster steht!
4 [react 😍] Wunderschön, die Lampe macht es aus
6 Danke, die hat Nele ausgesucht
1 [days 1] Morgen kommt um 10 Uhr die Presse für ein kurzes Interview. Bitte den Eingang freihalten.
6> Ich räume heute Abend noch auf
6 [deleted]
4> Falsche Gruppe? 😄
6> Ja, das war für meine Schwester
4 Der rote Sessel ist reserviert, bitte nicht verkaufen 🏷️`,
    },
    {
      name: 'Reklamationsrunde',
      description: 'Montags 9:30 Uhr, zehn Minuten',
      visibility: 'CLOSED',
      members: 7,
      talk: `1 Diese Woche nur vier Fälle, so wenig wie noch nie 🎉
4 Drei davon waren Transportschäden. Ich spreche mit der Spedition.
2 [file Reklamationen_Auswertung.csv] Hier die Zahlen vom Quartal
1> Die Kurve gefällt mir
4 [share] Der hier ist knifflig: Das Holz ist gerissen, aber nur auf einer Seite.
3> Klingt nach Heizungsluft. Ich rufe den Kunden an.
6 [message] [new] Was würdet ihr hier antworten?`,
    },
    {
      name: 'Geschenk für Birgit 🤫',
      visibility: 'CLOSED',
      members: 8,
      talk: `2 Birgit wird am 14. fünfzig. Ideen?
1 Sie wollte immer mal töpfern
6 Töpferkurs für zwei! Ich lege 10 € dazu
2 Dabei. Ich sammle bis Freitag, einfach an meinem Tisch vorbeikommen.
5 Kuchen übernehme ich, sie mag Mohn.`,
    },
    {
      name: 'Lagerfunk',
      description: 'Was kommt, was fehlt, was klemmt',
      visibility: 'PUBLIC',
      members: 12,
      smallTalk: 180,
      talk: `5 [days 1] Die Halle ist ab Montag wieder ganz frei. Danke an alle, die geräumt haben!
0 [react 👏] Sieht großartig aus
9 [new] Wer bringt die alten Regale weg?
7 Ich habe morgen einen Anhänger`,
    },
    {
      name: 'Lauftreff',
      description: 'Dienstags nach Feierabend einmal um die Alster',
      visibility: 'PUBLIC',
      members: 9,
      without: 3,
      talk: `1 Heute wieder um 18 Uhr am Steg?
4 Dabei, aber langsam
2 [react 🏃] Langsam ist mein zweiter Vorname`,
    },
    {
      name: 'Teamleitung Leipzig',
      visibility: 'CLOSED',
      members: 3,
      without: 6,
      talk: `0 Die Schichten für den nächsten Monat stehen.
1 Danke, ich schaue heute Abend drüber.`,
    },
  ],
  living: [
    {
      name: 'Everyone at Living',
      description: 'News for the whole team',
      visibility: 'PUBLIC',
      members: 11,
      talk: `2 Good morning all! The new spring range lands on Thursday.
3 Can't wait. Need a hand with the window?
2> Yes please, Wednesday after closing. Pizza is on me.
5 [days 1] The kettle is back. That is the announcement.
4 [react 🎉] Best news of the week`,
    },
    {
      name: 'Van chat',
      visibility: 'PUBLIC',
      members: 6,
      talk: `4 Road closed at Tower Bridge, going round by Wapping.
0 Thanks, I've told the customers.
4 [share] This one needs three people, the stairs are tiny
0> Could we take it apart first?
5> [new] Good idea. I can jump in after lunch`,
    },
    {
      name: 'Book club',
      description: 'One book a month, snacks at every meeting',
      visibility: 'PUBLIC',
      members: 5,
      without: 3,
      talk: `0 Who has finished the last chapter?
2 Nearly. No spoilers please!`,
    },
  ],
  anders: [
    {
      name: 'Werkstatt',
      visibility: 'PUBLIC',
      members: 6,
      talk: `1 Das grüne Leder ist da. Riecht wie ein neues Auto.
3 [react 😄] Ich fange heute mit den Bänken an
2 Bitte Quittungen in die Schale, nicht in die Federkiste
0 Ich komme Donnerstag vorbei und bringe Muster mit`,
    },
  ],
};

/** Chats between two colleagues. One without any line of person 1 is the demo user's chat with themself. */
export const directs: Record<CompanyKey, Talk[]> = {
  tannhof: [
    `1 Hast du kurz Zeit für die Urlaubsplanung?
0 In zehn Minuten?
1 Perfekt, ich bringe Kaffee mit
0 Du bist der beste Kollege der Welt
1 [react 😄] Ich weiß`,
    `1 [file Angebot_Hotel_Seeblick.pdf] Schaust du bitte noch mal über das Angebot?
0> Seite 2, die Lieferzeit: Schaffen wir zehn Wochen?
1> Wenn die Werkstatt mitzieht, ja. Ich frage Ingo.
1 Er sagt: knapp, aber ja`,
    `0 Danke, dass du gestern eingesprungen bist!
1 [new] Gern. Die Kundin war übrigens sehr lustig, sie hat uns allen Marmelade geschenkt.`,
    `1 Kannst du die Konversation mit der Kita übernehmen? Ich bin ab morgen im Urlaub
0 Klar, viel Spaß in den Bergen 🏔️
1 [share] Diese hier. Es fehlt nur noch die Farbe der Stühle.
0 Habe ich`,
    `1 Der Chef sucht dich
0 Wo?
1 Jetzt in der Küche. Er hat Kuchen.
0 Bin unterwegs`,
    `0 Merkzettel: Muster für Frau Albrecht, Filzgleiter nachbestellen, Zahnarzt 17 Uhr`,
    `1 Die Lampe flackert wieder. Soll ich den Elektriker rufen?
0 Ja bitte, und sag ihm gleich die Steckdose im Lager dazu.
1 [new] Er kommt morgen früh.`,
    `1 Weißt du, wie man den Drucker überredet?
0 Streicheln und neu starten
1 Nur eins davon hat geholfen`,
  ],
  living: [
    `1 Morning! Are you over in London this week?
0 Thursday and Friday. Lunch?
1 Yes! The dumpling place?
0 It's a date`,
    `1 Could you check the wording of the trade terms? [file Trade_terms.pdf]
0 Reads well. I'd drop the third paragraph.
1 Dropped.`,
  ],
  anders: [
    `1 Jana, kannst du am Montag die Telefone nehmen? Marlies ist beim Arzt.
0 Mache ich
1 Danke dir`,
  ],
};
