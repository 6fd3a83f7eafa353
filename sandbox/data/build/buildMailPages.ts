/*
 * Gives each sender in the page material a contact and one conversation made of received mails.
 * The contact comes first, since the conversation needs its handle, and the timeline comes before
 * the record, which takes its last activity from it. A workspace without a mail channel is left as
 * it is.
 */
import type { TimelineMail } from '../../../src/model/timeline';
import { addContact } from '../changes/contactChanges';
import { newConversation } from '../conversations';
import { addDemoFile } from '../files/addDemoFile';
import { toLastActivity } from '../lastActivity';
import { pages } from '../material/mailPages';
import { addMailPage } from './addMailPage';
import { DAY, HOUR, type Scaffold, toTime } from './scaffold';
import { toWakingHours } from './toWakingHours';

/** Adds mails with an HTML layout: newsletters, orders and a malicious one. */
export function buildMailPages(scaffold: Scaffold) {
  const { world, workspace, channelIds, now } = scaffold;
  const channel = workspace.channels.get(channelIds.get('mail') ?? '');
  if (!channel) return;
  pages.forEach(({ from, address, mails }, place) => {
    // The first word becomes the first name and the rest the last name, which stays empty for a
    // sender of one word.
    const [firstName = '', ...rest] = from.split(' ');
    const contact = addContact(world, workspace, {
      firstName,
      lastName: rest.join(' '),
      addresses: [{ type: 'MAIL', email: address }],
    });
    const [handle] = contact.handles;
    const id = world.nextId('conversation');
    const timeline = mails.map(({ subject, text, html }, index): TimelineMail => {
      // The last mail is the newest and the others lie six days apart. For place 1 with three
      // mails that is 8 hours ago, and 6 and 12 days before that, until toWakingHours adjusts
      // them.
      const timestamp = toTime(
        toWakingHours(now - (mails.length - 1 - index) * 6 * DAY - (place * 5 + 3) * HOUR, 'customer'),
      );
      const photo = addDemoFile(workspace, { id: world.nextId('file'), name: 'holz.png', createdAt: timestamp });
      // The address of the photo is known only once the file is added, so the placeholder is
      // replaced here. A mail without HTML gets no page.
      const page = html && addMailPage(scaffold, timestamp, () => html.replaceAll('{photo}', photo.fileUrl));
      return {
        timelineType: 'MAIL',
        id: world.nextId('message'),
        timestamp,
        subject,
        excerpt: text,
        text,
        htmlUrl: page ? page.fileUrl : '',
        attachments: [],
        deliveryStatus: 'READ',
        readStatus: 'READ',
        messageSource: 'INBOUND',
      };
    });
    if (handle) handle.hasConversation = true;
    workspace.timelines.set(id, timeline);
    // All these mails are inbound and none is answered, so the customer has been waiting since the
    // first one.
    const conversation = newConversation({
      id,
      type: 'MAIL',
      inboxId: channel.inboxId,
      channelId: channel.id,
      contactId: contact.id,
      contactHandleId: handle?.id ?? '',
      lastActivity: toLastActivity(timeline) ?? { type: 'MESSAGE', sentAt: toTime(now) },
      waitingSince: timeline[0]?.timestamp ?? null,
      mailSubject: mails[0]?.subject ?? null,
    });
    workspace.conversations.set(id, conversation);
  });
}
