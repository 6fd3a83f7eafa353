/** Use as the last case of a `switch` over a union: the type checker reports an error if a case is missing. */
export function assertUnreachable(_value: never): never {
  throw new Error("Didn't expect to get here");
}
