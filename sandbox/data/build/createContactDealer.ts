import type { ContactHandle } from '../../../src/model/contact';
import type { MessageChannel } from '../../../src/model/conversation';
import { toHandleType } from '../toHandleType';
import type { ContactRecord } from '../world';
import { addHandle } from './buildContacts';
import type { Plan } from './planConversations';
import type { Scaffold } from './scaffold';

type Chosen = { contact: ContactRecord; handle: ContactHandle };

/** Adds the sender of a spam message: a contact without a name. */
function addStranger(scaffold: Scaffold, channel: MessageChannel): Chosen {
  const id = scaffold.world.nextId('contact');
  const nobody = { firstName: null, lastName: null, gender: null, profileImageUrl: null };
  const contact: ContactRecord = { id, ...nobody, handles: [], attributes: [], listIds: [] };
  scaffold.workspace.contacts.set(id, contact);
  const handle = addHandle(scaffold, contact, toHandleType(channel.type));
  if (handle.username) handle.username = `bulk.offers${id.slice(-2)}`;
  if (handle.email) {
    const name = scaffold.random.pick(['info', 'sales', 'promo', 'noreply', 'amy']);
    handle.email = `${name}${id.slice(-2)}@bulk-offers.example`;
  }
  return { contact, handle };
}

/** Chooses the contact of each conversation, and the handle with which they write. */
export function createContactDealer(scaffold: Scaffold) {
  const { workspace, random } = scaffold;
  // Leave some contacts without a conversation.
  const contacts = [...workspace.contacts.values()];
  const deal = random.deck(contacts.slice(0, Math.ceil(contacts.length * 0.62)));
  const taken = new Set<string>();

  return ({ channel, entries, ending }: Plan): Chosen => {
    if (ending === 'spam') return addStranger(scaffold, channel);
    const type = toHandleType(channel.type);
    for (let tries = 0; ; tries++) {
      const contact = deal();
      // The texts for very long conversations are in German.
      if (entries > 0 && contact.language !== 'de') continue;
      const handle = contact.handles.find((one) => one.type === type) ?? addHandle(scaffold, contact, type);
      const key = `${handle.id} ${channel.id}`;
      // A contact has only one conversation on a chat channel, but several mail conversations. The large demo data has
      // too few contacts for that: after many tries a second conversation is allowed.
      if (taken.has(key) && channel.type !== 'MAIL' && tries < 500) continue;
      taken.add(key);
      return { contact, handle };
    }
  };
}
