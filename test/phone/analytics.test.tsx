import { analytics } from '@/platform/analytics';

test('events name the user who is signed in, and nobody after the sign-out', async () => {
  // The service's package misses its storage here.
  jest.spyOn(console, 'warn').mockImplementation();
  const sent: { event_type: string; user_id?: string; device_id?: string }[] = [];
  const send = async (_: string, { events }: { events: typeof sent }) => {
    sent.push(...events);
    return { status: 'success', statusCode: 200, body: {} };
  };
  const client = analytics.createInstance();
  await client.init('key', { transportProvider: { send } } as never);
  for (const userId of ['lena', undefined]) {
    const identified = client.identify(userId);
    const tracked = client.track('screen_viewed');
    await client.flush();
    await Promise.all([identified, tracked]);
  }
  const views = sent.filter(({ event_type }) => event_type === 'screen_viewed');
  expect(views.map(({ user_id }) => user_id)).toEqual(['lena', undefined]);
  // By the same device, the service would still recognise the user.
  expect(views[0]?.device_id).not.toBe(views[1]?.device_id);
});
