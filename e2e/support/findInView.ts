import { getTextsInView } from './getTextsInView';
import { page } from './inbox';

/**
 * Returns one of the texts that is in the middle of the screen. It skips short ones, those with several lines, and those
 * that are repeated nearby, since the tests have to find the same element again by its text.
 */
export async function findInView(texts: string[]) {
  const inView = await getTextsInView(page);
  const isOnly = (text: string, place: number) =>
    texts.slice(Math.max(0, place - 60), place + 60).filter((one) => one === text).length === 1;
  const found = texts.find((text, place) => /^.{6,}$/.test(text) && inView.includes(text) && isOnly(text, place));
  if (!found) throw new Error('None of the messages is in view');
  return found;
}
