/** An entry of the signed-in person, as the platform has it. */
export type Arrival = { id: string; text: string; fileNames: readonly string[]; at: string };

type Sent = { id: string; text: string; files: readonly { name: string }[]; after: string };

const isSame = ({ text, files }: Sent, arrival: Arrival) =>
  text.trim()
    ? arrival.text.trim() === text.trim()
    : !arrival.text && files.some(({ name }) => arrival.fileNames.includes(name));

/**
 * Which of the messages on their way are there by now: the id of each with that of its entry. An entry that was there
 * before the press is another one, and each counts for one message: the same words can be sent twice.
 */
export function matchArrivals(sendings: readonly Sent[], arrivals: readonly Arrival[]): Map<string, string> {
  const left = [...arrivals].sort((a, b) => Date.parse(a.at) - Date.parse(b.at));
  const found = new Map<string, string>();
  for (const sending of sendings) {
    const index = left.findIndex((one) => Date.parse(one.at) > Date.parse(sending.after) && isSame(sending, one));
    const [arrival] = index < 0 ? [] : left.splice(index, 1);
    if (arrival) found.set(sending.id, arrival.id);
  }
  return found;
}
