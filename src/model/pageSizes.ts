/** Conversations in a page of the inbox. */
export const CS_V4_DEFAULT_CONVERSATION_PAGE_SIZE = 15;
/** Entries in a page of a conversation's timeline, and campaigns in a page of their list. */
export const CS_V5_DEFAULT_SIZE_PER_PAGE = 20;
/** Entries in a page of any team-chat list. */
export const TC_V2_DEFAULT_SIZE_PER_PAGE = 15;
/** The largest page of such a list that the platform returns. */
export const TC_V2_LARGEST_PAGE = 100;
export const WF_RUNS_V1_DEFAULT_SIZE_PER_PAGE = 40;
