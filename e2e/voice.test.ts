import { beginWith, getWorkspace, openConversation, page, sendFiles, stage } from './support/inbox';

const SOUNDS = 'GET /files/*.wav*';

let customer: string;
beginWith(async () => {
  const { id, contactId } = await sendFiles(['first.wav', 'second.wav']);
  const { firstName, lastName } = getWorkspace().contacts.get(contactId) ?? {};
  customer = `${firstName} ${lastName}`;
  return openConversation(id);
});
beforeEach(async () => {
  await keepSounds();
  await players().nth(1).waitFor();
});

/** Sounds play outside the page's content: it collects them for the test. */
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
type Sound = { src: string; paused: boolean; currentTime: number; duration: number; playbackRate: number };
const getSounds = () =>
  page.evaluate<Sound[]>(`window.sounds.map(({ src, paused, currentTime, duration, playbackRate }) =>
    ({ src, paused, currentTime, duration, playbackRate }))`);

const players = () => page.getByRole('button', { name: /^(Play|Pause)$/ });
const player = (place: 'first' | 'second') => (place === 'first' ? players().nth(-2) : players().last());
const speed = () => page.getByRole('button', { name: /^[\d.]+x$/ }).nth(-2);
const waves = () => page.getByRole('progressbar').nth(-2);
const lengths = () => page.getByText(/^\d:\d\d$/);

async function until(what: string, isTrue: () => Promise<boolean>) {
  for (let tries = 0; tries < 100; tries++) {
    if (await isTrue()) return;
    await page.waitForTimeout(50);
  }
  throw new Error(`Not in time: ${what}`);
}

test('one message plays at a time, at its speed, from where a finger puts it, until the screen is left', async () => {
  const isMeasured = async () => (await lengths().allInnerTexts()).slice(-2).every((length) => length > '0:03');
  await until('both lengths', isMeasured);

  await speed().click();
  await player('first').click();
  await until('a sound', async () => ((await getSounds())[0]?.currentTime ?? 0) > 0.2);
  expect(await player('first').getAttribute('aria-label')).toBe('Pause');
  expect(await getSounds()).toMatchObject([{ playbackRate: 1.5, paused: false }]);

  const { x, y, width, height } = (await waves().boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  await page.mouse.move(x + width * 0.2, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + width * 0.5, y + height / 2, { steps: 4 });
  // Long enough for the menu of the message, which must not open.
  await page.waitForTimeout(700);
  await page.mouse.up();
  const [{ currentTime, duration } = { currentTime: 0, duration: 1 }] = await getSounds();
  expect(currentTime / duration).toBeGreaterThan(0.45);
  expect(currentTime / duration).toBeLessThan(0.95);

  await player('second').click();
  await until('the other sound', async () => ((await getSounds())[1]?.currentTime ?? 0) > 0.1);
  expect(await player('first').getAttribute('aria-label')).toBe('Play');
  expect(await getSounds()).toMatchObject([{ paused: true }, { paused: false, playbackRate: 1 }]);

  const address = page.url();
  await page.getByRole('button', { name: 'Back' }).click();
  await until('silence', async () => (await getSounds()).every(({ paused }) => paused));

  stage.sandbox.control.fault({ request: SOUNDS, status: 500, times: 50 });
  await page.goto(address);
  await players().nth(1).waitFor();
  await until('both lengths, from the device', isMeasured);
  expect(stage.errors).toEqual([]);
});

test('a sound that does not load says so, and plays when the conversation is opened anew', async () => {
  const { control } = stage.sandbox;
  await until('both lengths', async () => (await lengths().allInnerTexts()).slice(-2).every((one) => one > '0:03'));
  control.fault({ request: SOUNDS, status: 500, times: 50 });
  await player('second').click();
  await until('a failure', () => player('second').isDisabled());
  expect(await player('first').isDisabled()).toBe(false);

  control.clearFaults();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByText(customer).first().click();
  await until('a new chance', () => player('second').isEnabled());
  await player('second').click();
  await until('a sound', async () => ((await getSounds()).at(-1)?.currentTime ?? 0) > 0.1);
});

/** A tone in place of the microphone; `open` counts what still listens. */
const giveMicrophone = () =>
  page.evaluate(`{
    const context = new AudioContext();
    const tone = context.createOscillator();
    const target = context.createMediaStreamDestination();
    tone.connect(target);
    tone.start();
    const streams = [];
    window.isListening = () => streams.some((stream) => stream.getTracks().some((track) => track.readyState === 'live'));
    navigator.mediaDevices.getUserMedia = async () => {
      streams.push(target.stream.clone());
      return streams.at(-1);
    };
  }`);
const isListening = () => page.evaluate<boolean>('isListening()');

test('a recorded message is sent like a file; thrown away, or with the screen left, nothing remains', async () => {
  const { control } = stage.sandbox;
  const composer = page.getByTestId('COMPOSER');
  const record = () => page.getByRole('button', { name: 'Record a voice message' }).click();
  const kept = composer.getByRole('button', { name: 'Remove' });
  await page.evaluate(
    `navigator.mediaDevices.getUserMedia = async () => { throw new DOMException('', 'NotAllowedError') }`,
  );
  await record();
  await page.getByText(/^The microphone is blocked/).waitFor();

  await giveMicrophone();
  await composer.getByRole('textbox').fill('Hören Sie selbst');

  await record();
  await composer.getByText('0:01').waitFor();
  await page.getByRole('button', { name: 'Discard the recording' }).click();
  await until('silence', async () => !(await isListening()));
  expect(await kept.count()).toBe(0);

  await record();
  await composer.getByText('0:01').waitFor();
  await page.getByRole('button', { name: 'Keep the recording' }).click();
  await kept.waitFor();
  expect([await isListening(), await composer.getByRole('textbox').inputValue()]).toEqual([false, 'Hören Sie selbst']);
  await page.getByRole('button', { name: 'Send', exact: true }).click();
  const getFiles = () =>
    control.received({ request: 'POST /v4/messages' }).flatMap(({ body }) => Object(body).payload?.fileIds ?? []);
  await until('a message', async () => getFiles().length === 1);

  await record();
  await composer.getByText('0:01').waitFor();
  await page.getByRole('button', { name: 'Back' }).click();
  await until('silence', async () => !(await isListening()));
  expect(stage.errors).toEqual([]);
});
