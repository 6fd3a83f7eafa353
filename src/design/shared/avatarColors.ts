const COLORS = [
  '#4F46E5',
  '#D97706',
  '#16A34A',
  '#FDBA74',
  '#86EFAC',
  '#F87171',
  '#2DD4BF',
  '#FCD34D',
  '#E879F9',
  '#FDE047',
  '#84CC16',
  '#34D399',
  '#22D3EE',
  '#A78BFA',
  '#60A5FA',
  '#818CF8',
  '#F472B6',
  '#38BDF8',
  '#FB7185',
  '#C084FC',
] as const;

/** The colour of an avatar without a picture. The same name always has the same colour, so keep the formula. */
export function getColor(firstName?: string | null, lastName?: string | null): string {
  const code = (firstName?.charCodeAt(1) || 0) + (lastName?.charCodeAt(0) || 0);
  return COLORS[code % COLORS.length] ?? COLORS[0];
}
