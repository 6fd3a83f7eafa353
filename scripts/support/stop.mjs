/** Prints what is wrong and ends the program with an error. */
export function stop(message) {
  console.error(`\n${message}`);
  process.exit(1);
}
