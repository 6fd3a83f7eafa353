import { AxiosError, AxiosHeaders } from 'axios';
import { crashReporting } from './crashReporting.web';
import { getRecordedCalls } from './recordedCalls';

test('the report of a failed request does not keep its token', () => {
  const headers = new AxiosHeaders({ Authorization: 'Bearer secret' });
  crashReporting.captureException(new AxiosError('Network Error', 'ERR_NETWORK', { headers }));
  const kept = JSON.stringify(getRecordedCalls('crashReporting'));
  expect(kept).toContain('Network Error');
  expect(kept).not.toContain('secret');
});
