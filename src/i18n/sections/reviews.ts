/*
 * Turns the lookup `t` into the texts for the list of reviews, replying to them and the dialog
 * that configures them.
 */
import { format } from '../format';
import { texts } from '../texts';
import type { Lookup } from '../types';

export const reviews = (t: Lookup) => ({
  ...texts(t, 'reviews', [
    'title',
    'detail_title',
    'see_more',
    'send_reply',
    'to_conversation',
    'all',
    'withAnswer',
    'withoutAnswer',
    'private',
  ]),
  empty: texts(t, 'reviews.empty', ['title', 'description']),
  reply: {
    delete: () => t('reviews.reply.delete'),
    alert: texts(t, 'reviews.reply.alert', ['title', 'description', 'delete', 'cancel']),
  },
  // Expects a date that is already readable text; `format` only puts it into the sentence.
  date: (date: string) => format(t('reviews.date'), [date]),
});

export const reviewConfigDialog = (t: Lookup) => ({
  ...texts(t, 'reviewConfigDialog', ['reviews', 'title', 'dialogTitle', 'newTitle', 'apply_config', 'all_reviews']),
  empty: texts(t, 'reviewConfigDialog.empty', ['title', 'description']),
});
