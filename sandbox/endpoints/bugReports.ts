/*
 * Answers the app's bug report form by reading its fields and looking up the files and members it
 * names. The chosen category decides which further fields are read.
 */
import { BugReportCategories } from '../../src/model/bugReport';
import { ConversationType } from '../../src/model/conversation';
import type { Endpoints } from '../server/api';
import { Refusal } from '../server/Refusal';
import { findFile, findMember } from './find';

/** Checks bug reports but does not store them. */
export const bugReports: Endpoints = (api) => {
  api.post('/v2/bug-reports', (call) => {
    const { fields } = call;
    // Exactly 80 characters are enough, 79 are refused. Spaces count, and an emoji can count as
    // two or more.
    if (!fields.text('title') || fields.text('description').length < 80)
      throw new Refusal(400, 'A report has a title and at least 80 characters of description');
    for (const id of fields.texts('bugReportAttachmentIds')) findFile(call, id);

    const data = fields.fields('categoryData');
    const category = data.oneOf('category', Object.values(BugReportCategories));
    // Called for the check alone, so the result is dropped.
    if (category === 'MESSAGING') data.oneOf('channelId', Object.values(ConversationType));
    if (category === 'MESSAGING_SETUP') data.oneOf('channelType', Object.values(ConversationType));
    if (category === 'NOTIFICATIONS') {
      data.texts('channels');
      for (const id of data.texts('userIds')) findMember(call, id);
    }
    return undefined;
  });
};
