/*
 * Checks that a bug report sent again after a failure keeps its first workspace. The first request
 * gets a 503, the test enters another workspace, and the last button of the alert, which is the
 * retry, sends the report once more.
 */
import { waitFor } from '@testing-library/react';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { answerAlert } from '../../../../test/answerAlert';
import { sendReportPatiently } from './sendReport';

beginWithPlatform();

test('a report that is sent again goes to the workspace that it is about, even if another one is open by then', async () => {
  const [workspaceId, other] = platform.workspaceIds;
  const request = 'POST /v2/bug-reports';
  platform.control.fault({ request, status: 503 });
  const [title, description] = ['No sound', 'Voice messages are silent. '.repeat(4)];
  await sendReportPatiently({ category: 'OTHER', title, description, members: [], platform: [], attachments: [] });
  platform.enter(other);
  await answerAlert('last');
  // The retry button does not hand back its promise, so the test has to poll for the second
  // request.
  await waitFor(() => expect(platform.control.received(request).map(({ status }) => status)).toEqual([503, 200]));
  expect(platform.control.received(request)).toMatchObject([{ workspaceId }, { workspaceId }]);
});
