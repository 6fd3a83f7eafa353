import { format } from '../format';
import type { Lookup } from '../types';

export const reviews = (t: Lookup) => ({
  title: () => t('reviews.title'),
  empty: {
    title: () => t('reviews.empty.title'),
    description: () => t('reviews.empty.description'),
  },
  reply: {
    delete: () => t('reviews.reply.delete'),
    alert: {
      title: () => t('reviews.reply.alert.title'),
      description: () => t('reviews.reply.alert.description'),
      delete: () => t('reviews.reply.alert.delete'),
      cancel: () => t('reviews.reply.alert.cancel'),
    },
  },
  seeMore: () => t('reviews.see_more'),
  date: (date: string) => format(t('reviews.date'), [date]),
  sendReply: () => t('reviews.send_reply'),
  toConversation: () => t('reviews.to_conversation'),
  all: () => t('reviews.all'),
  withAnswer: () => t('reviews.withAnswer'),
  withoutAnswer: () => t('reviews.withoutAnswer'),
  private: () => t('reviews.private'),
});

export const reviewConfigDialog = (t: Lookup) => ({
  reviews: () => t('reviewConfigDialog.reviews'),
  title: () => t('reviewConfigDialog.title'),
  dialogTitle: () => t('reviewConfigDialog.dialogTitle'),
  newTitle: () => t('reviewConfigDialog.newTitle'),
  applyConfig: () => t('reviewConfigDialog.apply_config'),
  allReviews: () => t('reviewConfigDialog.all_reviews'),
  empty: {
    title: () => t('reviewConfigDialog.empty.title'),
    description: () => t('reviewConfigDialog.empty.description'),
  },
});
