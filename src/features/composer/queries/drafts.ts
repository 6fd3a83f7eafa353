import type { ApiClient } from '@/core/api/query/ApiClient';
import { smartQueryHookGenerator } from '@/core/api/query/queryHookGenerators';
import { request } from '@/core/api/query/request';
import { smartInfiniteQueryHookGenerator } from '@/core/api/query/smartInfiniteQueryHookGenerator';
import {
  type Draft,
  type DraftGroup,
  type DraftKey,
  type NoteDraft,
  type TemplateDraft,
  type TextDraft,
  toSlot,
  type WriteDraftDTO,
} from '@/model/draft';
import { dropDeletedDraft } from '../actions/dropDeletedDraft';

/** The fields of a draft that a composer needs. After a save the cache gets them without another request. */
export type LatestDraft = (
  | Pick<TextDraft, 'id' | 'type' | 'group' | 'payload' | 'files' | 'subject' | 'replyTo'>
  | Pick<NoteDraft, 'id' | 'type' | 'group' | 'content'>
  | Omit<TemplateDraft, 'recipient' | 'lastModifiedAt'>
) & { lastModifiedAt?: string };

type LatestDraftParams = { group: DraftGroup } & DraftKey;

/** The draft of one conversation, either the message or the note. `null` when there is none. */
export const {
  useQuery: useLatestDraft,
  createCacheKey: createLatestDraftCacheKey,
  getQueryData: getLatestDraft,
  setQueryData: setLatestDraft,
  invalidateQueries: invalidateLatestDrafts,
  fetchFn: fetchLatestDraft,
} = smartQueryHookGenerator<LatestDraft | string | null, LatestDraftParams, LatestDraft | null>({
  endpoint: 'GET /v1/drafts/latest',
  // If there is no draft the answer is empty, which arrives as an empty string.
  transform: (answer: LatestDraft | string | null) => (typeof answer === 'string' ? null : answer),
});

/** All drafts of the user, the last changed first. */
export const { useInfiniteQuery: useInfiniteDrafts, invalidateQueries: invalidateInfiniteDrafts } =
  smartInfiniteQueryHookGenerator<Draft>({
    endpoint: 'GET /v1/drafts',
    createParams: (page, params) => ({ ...params, page }),
  });

function toLatestDraft(body: WriteDraftDTO, answer: Draft, previous?: LatestDraft | null): LatestDraft | undefined {
  const { id } = answer;
  if (body.type === 'NOTE') return { type: 'NOTE', group: 'NOTE', id, content: body.content };
  if (body.type !== 'TEXT_MESSAGE') return undefined;
  const stored = [answer, previous].find((draft) => draft?.type === 'TEXT_MESSAGE');
  const { files = [], payload = '' } = stored?.type === 'TEXT_MESSAGE' ? stored : {};
  return { type: 'TEXT_MESSAGE', group: 'MESSAGE', id, files, payload, subject: body.subject, replyTo: body.replyTo };
}

/** Resolves with the stored draft. `undefined` if the body was empty, which deletes the draft. */
export async function saveDraft(apiClient: ApiClient, key: DraftKey, body: WriteDraftDTO): Promise<Draft | undefined> {
  const answer = await request(apiClient, 'PUT /v1/drafts', key).send<Draft | '' | null>({ body });
  void invalidateInfiniteDrafts(apiClient);
  const params: LatestDraftParams = { group: body.type === 'NOTE' ? 'NOTE' : 'MESSAGE', ...key };
  const queryKey = createLatestDraftCacheKey(apiClient.workspaceId, params);
  const isTemplate = !!answer && body.type === 'WHATS_APP_TEMPLATE_MESSAGE';
  if (!isTemplate)
    setLatestDraft(apiClient, params, (previous) => {
      // Nothing is cached, so no composer is open. One that opens later loads the draft itself.
      if (previous === undefined) return undefined;
      return answer ? toLatestDraft(body, answer, previous) : null;
    });
  // A load under way may return the draft from before this save: load it again.
  if (isTemplate || apiClient.queryClient.isFetching({ queryKey }) > 0)
    void invalidateLatestDrafts(apiClient, (_, watched) => toSlot(watched) === toSlot(key));
  return answer || undefined;
}

/** Deletes a draft, and its text in the composer too: otherwise the composer would save it again. */
export async function deleteDraft(apiClient: ApiClient, draftId: string): Promise<unknown> {
  const answer = await request(apiClient, 'PUT /v1/drafts/deleted').send({ body: { ids: [draftId] } });
  dropDeletedDraft(draftId);
  void invalidateInfiniteDrafts(apiClient);
  return answer;
}
