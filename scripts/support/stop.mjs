/** One clear line with the way out, and a failing exit status. */
export function stop(message) {
  console.error(`\n${message}`);
  process.exit(1);
}
