/*
 * Holds the message templates that each company starts with, as plain data without functions. Each
 * entry names its folder and title and gives the body as one string, in which markers in braces or
 * square brackets stand for what is filled in later. One constant per company lists its entries,
 * and the exported record at the end joins them under the company keys. The arrays are created
 * once when the module loads, so everyone who imports them shares the same objects and a change to
 * an entry would show up everywhere.
 */
import type { TemplateButton } from '../../../src/model/template';
import type { CompanyKey } from './companies';

/**
 * The type ties `header` variants to their content but not extras to `type`: header, footer and
 * buttons would compile on a TEXT entry too. The lists below keep to the rule that only WHATS_APP
 * entries have them.
 */
export type TemplatePlan = {
  /**
   * Entries of one folder repeat the same string and stand next to each other, like the two in
   * "Lieferung". Nothing else links them, so a different spelling would no longer match.
   */
  folder: string;
  title: string;
  type: 'TEXT' | 'WHATS_APP';
  /** "{identifier:Title}" is a field, "[reviewURL]" the link to a review. */
  body: string;
  /**
   * A text header carries its words, the other kinds the name of a file such as "Rechnung.pdf".
   */
  header?: { type: 'TEXT'; text: string } | { type: 'IMAGE' | 'VIDEO' | 'DOCUMENT'; file: string };
  footer?: string;
  /**
   * Plans carry no button ids. The `url` of a DYNAMIC_URL button is only the beginning of the
   * address: `toTemplateExtras` appends the suffix without a separator, so the slash at its end
   * matters. "sendung/" and the suffix "DE4711" give "sendung/DE4711".
   */
  buttons?: Omit<TemplateButton, 'id'>[];
};

/**
 * The widest selection: the only list with a document header, a phone button and a dynamic
 * address. Its last entry also mixes three quick replies with a link.
 */
const tannhof: TemplatePlan[] = [
  {
    folder: 'Begrüßung',
    title: 'Erste Antwort',
    type: 'TEXT',
    body: 'Hallo {contactFirstName:Vorname},\nschön, dass Sie sich melden! Ich schaue mir das an und antworte Ihnen heute noch.\nViele Grüße\n{userFirstName:Mein Vorname}',
  },
  {
    folder: 'Begrüßung',
    title: 'Außerhalb der Öffnungszeiten',
    type: 'TEXT',
    body: 'Hallo {contactFirstName:Vorname}, wir sind ab 9 Uhr wieder für Sie da 🌙',
  },
  {
    folder: 'Lieferung',
    title: 'Liefertermin vorschlagen',
    type: 'TEXT',
    body: 'Guten Tag {contactFirstName:Vorname} {contactLastName:Nachname},\nIhre Bestellung ist fertig. Passt Ihnen {termin:Termin}?',
  },
  {
    folder: 'Lieferung',
    title: 'Aufbau: was Sie vorbereiten können',
    type: 'TEXT',
    body: 'Bitte räumen Sie den Weg vom Eingang bis zum Aufstellort frei und halten Sie eine Steckdose bereit. Alles andere bringen wir mit.',
  },
  {
    folder: 'Nach dem Kauf',
    title: 'Um eine Bewertung bitten',
    type: 'TEXT',
    body: 'Hallo {contactFirstName:Vorname}, sind Sie zufrieden? Wir freuen uns über ein paar Worte: [reviewURL]',
  },
  {
    folder: 'Nach dem Kauf',
    title: 'Holz richtig pflegen',
    type: 'TEXT',
    body: 'Dünn ölen, 15 Minuten einziehen lassen, Überschuss abnehmen. Zweimal im Jahr reicht.\nhttps://tannhof.example/pflege/holz-oelen',
  },
  {
    folder: 'Versand',
    title: 'Lieferung angekündigt',
    type: 'WHATS_APP',
    header: { type: 'TEXT', text: 'Ihre Lieferung kommt' },
    body: 'Hallo {contactFirstName:Vorname}, wir liefern am {datum:Datum} zwischen {fenster:Zeitfenster}.',
    footer: 'Tannhof Möbel',
    buttons: [
      { type: 'QUICK_REPLY', text: 'Passt' },
      { type: 'QUICK_REPLY', text: 'Anderer Termin' },
    ],
  },
  {
    folder: 'Versand',
    title: 'Sendung verfolgen',
    type: 'WHATS_APP',
    body: 'Ihr Paket ist unterwegs, {contactFirstName:Vorname}!',
    buttons: [
      {
        type: 'DYNAMIC_URL',
        text: 'Sendung verfolgen',
        url: 'https://tannhof.example/sendung/',
        exampleUrlSuffix: 'DE4711',
      },
      { type: 'PHONE_NUMBER', text: 'Fahrer anrufen', phoneNumber: '+494066969140' },
    ],
  },
  {
    folder: 'Aktionen',
    title: 'Neue Kollektion',
    type: 'WHATS_APP',
    header: { type: 'IMAGE', file: 'kollektion.png' },
    body: 'Hallo {contactFirstName:Vorname}, die neue Kollektion ist da 🌿 Bis {datum:Datum} gibt es den Hocker gratis dazu.',
    footer: 'Abmelden: STOP',
    buttons: [{ type: 'URL', text: 'Ansehen', url: 'https://tannhof.example/neu' }],
  },
  {
    folder: 'Rechnungen',
    title: 'Rechnung',
    type: 'WHATS_APP',
    header: { type: 'DOCUMENT', file: 'Rechnung.pdf' },
    body: 'Guten Tag {contactLastName:Nachname}, hier ist Ihre Rechnung {nummer:Rechnungsnummer}. Vielen Dank für Ihren Einkauf!',
  },
  {
    folder: 'Wieder melden',
    title: 'Gespräch fortsetzen',
    type: 'WHATS_APP',
    body: 'Hallo {contactFirstName:Vorname}, wir haben Neuigkeiten zu Ihrer Anfrage. Dürfen wir Ihnen hier schreiben?',
    buttons: [
      { type: 'QUICK_REPLY', text: 'Ja, gern' },
      { type: 'QUICK_REPLY', text: 'Lieber anrufen' },
      { type: 'QUICK_REPLY', text: 'Nein danke' },
      { type: 'URL', text: 'Zur Website', url: 'https://tannhof.example' },
    ],
  },
];

/**
 * Only the title after the colon is translated. Identifiers such as `contactFirstName` and
 * `userFirstName` are spelled alike in all three lists, so "{contactFirstName:Vorname}" becomes
 * "{contactFirstName:First name}" here.
 */
const living: TemplatePlan[] = [
  {
    folder: 'Hello',
    title: 'First answer',
    type: 'TEXT',
    body: 'Hi {contactFirstName:First name},\nthanks for getting in touch! I am looking into it and will be back to you today.\n{userFirstName:My first name}',
  },
  {
    folder: 'Delivery',
    title: 'Suggest a day',
    type: 'TEXT',
    body: 'Hi {contactFirstName:First name}, your order is ready. Would {day:Day} suit you?',
  },
  {
    folder: 'Afterwards',
    title: 'Ask for a review',
    type: 'TEXT',
    body: 'Hi {contactFirstName:First name}, are you happy with everything? A few words would mean a lot: [reviewURL]',
  },
  {
    folder: 'Shipping',
    title: 'Delivery announced',
    type: 'WHATS_APP',
    header: { type: 'TEXT', text: 'Your delivery is on its way' },
    body: 'Hi {contactFirstName:First name}, we will be with you on {day:Day} between {slot:Time}.',
    footer: 'Tannhof Living',
    buttons: [
      { type: 'QUICK_REPLY', text: 'Works for me' },
      { type: 'QUICK_REPLY', text: 'Another day' },
    ],
  },
  {
    folder: 'Offers',
    title: 'New collection',
    type: 'WHATS_APP',
    header: { type: 'IMAGE', file: 'collection.png' },
    body: 'Hi {contactFirstName:First name}, the new collection has arrived 🌿',
    buttons: [{ type: 'URL', text: 'Have a look', url: 'https://tannhof-living.example/new' }],
  },
];

/**
 * Identifiers keep to plain ASCII letters even where the title has an umlaut, as in
 * "{moebel:Möbelstück}".
 */
const anders: TemplatePlan[] = [
  {
    folder: 'Anfragen',
    title: 'Um Fotos bitten',
    type: 'TEXT',
    body: 'Hallo {contactFirstName:Vorname},\nschicken Sie uns gern zwei Fotos und die Maße. Dann schätzen wir, was ein neuer Bezug kostet.\n{userFirstName:Mein Vorname}',
  },
  {
    folder: 'Werkstatt',
    title: 'Fertig zur Abholung',
    type: 'WHATS_APP',
    body: 'Hallo {contactFirstName:Vorname}, {moebel:Möbelstück} ist fertig bezogen. Abholen können Sie ab {tag:Tag}.',
    footer: 'Polsterei Anders',
    buttons: [
      { type: 'QUICK_REPLY', text: 'Ich komme vorbei' },
      { type: 'QUICK_REPLY', text: 'Bitte bringen' },
    ],
  },
  {
    folder: 'Werkstatt',
    title: 'Neue Stoffe',
    type: 'WHATS_APP',
    header: { type: 'IMAGE', file: 'stoffe.png' },
    body: 'Hallo {contactFirstName:Vorname}, die neuen Stoffe sind da! Kommen Sie zum Anfassen vorbei.',
    buttons: [{ type: 'URL', text: 'Ansehen', url: 'https://polsterei-anders.example/stoffe' }],
  },
];

/**
 * The constants' names double as the keys, so renaming one changes the key under which its list is
 * found. The record type demands a list for every company key.
 */
export const templates: Record<CompanyKey, TemplatePlan[]> = { tannhof, living, anders };
