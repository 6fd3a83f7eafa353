/*
 * Holds the text and background colours of the role chip, in one table for each theme. `RoleChip`
 * in `ProfileHeader.tsx` picks the table by theme and then the entry by role.
 */
import type { Role } from '@/model/people';
import { colors } from '../theme/colors';

const { darkmode, labels } = colors;

/**
 * Partial, so a role may lack an entry. Whoever reads a table has to handle undefined, as
 * `RoleChip` does with its fallback colours.
 */
type RoleTable = Partial<Record<Role, { text: string; background: string }>>;

/**
 * Used outside light mode. The keys are the values of `Role` themselves, so they have to match
 * them exactly.
 */
export const RoleColors: RoleTable = {
  ADMIN: { text: darkmode.blueLight, background: '#042634' },
  SUPERVISOR: { text: '#C049DE', background: '#2C043A' },
  USER: { text: darkmode.greenLight, background: darkmode.greenDark },
};

/**
 * Has the same roles as the table above. A role added to just one of them would get the fallback
 * colours in the other theme.
 */
export const LightModeRoleColors: RoleTable = {
  ADMIN: { text: labels.blue200, background: labels.blue100 },
  SUPERVISOR: { text: labels.purple200, background: labels.purple100 },
  USER: { text: labels.green200, background: labels.green100 },
};
