export type UpdateType = 'major' | 'minor' | 'patch';

const LEVELS: UpdateType[] = ['major', 'minor', 'patch'];

/** Which part of the version is higher in the store, or null if the store's version is not newer. */
export function getUpdateType(running: string, inStore: string): UpdateType | null {
  const [have, offered] = [running, inStore].map((version) =>
    version.split('.').map((part) => Number.parseInt(part, 10)),
  );
  for (const [index, level] of LEVELS.entries()) {
    const difference = (offered?.[index] || 0) - (have?.[index] || 0);
    if (difference > 0) return level;
    if (difference < 0) return null;
  }
  return null;
}
