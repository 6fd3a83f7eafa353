import type { TeamchatReaction } from '@/model/teamChat';

/** One emoji with the members who chose it. */
export type OldReaction = { reaction: string; memberIds: string[] };

/** One group for each emoji, in order of first appearance. */
export function toOldReactions(reactions: readonly TeamchatReaction[] = []): OldReaction[] {
  const groups = new Map<string, string[]>();
  for (const { emojiUnicode, user } of reactions)
    groups.set(emojiUnicode, [...(groups.get(emojiUnicode) ?? []), user.id]);
  return [...groups].map(([reaction, memberIds]) => ({ reaction, memberIds }));
}
