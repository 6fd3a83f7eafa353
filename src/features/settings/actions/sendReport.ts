import { ErrorMsg } from '@/core/api/ErrorMsg';
import { toFileFormData } from '@/core/api/endpoints/toFileFormData';
import { RestApi } from '@/core/api/RestApi';
import { type Actor, getActor } from '@/core/session/Actor';
import { createAppThunk, store } from '@/core/store/store';
import { getTranslator } from '@/i18n/getTranslator';
import type { AlertButton } from '@/platform/alert.types';
import { createBugReport } from '../logic/createBugReport';
import type { BugReportInput } from '../types';

export const sendReport = createAppThunk('thunks/sendBugReport', async (input: BugReportInput & { actor: Actor }) => {
  const { actor, attachments } = input;
  const upload =
    attachments.length > 0 && (await RestApi.uploadBugReportAttachments(await toFileFormData(attachments), { actor }));
  await RestApi.sendBugReport(createBugReport(input, upload ? upload.data.fileIds : []), { actor });
});

/**
 * Sends a report in the background, after the form has closed. If that fails a message offers to send it again, still in
 * the workspace that the report is about.
 */
export async function sendReportPatiently(input: BugReportInput, actor = getActor()): Promise<void> {
  const outcome = await store.dispatch(sendReport({ ...input, actor }));
  if (!sendReport.rejected.match(outcome)) return;
  const t = getTranslator();
  const actions: AlertButton[] = [
    { text: t.common.cancel(), style: 'cancel' },
    // Unlike the retry of `showWithRetry`, this one is also offered in another workspace: `actor` is that of the first
    // attempt, and the report goes to its workspace.
    { text: t.common.retry(), onPress: () => void sendReportPatiently(input, actor) },
  ];
  ErrorMsg.show({ t, error: outcome.payload, props: { actions, isPatient: true } });
}
