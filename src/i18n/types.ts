import type { de } from './tables/de';

/** Every language holds the keys of the German table. */
export type TranslationTable = typeof de;

type Name<Node> = keyof Node & (string | number);
type Path<Node> = { [N in Name<Node>]: Node[N] extends string ? `${N}` : `${N}.${Path<Node[N]>}` }[Name<Node>];

export type TextKey = Path<TranslationTable>;

/** Keys that no table holds, or only for some numbers: the lookup answers with words made from the key. */
export type OpenKey =
  | 'lightbox.actions.download'
  | `teamChat.shareMessageModal.${string}`
  | `onboarding.${'carousel' | 'screens'}.${string}.${'title' | 'description'}`;

export type Lookup = (key: TextKey | OpenKey) => string;

/** A count may also arrive cut off, as "99+". */
export type Count = number | string;
