/*
 * Creates the contacts of a workspace, together with the attributes that describe them. The
 * attribute definitions come first, because each contact's values refer to their ids and options;
 * contact lists must already exist to be assigned. Names, gender and some gaps are left to chance,
 * while pictures, lists and many attribute values follow from the contact's index. Handles are
 * added to the finished record, which is then stored in the workspace.
 */
import type { ContactAttributeValue, ContactHandle } from '../../../src/model/contact';
import { addDemoFile } from '../files/addDemoFile';
import { englishNames, germanNames } from '../material/names';
import type { ContactRecord } from '../world';
import { createPhone } from './fictionalPhones';
import { DAY, MINUTE, type Scaffold, toTime } from './scaffold';
import { toAscii } from './toAscii';

const mailHosts = ['post.example', 'mail.example', 'web.example', 'nordmail.example', 'inbox.example'];

function buildAttributes({ world, workspace, company }: Scaffold) {
  const isGerman = company.language === 'de';
  const builtin = ['firstName', 'lastName', 'gender', 'mail', 'phone', 'igHandle'];
  const names = isGerman
    ? ['Vorname', 'Nachname', 'Geschlecht', 'E-Mail-Adresse', 'Telefon', 'Instagram']
    : ['First name', 'Last name', 'Gender', 'Email', 'Phone', 'Instagram'];
  // Built-in attributes have fixed ids such as "builtin-mail", while the others below get theirs
  // from the world's counter.
  builtin.forEach((key, index) => {
    const id = `builtin-${key}`;
    workspace.contactAttributes.set(id, { id, name: names[index] ?? key, type: 'BUILTIN', origin: { type: 'CUSTOM' } });
  });
  const add = (
    name: string,
    type: ContactAttributeValue['type'],
    { options, origin = 'CUSTOM' }: { options?: string[]; origin?: 'CUSTOM' | 'HUBSPOT' } = {},
  ) => {
    const id = world.nextId('attribute');
    const choices = options?.map((value) => ({ id: world.nextId('option'), value }));
    workspace.contactAttributes.set(id, {
      id,
      name,
      type,
      origin: { type: origin },
      ...(choices && { options: choices }),
    });
  };
  // The order of these calls matters: the map keeps it, and the first three after the built-in
  // attributes become the pinned ones.
  add(isGerman ? 'Kundennummer' : 'Customer number', 'TEXT');
  add(isGerman ? 'Lieblingsholz' : 'Favourite wood', 'SINGLE_SELECT', {
    options: isGerman ? ['Eiche', 'Esche', 'Nussbaum', 'Kirsche'] : ['Oak', 'Ash', 'Walnut', 'Cherry'],
  });
  add(isGerman ? 'Interessen' : 'Interests', 'MULTI_SELECT', {
    options: isGerman
      ? ['Sofas', 'Tische', 'Küche', 'Garten', 'Büro']
      : ['Sofas', 'Tables', 'Kitchen', 'Garden', 'Office'],
  });
  add(isGerman ? 'Geburtstag' : 'Birthday', 'DATEONLY');
  add(isGerman ? 'Letzter Besuch' : 'Last visit', 'DATETIME');
  add(isGerman ? 'Umsatz in €' : 'Revenue in £', 'NUMBER');
  add('Lifecycle stage', 'TEXT', { origin: 'HUBSPOT' });
  // The profile lists only pinned attributes. Here these are the built-in ones and three others.
  workspace.displayPreferences = [...workspace.contactAttributes.keys()].map((contactAttributeId, position) => ({
    contactAttributeId,
    pinned: position < builtin.length + 3,
    position,
  }));
}

function toAttributeValues({ workspace, random, now }: Scaffold, index: number): ContactAttributeValue[] {
  // Every fifth contact, at index 4, 9 and so on, has no values at all.
  if (index % 5 === 4) return [];
  const values: ContactAttributeValue[] = [];
  for (const { id, name, type, options = [] } of workspace.contactAttributes.values()) {
    if (type === 'BUILTIN') continue;
    const isFilled = random.chance(0.55);
    // Builds a value for each type and picks the one that fits. At index 3 the customer number is
    // K-40231; at index 1 the multi-select takes the option at position 2, since (1 + 2) % 3 is 0.
    // `|| 1` avoids a remainder by zero for attributes without options. The birthday is rounded
    // down to midnight UTC and lies at least 7,500 days back.
    const value = {
      TEXT: name === 'Lifecycle stage' ? 'customer' : `K-${40210 + index * 7}`,
      SINGLE_SELECT: options[index % (options.length || 1)]?.id ?? '',
      MULTI_SELECT: options.filter((_, position) => (index + position) % 3 === 0).map((option) => option.id),
      DATEONLY: toTime(Math.floor((now - (7_500 + ((index * 41) % 20_000)) * DAY) / DAY) * DAY),
      DATETIME: toTime(now - (3 + (index % 90)) * DAY - index * MINUTE),
      NUMBER: 180 + ((index * 7919) % 9200),
    }[type];
    if (isFilled) values.push({ attributeId: id, type, value });
  }
  return values;
}

/**
 * Adds the handle to the contact and also returns it. The first handle of a type becomes the
 * primary one, which is decided before the new one is in the list.
 */
export function addHandle(scaffold: Scaffold, contact: ContactRecord, type: ContactHandle['type']): ContactHandle {
  const { world, company } = scaffold;
  const id = world.nextId('handle');
  // Relies on ids having a number after the first hyphen. It spreads the mail hosts: number 7
  // gives position 2, "web.example".
  const number = Number(id.split('-')[1]);
  const name = `${toAscii(contact.firstName ?? '')}.${toAscii(contact.lastName ?? '')}`;
  // Instagram names have an underscore where the others have a dot: "anna_berg" instead of
  // "anna.berg".
  const username = type === 'INSTAGRAM' ? name.replace('.', '_') : name;
  const handle: ContactHandle = {
    id,
    contactId: contact.id,
    type,
    phone: type === 'PHONE' ? createPhone(world, company.language) : null,
    email: type === 'MAIL' ? `${name}@${mailHosts[number % mailHosts.length]}` : null,
    username: type === 'PHONE' || type === 'MAIL' ? null : username,
    hasConversation: false,
    primary: !contact.handles.some((one) => one.type === type),
  };
  contact.handles.push(handle);
  return handle;
}

export function buildContacts(scaffold: Scaffold, count: number) {
  const { world, workspace, company, random, now } = scaffold;
  buildAttributes(scaffold);
  const toDecks = (names: typeof germanNames) => ({
    FEMALE: random.deck(names.female),
    MALE: random.deck(names.male),
    last: random.deck(names.last),
  });
  // The decks are shared by all contacts of this call, one set for each language.
  const decks = { de: toDecks(germanNames), en: toDecks(englishNames) };
  const taken = new Set<string>();
  const lists = [...workspace.contactLists.keys()];
  for (let index = 0; index < count; index++) {
    const gender = random.chance(0.53) ? 'FEMALE' : 'MALE';
    // In a German company with the key "tannhof", the contacts at index 5, 13, 21 and so on speak
    // English. They also get English names.
    const language = company.language === 'en' || (company.key === 'tannhof' && index % 8 === 5) ? 'en' : 'de';
    const deck = decks[language];
    let firstName = deck[gender]();
    let lastName = deck.last();
    // Draws again while the full name is taken, but at most 20 times. With more contacts than
    // names the loop still ends, and a name then occurs twice.
    for (let tries = 0; taken.has(`${firstName} ${lastName}`) && tries < 20; tries++) {
      firstName = deck[gender]();
      lastName = deck.last();
    }
    taken.add(`${firstName} ${lastName}`);
    const id = world.nextId('contact');
    const picture =
      index % 4 === 1
        ? addDemoFile(workspace, {
            id: `face-${id}`,
            name: `${toAscii(firstName)}.png`,
            createdAt: toTime(now - 200 * DAY),
            look: 'portrait',
          })
        : null;
    // The gender is unknown at index 8, 25 and so on, although one was drawn to choose the first
    // name. Lists take every seventh contact, each with a different start: the first list those at
    // 0, 7 and 14, the second those at 4 and 11.
    const contact: ContactRecord = {
      id,
      firstName,
      lastName,
      gender: index % 17 === 8 ? null : gender,
      profileImageUrl: picture?.fileUrl ?? null,
      handles: [],
      attributes: toAttributeValues(scaffold, index),
      listIds: lists.filter((_, position) => (index + position * 3) % 7 === 0),
      language,
    };
    // Each contact has a phone number, and about 70 percent also have a mail address.
    addHandle(scaffold, contact, 'PHONE');
    if (random.chance(0.7)) addHandle(scaffold, contact, 'MAIL');
    workspace.contacts.set(id, contact);
  }
}
