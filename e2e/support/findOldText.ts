/** One of the oldest texts, which no other text contains. The texts are in the order in which they were written. */
export function findOldText(texts: string[]) {
  const old = texts
    .slice(0, texts.length / 3)
    .find((text) => /^[\w ,.]{15,60}$/.test(text) && texts.filter((one) => one.includes(text)).length === 1);
  if (!old) throw new Error('No old message has a text of its own');
  return old;
}
