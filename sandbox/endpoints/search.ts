/*
 * Issues search keys to signed-in members and answers multi-searches that carry such a key instead
 * of the usual token. The key leads to a workspace and a member, and each search in the request
 * then collects the documents for that member, filters them by conversation if asked, and hands
 * them to runSearch. One search that is refused makes the whole request fail.
 */
import type { Endpoints } from '../server/api';
import { Refusal } from '../server/Refusal';
import type { Fields } from '../server/reader';
import { collections } from '../server/search/collections';
import { runSearch } from '../server/search/runSearch';

/**
 * Number turns "2" into 2, while 0, 1.5 and words are refused.
 */
const readNumber = (search: Fields, name: string) => {
  const value = Number(search.raw(name));
  if (!Number.isInteger(value) || value < 1) throw new Refusal(400, `"${name}": expected a whole number from 1`);
  return value;
};

export const search: Endpoints = (api) => {
  api.post('/v2/search/token', ({ workspace, member }) => ({ token: api.searchKeys.issue(workspace, member.id) }));

  api.withoutToken.post('/search/multi_search', ({ headers, fields }) => {
    const key = api.searchKeys.find(String(headers['x-typesense-api-key']));
    const workspace = api.world.workspaces.get(key?.workspaceId ?? '');
    // The member is looked up again for each request, so a key stops working when its member is no
    // longer in the workspace.
    const member = workspace?.members.get(key?.memberId ?? '');
    if (!workspace || !member || headers['x-corvaline-workspace-id'] !== workspace.id)
      throw new Refusal(401, 'The search key is missing, has expired or belongs to another workspace');

    return {
      results: fields.records('searches').map((one) => {
        const collection = one.text('collection');
        // "cs_messages_ab_1" gives the prefix "cs_messages" and the globalId "ab_1", as the prefix
        // is two words of small letters. A name of another form leaves both undefined and ends in
        // the 404.
        const [prefix, globalId] = /^([a-z]+_[a-z]+)_(.+)$/.exec(collection)?.slice(1) ?? [];
        const collect = collections[prefix ?? ''];
        if (!prefix || !collect) throw new Refusal(404, `There is no collection "${collection}"`);
        if (globalId !== workspace.globalId) throw new Refusal(401, `The key does not open "${collection}"`);
        const filter = one.textOrNull('filter_by') ?? '';
        // The one filter that is understood has the form "conversationId:=7". Others are refused,
        // so that nobody takes an unfiltered result for a filtered one.
        const conversationId = /^conversationId:=(.+)$/.exec(filter)?.[1];
        if (filter && !conversationId) throw new Refusal(400, `"filter_by": cannot read "${filter}"`);
        const documents = [...collect(workspace, member)].filter(
          (document) => !conversationId || document.conversationId === conversationId,
        );
        // A weight that is empty, 0 or not a number counts as 1: "4,,x" becomes 4, 1, 1.
        return runSearch(documents, prefix, {
          q: one.text('q'),
          fields: one.text('query_by').split(','),
          weights: (one.textOrNull('query_by_weights') ?? '').split(',').map((weight) => Number(weight) || 1),
          page: readNumber(one, 'page'),
          size: readNumber(one, 'per_page'),
        });
      }),
    };
  });
};
