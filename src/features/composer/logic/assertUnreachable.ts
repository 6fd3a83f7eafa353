/** Closes a choice over a closed set of kinds: the type checker refuses a kind that was forgotten. */
export function assertUnreachable(_value: never): never {
  throw new Error("Didn't expect to get here");
}
