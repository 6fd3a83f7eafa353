import type { Role } from '@/model/people';
import { colors } from '../theme/colors';

type RoleTable = Partial<Record<Role, { text: string; background: string }>>;

export const RoleColors: RoleTable = {
  ADMIN: { text: '#4EC9FE', background: '#042634' },
  SUPERVISOR: { text: '#C049DE', background: '#2C043A' },
  USER: { text: '#00EB96', background: '#033025' },
};

const { labels } = colors;

export const LightModeRoleColors: RoleTable = {
  ADMIN: { text: labels.blue200, background: labels.blue100 },
  SUPERVISOR: { text: labels.purple200, background: labels.purple100 },
  USER: { text: labels.green200, background: labels.green100 },
};
