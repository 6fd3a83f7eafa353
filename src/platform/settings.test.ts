import { missingSettings, resolveSettings } from './settings';

test('without any settings the app uses the sandbox', () => {
  const settings = resolveSettings({});
  expect(settings.API_URL).toBe('http://127.0.0.1:4010/v1');
  expect(missingSettings(settings)).toEqual([]);
  expect(settings.SENTRY_DSN).toBe('');
});

test('the platform’s origin sets all addresses; single settings replace it, and settings of the page those of the build', () => {
  const built = { CORVALINE_PLATFORM_ORIGIN: 'http://10.0.0.5:4010/', GIPHY_API_KEY: 'built', SENTRY_ENV: 'test' };
  const page = { CORVALINE_PLATFORM_ORIGIN: 'http://127.0.0.1:5000', SEARCH_CLUSTER: 'http://search', SENTRY_ENV: '' };
  expect(resolveSettings(built)).toMatchObject({ RAW_API_URL: 'http://10.0.0.5:4010', GIPHY_API_KEY: 'built' });
  const result = resolveSettings(built, page);
  expect(result).toMatchObject({ SEARCH_CLUSTER: 'http://search', GIPHY_API_KEY: 'built', SENTRY_ENV: '' });
  expect(Object.values(result).filter((value) => /10\.0\.0\.5|4010/.test(value))).toEqual([]);
});

test('the address of the web application may end with a slash', () => {
  expect(resolveSettings({ WEB_APP_URL: 'https://app.example/' }).WEB_APP_URL).toBe('https://app.example');
});

const SOME = { API_URL: 'https://api.example.com/v1', O_AUTH_DOMAIN: 'login.example.com' };

test.each([
  ['build', SOME, {}],
  ['page', {}, SOME],
])('with only some settings in the %s the others count as missing, and the sandbox is not used', (_, built, page) => {
  const result = resolveSettings(built, page);
  expect(missingSettings(result)).toEqual(expect.arrayContaining(['RAW_API_URL', 'AUTH_CLIENT', 'PUSHER_APP_KEY']));
  expect(missingSettings(result)).not.toContain('API_URL');
  expect(Object.values(result).join()).not.toContain('127.0.0.1');
});
