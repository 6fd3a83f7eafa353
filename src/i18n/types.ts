import type { de } from './tables/de';

/** All languages have the same keys as the German table. */
export type TranslationTable = typeof de;

type Name<Node> = keyof Node & (string | number);
type Path<Node> = { [N in Name<Node>]: Node[N] extends string ? `${N}` : `${N}.${Path<Node[N]>}` }[Name<Node>];

export type TextKey = Path<TranslationTable>;

/** Keys that are in no table, or only for some numbers. A missing text is made from the key itself. */
export type OpenKey =
  | 'lightbox.actions.download'
  | `teamChat.shareMessageModal.${string}`
  | `onboarding.${'carousel' | 'screens'}.${string}.${'title' | 'description'}`;

export type Lookup = (key: TextKey | OpenKey) => string;

/** A count can also be a text, such as "99+". */
export type Count = number | string;
