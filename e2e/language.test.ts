import { type Stage, signIn, startStage } from './support/stage';

let stage: Stage;
beforeAll(async () => {
  stage = await startStage();
});
afterAll(() => stage.stop());

test('a language chosen on another device reaches every text on screen, times too', async () => {
  const page = await stage.open();
  await signIn(page, 'Lena Vogt');
  await page.getByText('Gestern', { exact: true }).first().waitFor();

  for (const { members } of stage.sandbox.control.world.workspaces.values())
    for (const member of members.values()) member.language = 'ES';
  // The app looks for news when the person comes back to it.
  await page.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

  await page.getByText('Ayer', { exact: true }).first().waitFor();
  await page.getByText('Equipo', { exact: true }).waitFor();
  expect(await page.getByText(/^(Gestern|Posteingang|Offen)$/).count()).toBe(0);
  expect(stage.errors).toEqual([]);
});
