/*
 * Tests playing and recording voice messages in a conversation that starts with two sound files
 * from the customer. Sounds created by the page are not in its document, so `keepSounds` wraps the
 * `Audio` constructor and `getSounds` reads their state from there. Playback is checked on these
 * objects and on the buttons. For recordings, `replaceMicrophone` substitutes a generated tone
 * whose tracks show whether the microphone is still in use.
 */
import { expectSoon } from './support/expectSoon';
import {
  beginWith,
  customerSendsFiles,
  getCustomerName,
  getSentMessages,
  openConversation,
  page,
  sandbox,
  stage,
} from './support/inbox';
import { field, leave, openChat, pickedFiles, press } from './support/screen';

const SOUNDS = 'GET /files/*.wav*';

/**
 * Kept so that a test can leave the conversation and find it again by the customer's name.
 */
let customer: string;
beginWith(() => {
  const { id, contactId } = customerSendsFiles(['first.wav', 'second.wav']);
  customer = getCustomerName(contactId);
  return openConversation(id);
});
beforeEach(async () => {
  // Has to run before a player is pressed, because sounds created earlier are not collected.
  await keepSounds();
  await players().nth(1).waitFor();
});

/** Collects the sounds that the page creates, because they are not part of its document. */
const keepSounds = () =>
  page.evaluate(`{
    const Original = window.Audio;
    window.sounds = [];
    window.Audio = function (address) {
      const sound = new Original(address);
      window.sounds.push(sound);
      return sound;
    };
  }`);
/**
 * Plain values are copied out of the page, since the audio elements themselves cannot be passed to
 * the test.
 */
type Sound = { src: string; paused: boolean; currentTime: number; duration: number; playbackRate: number };
const getSounds = () =>
  page.evaluate<Sound[]>(`window.sounds.map(({ src, paused, currentTime, duration, playbackRate }) =>
    ({ src, paused, currentTime, duration, playbackRate }))`);

/**
 * The label changes with the state, so both names are matched. With "Play" alone, a playing
 * message would drop out and shift the positions.
 */
const players = () => page.getByRole('button', { name: /^(Play|Pause)$/ });
/**
 * Counts from the end, where the files sent last are. After a third file arrives, "second"
 * therefore means the third one.
 */
const player = (place: 'first' | 'second') => (place === 'first' ? players().nth(-2) : players().last());
const speed = () => page.getByRole('button', { name: /^[\d.]+x$/ }).nth(-2);
const waves = () => page.getByRole('progressbar').nth(-2);
/**
 * Matches a single digit for the minutes. This fixed form lets `areMeasured` compare the lengths
 * as text, where "0:04" is greater than "0:03".
 */
const lengths = () => page.getByText(/^\d:\d\d$/);

/** Whether the app has measured the sounds. They last at least four seconds; before, it shows "0:00". */
const areMeasured = async () => (await lengths().allInnerTexts()).slice(-2).every((length) => length > '0:03');
/**
 * Returns a function for `expectSoon` to repeat. `place` counts sounds in the order of their
 * creation, -1 being the newest, and a sound that does not exist yet counts as 0 seconds.
 */
const isPlaying = (place: number, from: number) => async () => ((await getSounds()).at(place)?.currentTime ?? 0) > from;

test('only one voice message plays at a time, with its own speed and position, until the screen is closed', async () => {
  await expectSoon(areMeasured, true);

  await field().focus();
  // One click raises the speed of the first message from 1 to 1.5. The second must still play at 1
  // later.
  await speed().click();
  await player('first').click();
  // One can go on writing while listening.
  expect(await field().evaluate((one) => one === document.activeElement)).toBe(true);
  await expectSoon(isPlaying(0, 0.2), true);
  expect(await player('first').getAttribute('aria-label')).toBe('Pause');
  // The array must have exactly one entry, so this also proves that no sound was created for the
  // other message.
  expect(await getSounds()).toMatchObject([{ playbackRate: 1.5, paused: false }]);

  const { x, y, width, height } = (await waves().boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  // Drags from 20% to 50% of the wave, in several moves as a finger would make.
  await page.mouse.move(x + width * 0.2, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + width * 0.5, y + height / 2, { steps: 4 });
  // A long press usually opens the menu of the message. It must not do so here.
  await page.waitForTimeout(700);
  await page.mouse.up();
  const [{ currentTime, duration } = { currentTime: 0, duration: 1 }] = await getSounds();
  // The range leaves room for playing on after the drag. If a sound of 4 seconds runs at 1.5x
  // during the wait of 0.7 seconds, it gains about 0.26 and stands near 0.76.
  expect(currentTime / duration).toBeGreaterThan(0.45);
  expect(currentTime / duration).toBeLessThan(0.95);

  await player('second').click();
  await expectSoon(isPlaying(1, 0.1), true);
  expect(await player('first').getAttribute('aria-label')).toBe('Play');
  expect(await getSounds()).toMatchObject([{ paused: true }, { paused: false, playbackRate: 1 }]);

  const address = page.url();
  await leave();
  await expectSoon(async () => (await getSounds()).every(({ paused }) => paused), true);

  // The lengths are stored on the device, so they must not be loaded again.
  sandbox.control.fault({ request: SOUNDS, status: 500, times: 50 });
  // Loads the page anew, which drops the wrapped constructor and its list. From here on only the
  // screen can be checked, not `getSounds`.
  await page.goto(address);
  await players().nth(1).waitFor();
  await expectSoon(areMeasured, true);
  expect(stage.errors).toEqual([]);
});

test('a voice message that does not load is disabled until the conversation is opened again', async () => {
  const { control } = sandbox;
  await expectSoon(areMeasured, true);
  // Set only after the lengths are known, so that it is the playing that fails and not the
  // measuring.
  control.fault({ request: SOUNDS, status: 500, times: 50 });
  await player('second').click();
  await expectSoon(() => player('second').isDisabled(), true);
  expect(await player('first').isDisabled()).toBe(false);

  control.clearFaults();
  await leave();
  // Opening the conversation again must give the player a new chance, now that the fault is gone.
  await openChat(customer);
  await expectSoon(() => player('second').isEnabled(), true);
  await player('second').click();
  await expectSoon(isPlaying(-1, 0.1), true);
});

test('hours of silence, which can come in a small file, are not unpacked to be measured, but play', async () => {
  await expectSoon(areMeasured, true);
  // Every media element now claims to last 7200 seconds, two hours, and unpacking is only counted.
  // The two first files were measured before, so they do not add to the number.
  await page.evaluate(`{
    window.unpacked = 0;
    OfflineAudioContext.prototype.decodeAudioData = async () => { window.unpacked++; };
    Object.defineProperty(HTMLMediaElement.prototype, 'duration', { value: 7200 });
  }`);
  // Taken before the file is sent, so that the wait below ends only when the new message is on the
  // screen.
  const before = await lengths().count();
  customerSendsFiles(['third.wav']);
  await expectSoon(() => lengths().count(), before + 1);
  await player('second').click();
  await expectSoon(isPlaying(-1, 0.5), true);
  expect(await page.evaluate('unpacked')).toBe(0);
});

/** Replaces the microphone by a tone. `isListening` tells whether a recording is still running, `unplug` ends it. */
const replaceMicrophone = () =>
  page.evaluate(`{
    const context = new AudioContext();
    const tone = context.createOscillator();
    const target = context.createMediaStreamDestination();
    tone.connect(target);
    tone.start();
    const streams = [];
    window.isListening = () => streams.some((stream) => stream.getTracks().some((track) => track.readyState === 'live'));
    window.unplug = () => streams.forEach((stream) => stream.getTracks().forEach((track) => track.stop()));
    navigator.mediaDevices.getUserMedia = async () => {
      streams.push(target.stream.clone());
      return streams.at(-1);
    };
  }`);
/**
 * True as long as any recording has a live track. Each recording gets a clone of the tone's
 * stream, so stopping one does not silence those that follow.
 */
const isListening = () => page.evaluate<boolean>('isListening()');

test('a recording is sent like a file, outlives a lost microphone, and turns it off when it is kept, discarded or abandoned', async () => {
  const composer = page.getByTestId('COMPOSER');
  const record = () => press('Record a voice message');
  const kept = pickedFiles();
  // Refuses access first, as a browser does when the user has blocked the microphone.
  // `replaceMicrophone` overwrites this function afterwards.
  await page.evaluate(
    `navigator.mediaDevices.getUserMedia = async () => { throw new DOMException('', 'NotAllowedError') }`,
  );
  await record();
  await page.getByText(/^The microphone is blocked/).waitFor();

  await replaceMicrophone();
  await field().fill('Hören Sie selbst');

  await record();
  // Waits for the first second, so that a recording is really under way when it is discarded.
  await composer.getByText('0:01').waitFor();
  await press('Discard the recording');
  await expectSoon(isListening, false);
  expect(await kept.count()).toBe(0);

  await record();
  await composer.getByText('0:01').waitFor();
  await press('Keep the recording');
  await kept.waitFor();
  // Keeping the recording must turn off the microphone and leave the typed text alone, because
  // both are sent as one message.
  expect([await isListening(), await field().inputValue()]).toEqual([false, 'Hören Sie selbst']);
  await press('Send');
  await expectSoon(() => getSentMessages().length, 1);
  expect(getSentMessages()[0]?.payload).toMatchObject({ payload: 'Hören Sie selbst', fileIds: [expect.any(String)] });

  await record();
  await composer.getByText('0:01').waitFor();
  // Ends the tracks from outside, as pulling out a microphone would. What was recorded until then
  // must still become a file.
  await page.evaluate('unplug()');
  await press('Keep the recording');
  await kept.waitFor();

  await record();
  await composer.getByText('0:01').waitFor();
  // Leaves without keeping or discarding, which must also release the microphone.
  await leave();
  await expectSoon(isListening, false);
  expect(stage.errors).toEqual([]);
});
