/** The types of a message's header. */
export const headerFormatTypes = { text: 'TEXT', image: 'IMAGE', document: 'DOCUMENT', video: 'VIDEO' } as const;
export type HeaderFormatType = (typeof headerFormatTypes)[keyof typeof headerFormatTypes];

/** The types of a message's buttons. "LIST" opens a sheet with rows. */
export const interactiveButtonTypes = {
  url: 'URL',
  phone: 'PHONE_NUMBER',
  quick: 'QUICK_REPLY',
  list: 'LIST',
  dynamicUrl: 'DYNAMIC_URL',
} as const;
export type InteractiveButtonType = (typeof interactiveButtonTypes)[keyof typeof interactiveButtonTypes];
