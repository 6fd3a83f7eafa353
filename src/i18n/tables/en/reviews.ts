/*
 * Supplies the English texts for reading, filtering and answering reviews and for choosing a
 * review profile. Having no reviews at all and having none that match the filters are worded
 * separately, so the caller must tell the two cases apart.
 */
import type { reviewsTexts as german } from '../de/reviews';

/**
 * Punctuation around a slot belongs to the string: 4.5 in reviews_average gives "(Ø 4.5 stars)",
 * so pass the bare number. "Delete reply" is stored both in reply.delete and in delete_reply, and
 * the two must be edited together to stay alike. The confirmation under reply.alert has its own
 * shorter "Delete" button text.
 */
export const reviewsTexts: typeof german = {
  reviews: {
    title: 'Reviews',
    detail_title: 'Review',
    reviews_count: '{0} reviews',
    reviews_average: '(Ø {0} stars)',
    no_reviews_title: 'No reviews yet',
    empty: {
      title: 'No reviews found',
      description: 'Unfortunately we could not find a review for this.',
    },
    reply: {
      delete: 'Delete reply',
      alert: {
        title: 'Are you sure you want to delete the reply?',
        description: 'This step cannot be undone.',
        delete: 'Delete',
        cancel: 'Cancel',
      },
    },
    no_reviews_description: 'As soon as someone reviews you, you can read and answer it here.',
    no_filtered_reviews_title: 'No reviews found',
    no_filtered_reviews_description: 'No review matches your filters.',
    see_more: 'See more',
    date: 'from the {0}',
    option_stars_count: '{0} stars',
    option_all_stars: 'All stars',
    reply_title: 'Your reply',
    send_reply: 'Reply',
    discard_reply: 'Discard',
    delete_reply: 'Delete reply',
    reply_placeholder: 'Write a reply',
    detail_title_response: 'Reply to the review',
    to_conversation: 'To the conversation',
    all: 'All',
    withAnswer: 'Replied',
    withoutAnswer: 'Not replied',
    private: 'This review is not public',
  },
  reviewConfigDialog: {
    reviews: 'Reviews',
    title: 'Select',
    dialogTitle: 'Review profile',
    newTitle: 'Select review profile',
    apply_config: 'Save',
    all_reviews: 'All reviews',
    empty: {
      title: 'No search result',
      description: 'Unfortunately, we cannot find the review profile you are looking for.',
    },
  },
};
