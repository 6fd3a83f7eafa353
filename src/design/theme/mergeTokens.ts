const isTable = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

/** Stored tokens over the built-in ones. What is new since the record was written, or is damaged there, stays built-in. */
export function mergeTokens<Tokens extends object>(builtIn: Tokens, stored: unknown): Tokens {
  if (!isTable(stored)) return builtIn;
  const merged = Object.entries(builtIn).map(([key, value]) => {
    const other = Object.hasOwn(stored, key) ? stored[key] : undefined;
    if (isTable(value)) return [key, mergeTokens(value, other)];
    return [key, typeof other === typeof value ? other : value];
  });
  return Object.fromEntries(merged) as Tokens;
}
