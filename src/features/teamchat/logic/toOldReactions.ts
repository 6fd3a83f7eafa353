import type { TeamchatReaction } from '@/model/teamChat';

/** An emoji, with the members who have chosen it. */
export type OldReaction = { reaction: string; memberIds: string[] };

/** Groups reactions by emoji, in the order in which the emoji were first chosen. */
export function toOldReactions(reactions: readonly TeamchatReaction[] = []): OldReaction[] {
  const groups = new Map<string, string[]>();
  for (const { emojiUnicode, user } of reactions)
    groups.set(emojiUnicode, [...(groups.get(emojiUnicode) ?? []), user.id]);
  return [...groups].map(([reaction, memberIds]) => ({ reaction, memberIds }));
}
