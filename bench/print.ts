/**
 * Prints measured values as a table and compares each with its upper limit.
 */
export type Result = { name: string; value: number; limit: number; unit: string };

/**
 * For display only: 2.204 with a limit of 2.2 appears as 2.2 but does not hold.
 */
const round = (value: number) => `${Math.round(value * 100) / 100}`;

/** Prints the results. Returns whether all are within their limits. */
export function print(results: Result[]) {
  console.log(`\n${'Measure'.padEnd(44)}${'Result'.padStart(9)}${'Limit'.padStart(9)}`);
  for (const { name, value, limit, unit } of results)
    console.log(
      `${name.padEnd(44)}${round(value).padStart(9)}${round(limit).padStart(9)}  ${unit.padEnd(8)}${value <= limit ? 'holds' : 'DOES NOT HOLD'}`,
    );
  return results.every(({ value, limit }) => value <= limit);
}
