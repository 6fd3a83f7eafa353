/*
 * Checks the exact type string that rows get from their content. The strings matter because rows
 * with equal ones share their views in the list.
 */
import type { TimelineObject } from '@/model/timeline';
import { getItemType } from './getItemType';

/**
 * Has 37 characters, so it is above the limit of 30 and gives `_LONG`.
 */
const LONG = 'a text of more than thirty characters';
/**
 * Without a `contentType`, the kind has to come from the file name.
 */
const jpg = { fileName: 'a.jpg' };
/**
 * Only the length counts, so empty objects will do. They stand in for reactions too.
 */
const buttons = (count: number) => Array.from({ length: count }, () => ({}));

// Some rows set two hints against each other: `video/mp4` wins over the name `a.jpg`, and
// `headerFormatType` wins over `a.pdf`. An empty list of attachments still adds
// `_ATTACHMENTS_SINGLE`, but no kind of file.
test.each<[string, object]>([
  ['MESSAGE_PAYLOAD', { payload: 'Hello there!' }],
  ['MESSAGE_PAYLOAD_LONG_ATTACHMENTS_SINGLE_IMAGE', { payload: LONG, attachments: [jpg] }],
  ['MESSAGE_ATTACHMENTS_SINGLE_VIDEO', { attachments: [{ contentType: 'video/mp4', fileName: 'a.jpg' }] }],
  ['MESSAGE_ATTACHMENTS_SINGLE', { payload: '', attachments: [] }],
  ['MESSAGE_ATTACHMENTS_MULTIPLE_FOOTER_LONG', { attachments: [jpg, jpg], footer: LONG }],
  [
    'MESSAGE_WHATS_APP_INTERACTIVE_WHATS_APP_HEADER_PAYLOAD_WHATS_APP_BUTTONS_BUTTONS_LONG_3_MESSAGE_PAYLOAD',
    { timelineType: 'MESSAGE_WHATS_APP_QUICK_REPLY', headerPayload: 'Your order', buttons: buttons(3), payload: 'Hi' },
  ],
  [
    'MESSAGE_WHATS_APP_INTERACTIVE_WHATS_APP_HEADER_ATTACHMENT_IMAGE_WHATS_APP_BUTTONS_BUTTONS_MESSAGE_PAYLOAD',
    {
      timelineType: 'MESSAGE_WHATS_APP_INTERACTIVE',
      headerAttachment: { fileName: 'a.pdf' },
      headerFormatType: 'IMAGE',
      buttons: buttons(1),
      payload: 'Hi',
    },
  ],
  [
    'MESSAGE_WHATS_APP_LIST_MESSAGE_PAYLOAD_SECTION_BUTTON',
    { timelineType: 'MESSAGE_WHATS_APP_LIST', payload: 'Hi', listButtonTitle: 'Choose' },
  ],
  ['NOTE_LONG_REACTIONS_LONG', { timelineType: 'NOTE', content: LONG, reactions: buttons(4) }],
  ['MAIL_EXCERPT_SUBJECT', { timelineType: 'MAIL', excerpt: 'Hi', subject: 'Offer' }],
  ['ACTIVITY_LOG', { timelineType: 'OPT_IN_OUT' }],
  ['MESSAGE_WHATS_APP_AD', { timelineType: 'MESSAGE_WHATS_APP_AD', payload: 'Hi' }],
])('the type of a row: %s', (type, entry) => {
  expect(getItemType({ timelineType: 'MESSAGE', ...entry } as TimelineObject)).toBe(type);
});
