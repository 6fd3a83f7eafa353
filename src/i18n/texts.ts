import type { Lookup, OpenKey, TextKey } from './types';

type CamelCase<Name extends string> = Name extends `${infer Head}_${infer Tail}`
  ? `${Head}${Capitalize<CamelCase<Tail>>}`
  : Name;

/** What follows the path in each key that begins with it. */
type NameOn<Path extends string, Key = TextKey | OpenKey> = Key extends `${Path}.${infer Name}` ? Name : never;

const toCamelCase = (name: string) => name.replace(/_(.)/g, (_, letter: string) => letter.toUpperCase());

/**
 * Creates a function for each of these texts, named like the last part of
 * its key: "export_chat" becomes `exportChat()`.
 */
export function texts<Path extends string, Name extends NameOn<Path>>(t: Lookup, path: Path, names: readonly Name[]) {
  const accessors = names.map((name) => [toCamelCase(name), () => t(`${path}.${name}` as TextKey)]);
  return Object.fromEntries(accessors) as { [Each in Name as CamelCase<Each>]: () => string };
}
