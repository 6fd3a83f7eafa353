/*
 * Describes the three demo companies as plain data, with no functions and no side effects. Each
 * company is one self-contained record, tied together by short string keys: a channel and a
 * colleague point to inboxes by key, and a label points to its folder by name. These links hold
 * within one company, because keys such as `service` and `wa` return in others. The compiler
 * checks company keys and channel types, but inbox keys and folder names are plain strings, so a
 * mistyped one still compiles. The demo users are spread from one shared constant into the
 * companies they belong to, which add the role and other settings.
 */
import type { ConversationTypeValue } from '../../../src/model/conversation';
import type { Role } from '../../../src/model/people';

/**
 * One membership in one company, not one person. The first demo user has three entries and the
 * second has two, so the 43 entries in `companies` stand for 40 people. Anything that differs
 * between workspaces, such as role or visible inboxes, therefore belongs here and not in
 * `demoPeople`.
 */
export type Colleague = {
  firstName: string;
  /**
   * Can consist of several words or contain a hyphen, and is not unique within a company: two
   * colleagues of `anders` share theirs. Take first and last name together to tell people apart.
   */
  lastName: string;
  /**
   * Set for each company, so the same person can be ADMIN in `tannhof` and only SUPERVISOR in
   * `anders`. It is separate from `inboxes`: an ADMIN without a list still falls under the default
   * there, which in `tannhof` means six of the seven inboxes, without `jobs`.
   */
  role: Role;
  /** The keys of the inboxes that the colleague can see. By default all except closed ones. */
  inboxes?: string[];
  /**
   * Only ever written as true. Colleagues without a picture leave it out, so read undefined as no.
   */
  picture?: boolean;
  /** Only for demo users: what can be tried with them. */
  about?: string;
  /**
   * Written in capitals, unlike the lower-case `language` of the company, so the two can't be
   * compared directly. It is independent of the company's language: the first demo user has EN in
   * the two German companies as well. The second has it in `living` but leaves it out in
   * `tannhof`.
   */
  language?: 'DE' | 'EN';
};

/**
 * One line of contact through which customers reach a company. It is not exported, but other
 * modules can get at it as `Company['channels'][number]`.
 */
type ChannelPlan = {
  /**
   * Unique only within its company: `wa` and `mail` exist in all three. To identify a channel
   * across companies, combine it with the key of the company.
   */
  key: string;
  /**
   * Must be the key of an inbox of the same company. Several channels may share one: in `anders`,
   * `wa` and `telegram` both lead to `service`. Each inbox in the data has at least one channel,
   * so keep that in mind when removing one.
   */
  inbox: string;
  /**
   * What is written here depends on the type: mail channels repeat their address, the Instagram
   * ones carry a handle with @, live chats carry the domain of the website, and the WhatsApp ones
   * have a descriptive name.
   */
  name: string;
  /**
   * Checked against the values of the app's own model, so a type that is renamed there breaks the
   * build here. The `tannhof` company uses nine different types, the widest range of the three.
   * Removing one of its channels can take a type out of the demo data altogether, as with `OTHER`,
   * which occurs only there.
   */
  type: ConversationTypeValue;
  /**
   * Given for WhatsApp and mail channels and left out for all others. It can't be derived from
   * `type`: the WhatsApp channel of the Leipzig house uses a different value from the other
   * WhatsApp channels.
   */
  configuration?: string;
  /**
   * A phone number with a plus sign, country code and no spaces for WhatsApp and SMS, or a mail
   * address for mail. The other types leave it out, so code that reads it has to cope with
   * undefined. No address is used twice, not even across companies.
   */
  address?: string;
};

/**
 * Extend this union before adding a company, or its `key` won't compile. The reverse is not
 * checked: a key without an entry in `companies` goes unnoticed.
 */
export type CompanyKey = 'tannhof' | 'living' | 'anders';

/**
 * Everything that is known about one workspace. Inboxes and folders are the targets that channels,
 * colleagues and labels refer to, so renaming one means changing each reference within the same
 * record too.
 */
export type Company = {
  /**
   * Identifies the company and may occur once in `companies`. The type only limits the values; it
   * does not stop two entries from sharing a key.
   */
  key: CompanyKey;
  name: string;
  /**
   * The mail channels of the company use it after the @, and a live chat has it as its name, so
   * change them together. The ending `.example` is reserved for examples and can't belong to a
   * real website.
   */
  domain: string;
  /**
   * The language of the company's own texts, such as the names of its inboxes, labels and lists.
   * Two companies are German and one is English.
   */
  language: 'de' | 'en';
  /** Only colleagues who name a closed inbox can see it. */
  inboxes: { key: string; name: string; closed?: boolean }[];
  /**
   * Fifteen for `tannhof`, eight for `living` and three for `anders`, so the same code meets long
   * and short lists.
   */
  channels: ChannelPlan[];
  /**
   * Names have to match the labels in the headings of the mail texts letter by letter, so rename
   * them in both places. Colors are six-digit hex values and differ within a company. Across
   * companies they repeat for related labels: Angebot, Quote and Kostenvoranschlag share one
   * green. `folder` must be an entry of `folders`; labels such as Dringend leave it out and stand
   * outside any folder.
   */
  labels: { name: string; color: string; folder?: string }[];
  /**
   * Names that `labels[].folder` refers to. It may be empty, as in `anders`, and then no label of
   * that company may name a folder.
   */
  folders: string[];
  /**
   * Names of contact lists, unique only within the company: `tannhof` and `living` both have a
   * Newsletter. Who is on a list is not recorded here.
   */
  lists: string[];
  /** The demo users come first, in the order of `demoPeople`. Some conversations are assigned to them by that order. */
  colleagues: Colleague[];
  /**
   * A number, not a list: 405, 127 and 49, so 581 in all.
   */
  contacts: number;
  /**
   * Also just a number: 290, 80 and 30, which makes 400. In each company it is lower than
   * `contacts`, so even with one conversation per contact some contacts would have none, at least
   * 115 of them in `tannhof`.
   */
  conversations: number;
};

/** The demo users: one who belongs to all three companies, and two with other roles. */
const demoPeople = {
  everywhere: {
    firstName: 'Jana',
    lastName: 'Petersen',
    about: 'Works in all three workspaces and sees nearly everything',
  },
  supervisor: { firstName: 'Emre', lastName: 'Aydın', about: 'Leads the customer service, member of two workspaces' },
  user: { firstName: 'Lena', lastName: 'Vogt', about: 'Sees only the conversations that are assigned to her' },
} as const;

/**
 * From large to small: 26, 11 and 6 colleagues. `demoPeople` entries are spread first and the
 * settings of the company follow, so a setting written after the spread wins over a shared one.
 * Each spread makes a new object, so changing a colleague in one company leaves the same person
 * unchanged in the others. The first demo user leads all three lists, the second follows in two,
 * and the third appears only in `tannhof`. Add new colleagues after them to keep that order.
 */
export const companies: Company[] = [
  {
    key: 'tannhof',
    name: 'Tannhof Möbel',
    domain: 'tannhof.example',
    language: 'de',
    inboxes: [
      { key: 'service', name: 'Kundenservice' },
      { key: 'hamburg', name: 'Haus Hamburg' },
      { key: 'leipzig', name: 'Haus Leipzig' },
      { key: 'delivery', name: 'Lieferung & Montage' },
      { key: 'business', name: 'Geschäftskunden' },
      { key: 'invoices', name: 'Buchhaltung' },
      { key: 'jobs', name: 'Bewerbungen', closed: true },
    ],
    channels: [
      {
        key: 'wa',
        inbox: 'service',
        name: 'Tannhof WhatsApp',
        type: 'WHATS_APP',
        configuration: 'WHATS_APP_CLOUD_DIRECT',
        address: '+494066969110',
      },
      {
        key: 'wa-hh',
        inbox: 'hamburg',
        name: 'Haus Hamburg WhatsApp',
        type: 'WHATS_APP',
        configuration: 'WHATS_APP_CLOUD_DIRECT',
        address: '+494066969120',
      },
      {
        key: 'wa-le',
        inbox: 'leipzig',
        name: 'Haus Leipzig WhatsApp',
        type: 'WHATS_APP',
        configuration: 'WHATS_APP_CLOUD_360_DIALOG',
        address: '+494066969130',
      },
      {
        key: 'wa-delivery',
        inbox: 'delivery',
        name: 'Lieferservice',
        type: 'WHATS_APP',
        configuration: 'WHATS_APP_CLOUD_DIRECT',
        address: '+494066969140',
      },
      {
        key: 'mail',
        inbox: 'service',
        name: 'hallo@tannhof.example',
        type: 'MAIL',
        configuration: 'NYLAS_MAIL',
        address: 'hallo@tannhof.example',
      },
      {
        key: 'mail-business',
        inbox: 'business',
        name: 'projekte@tannhof.example',
        type: 'MAIL',
        configuration: 'NYLAS_MAIL',
        address: 'projekte@tannhof.example',
      },
      {
        key: 'mail-invoices',
        inbox: 'invoices',
        name: 'rechnung@tannhof.example',
        type: 'MAIL',
        configuration: 'NYLAS_MAIL',
        address: 'rechnung@tannhof.example',
      },
      {
        key: 'mail-jobs',
        inbox: 'jobs',
        name: 'jobs@tannhof.example',
        type: 'MAIL',
        configuration: 'NYLAS_MAIL',
        address: 'jobs@tannhof.example',
      },
      { key: 'sms', inbox: 'delivery', name: 'Liefer-SMS', type: 'SMS', address: '+491713920000' },
      { key: 'instagram', inbox: 'service', name: '@tannhof.moebel', type: 'INSTAGRAM' },
      { key: 'facebook', inbox: 'service', name: 'Tannhof Möbel', type: 'FACEBOOK_MESSENGER' },
      { key: 'google', inbox: 'hamburg', name: 'Tannhof Haus Hamburg', type: 'GOOGLE_BUSINESS_MESSAGING' },
      { key: 'telegram', inbox: 'leipzig', name: 'Tannhof Leipzig', type: 'TELEGRAM' },
      { key: 'livechat', inbox: 'service', name: 'tannhof.example', type: 'LIVE_CHAT' },
      { key: 'other', inbox: 'service', name: 'Kontaktformular', type: 'OTHER' },
    ],
    folders: ['Anliegen', 'Vertrieb'],
    labels: [
      { name: 'Reklamation', color: '#D64545', folder: 'Anliegen' },
      { name: 'Lieferung', color: '#2B7BBB', folder: 'Anliegen' },
      { name: 'Termin', color: '#7A5AF8', folder: 'Anliegen' },
      { name: 'Rechnung', color: '#C77700', folder: 'Anliegen' },
      { name: 'Ersatzteil', color: '#0E8A7D', folder: 'Anliegen' },
      { name: 'Angebot', color: '#2E9E5B', folder: 'Vertrieb' },
      { name: 'Stammkundin', color: '#B83280', folder: 'Vertrieb' },
      { name: 'Geschäftskunde', color: '#4A5568', folder: 'Vertrieb' },
      { name: 'Dringend', color: '#E5484D' },
      { name: 'Lob', color: '#F2B705' },
    ],
    lists: ['Newsletter', 'Stammkundschaft Hamburg', 'Architekturbüros', 'Wartet auf Sofa Halden', 'Pflege-Abo Holzöl'],
    colleagues: [
      { ...demoPeople.everywhere, role: 'ADMIN', picture: true, language: 'EN' },
      { ...demoPeople.supervisor, role: 'SUPERVISOR', picture: true },
      { ...demoPeople.user, role: 'USER', inboxes: ['service', 'hamburg', 'delivery'] },
      { firstName: 'Henrik', lastName: 'Claasen', role: 'ADMIN', picture: true },
      { firstName: 'Sabine', lastName: 'Thalbach', role: 'SUPERVISOR', picture: true },
      { firstName: 'Mehmet', lastName: 'Öztürk', role: 'SUPERVISOR', inboxes: ['delivery', 'service'], picture: true },
      { firstName: 'Franziska', lastName: 'Krüger', role: 'SUPERVISOR', inboxes: ['hamburg', 'service'] },
      { firstName: 'Jonas', lastName: 'Wiegand', role: 'SUPERVISOR', inboxes: ['leipzig', 'service'], picture: true },
      {
        firstName: 'Aylin',
        lastName: 'Demir',
        role: 'SUPERVISOR',
        inboxes: ['service', 'hamburg', 'invoices'],
        picture: true,
      },
      { firstName: 'Torben', lastName: 'Maaß', role: 'USER', inboxes: ['delivery'] },
      { firstName: 'Kerstin', lastName: 'Jahnke', role: 'SUPERVISOR', inboxes: ['invoices', 'business'] },
      { firstName: 'Malte', lastName: 'Sörensen', role: 'SUPERVISOR', inboxes: ['business', 'hamburg'], picture: true },
      { firstName: 'Nele', lastName: 'Brandt', role: 'USER', inboxes: ['service', 'hamburg'], picture: true },
      { firstName: 'Paul', lastName: 'Rother', role: 'USER', inboxes: ['leipzig'] },
      { firstName: 'Svetlana', lastName: 'Koch', role: 'SUPERVISOR', inboxes: ['leipzig', 'delivery'] },
      { firstName: 'Dominik', lastName: 'Haase', role: 'USER', inboxes: ['delivery', 'leipzig'], picture: true },
      { firstName: 'Greta', lastName: 'Lindemann', role: 'SUPERVISOR', inboxes: ['service', 'jobs'] },
      { firstName: 'Oskar', lastName: 'Ziegler', role: 'USER', inboxes: ['hamburg'] },
      {
        firstName: 'Yasmin',
        lastName: 'El-Sayed',
        role: 'SUPERVISOR',
        inboxes: ['service', 'business'],
        picture: true,
      },
      { firstName: 'Ralf', lastName: 'Dettmer', role: 'USER', inboxes: ['delivery'] },
      { firstName: 'Carla', lastName: 'von der Heide', role: 'SUPERVISOR', inboxes: ['business', 'invoices'] },
      { firstName: 'Tim', lastName: 'Nowak', role: 'USER', inboxes: ['service', 'leipzig'] },
      { firstName: 'Birgit', lastName: 'Schönfeld', role: 'SUPERVISOR', inboxes: ['invoices'], picture: true },
      { firstName: 'Luan', lastName: 'Krasniqi', role: 'USER', inboxes: ['delivery', 'hamburg'] },
      { firstName: 'Hannah', lastName: 'Weiß', role: 'SUPERVISOR', inboxes: ['service', 'hamburg', 'leipzig'] },
      { firstName: 'Erik', lastName: 'Pohl', role: 'USER', inboxes: ['leipzig', 'delivery'] },
    ],
    contacts: 405,
    conversations: 290,
  },
  {
    key: 'living',
    name: 'Tannhof Living UK',
    domain: 'tannhof-living.example',
    language: 'en',
    inboxes: [
      { key: 'service', name: 'Customer Care' },
      { key: 'showroom', name: 'London Showroom' },
      { key: 'delivery', name: 'Deliveries' },
    ],
    channels: [
      {
        key: 'wa',
        inbox: 'service',
        name: 'Customer Care WhatsApp',
        type: 'WHATS_APP',
        configuration: 'WHATS_APP_CLOUD_DIRECT',
        address: '+442079460110',
      },
      {
        key: 'wa-showroom',
        inbox: 'showroom',
        name: 'Showroom WhatsApp',
        type: 'WHATS_APP',
        configuration: 'WHATS_APP_CLOUD_DIRECT',
        address: '+442079460120',
      },
      {
        key: 'mail',
        inbox: 'service',
        name: 'hello@tannhof-living.example',
        type: 'MAIL',
        configuration: 'NYLAS_MAIL',
        address: 'hello@tannhof-living.example',
      },
      { key: 'sms', inbox: 'delivery', name: 'Delivery texts', type: 'SMS', address: '+447700900199' },
      { key: 'instagram', inbox: 'showroom', name: '@tannhof.living', type: 'INSTAGRAM' },
      { key: 'facebook', inbox: 'service', name: 'Tannhof Living', type: 'FACEBOOK_MESSENGER' },
      { key: 'google', inbox: 'showroom', name: 'Tannhof Living Showroom', type: 'GOOGLE_BUSINESS_MESSAGING' },
      { key: 'livechat', inbox: 'service', name: 'tannhof-living.example', type: 'LIVE_CHAT' },
    ],
    folders: ['Topics'],
    labels: [
      { name: 'Damage', color: '#D64545', folder: 'Topics' },
      { name: 'Delivery', color: '#2B7BBB', folder: 'Topics' },
      { name: 'Appointment', color: '#7A5AF8', folder: 'Topics' },
      { name: 'Invoice', color: '#C77700', folder: 'Topics' },
      { name: 'Quote', color: '#2E9E5B' },
      { name: 'Trade', color: '#4A5568' },
      { name: 'Urgent', color: '#E5484D' },
    ],
    lists: ['Newsletter', 'Interior designers', 'Spring sale'],
    colleagues: [
      { ...demoPeople.everywhere, role: 'ADMIN', picture: true, language: 'EN' },
      { ...demoPeople.supervisor, role: 'SUPERVISOR', picture: true, language: 'EN' },
      { firstName: 'Oliver', lastName: 'Hartley', role: 'ADMIN', picture: true },
      { firstName: 'Priya', lastName: 'Raman', role: 'SUPERVISOR', picture: true },
      { firstName: 'Callum', lastName: 'Fraser', role: 'SUPERVISOR', inboxes: ['delivery', 'service'] },
      { firstName: 'Beatrice', lastName: 'Okafor', role: 'SUPERVISOR', picture: true },
      { firstName: 'Tom', lastName: 'Whitcombe', role: 'USER', inboxes: ['showroom'] },
      { firstName: 'Isla', lastName: 'Mackenzie', role: 'USER', inboxes: ['service', 'showroom'], picture: true },
      { firstName: 'Rhys', lastName: 'Bevan', role: 'USER', inboxes: ['delivery'] },
      { firstName: 'Amelia', lastName: 'Stone', role: 'SUPERVISOR', inboxes: ['service'] },
      { firstName: 'Dev', lastName: 'Chaudhary', role: 'USER', inboxes: ['delivery', 'service'] },
    ],
    contacts: 127,
    conversations: 80,
  },
  {
    key: 'anders',
    name: 'Polsterei Anders',
    domain: 'polsterei-anders.example',
    language: 'de',
    inboxes: [
      { key: 'service', name: 'Anfragen' },
      { key: 'workshop', name: 'Werkstatt' },
    ],
    channels: [
      {
        key: 'wa',
        inbox: 'service',
        name: 'Polsterei WhatsApp',
        type: 'WHATS_APP',
        configuration: 'WHATS_APP_CLOUD_DIRECT',
        address: '+494066969150',
      },
      {
        key: 'mail',
        inbox: 'workshop',
        name: 'werkstatt@polsterei-anders.example',
        type: 'MAIL',
        configuration: 'NYLAS_MAIL',
        address: 'werkstatt@polsterei-anders.example',
      },
      { key: 'telegram', inbox: 'service', name: 'Polsterei Anders', type: 'TELEGRAM' },
    ],
    folders: [],
    labels: [
      { name: 'Kostenvoranschlag', color: '#2E9E5B' },
      { name: 'Abholung', color: '#2B7BBB' },
      { name: 'Stoffmuster', color: '#B83280' },
      { name: 'Dringend', color: '#E5484D' },
    ],
    lists: ['Stammkundschaft', 'Gastronomie'],
    colleagues: [
      { ...demoPeople.everywhere, role: 'SUPERVISOR', picture: true, language: 'EN' },
      { firstName: 'Ingo', lastName: 'Anders', role: 'ADMIN', picture: true },
      { firstName: 'Marlies', lastName: 'Anders', role: 'SUPERVISOR' },
      { firstName: 'Kamil', lastName: 'Wójcik', role: 'USER', inboxes: ['workshop'], picture: true },
      { firstName: 'Sophie', lastName: 'Lauterbach', role: 'SUPERVISOR' },
      { firstName: 'Uwe', lastName: 'Behnke', role: 'USER', inboxes: ['workshop'] },
    ],
    contacts: 49,
    conversations: 30,
  },
];
