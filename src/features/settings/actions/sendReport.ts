import type { ByActor } from '@/core/api/createHttpClient';
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { toFileFormData } from '@/core/api/endpoints/toFileFormData';
import { RestApi } from '@/core/api/RestApi';
import { haptic } from '@/core/helpers/haptic';
import { getActor } from '@/core/session/Actor';
import { createAppThunk, store } from '@/core/store/store';
import { getTranslator } from '@/i18n/getTranslator';
import { createBugReport } from '../logic/createBugReport';
import type { BugReportInput } from '../types';

export const sendReport = createAppThunk('thunks/sendBugReport', async (input: BugReportInput & ByActor) => {
  const by = { actor: input.actor ?? getActor() };
  const { attachments } = input;
  const upload =
    attachments.length > 0 && (await RestApi.uploadBugReportAttachments(await toFileFormData(attachments), by));
  await RestApi.sendBugReport(createBugReport(input, upload ? upload.data.fileIds : []), by);
});

/**
 * Sends a report in the background, after the form has closed. If that fails a message offers to send it again, still in
 * the workspace that the report is about.
 */
export async function sendReportPatiently(input: BugReportInput, actor = getActor()): Promise<void> {
  const outcome = await store.dispatch(sendReport({ ...input, actor }));
  if (!sendReport.rejected.match(outcome)) return;
  haptic.error();
  ErrorMsg.showWithRetry(getTranslator(), outcome.payload, () => sendReportPatiently(input, actor));
}
