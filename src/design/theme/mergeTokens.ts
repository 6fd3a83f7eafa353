const isTable = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

/**
 * Replaces the built-in values by the stored ones. Values that are missing or
 * damaged in the stored record stay as built in.
 */
export function mergeTokens<Tokens extends object>(builtIn: Tokens, stored: unknown): Tokens {
  if (!isTable(stored)) return builtIn;
  const merged = Object.entries(builtIn).map(([key, value]) => {
    const other = Object.hasOwn(stored, key) ? stored[key] : undefined;
    if (isTable(value)) return [key, mergeTokens(value, other)];
    return [key, typeof other === typeof value ? other : value];
  });
  return Object.fromEntries(merged) as Tokens;
}
