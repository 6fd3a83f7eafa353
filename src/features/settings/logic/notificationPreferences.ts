import type { NotificationPreference, NotificationPreferenceGroup } from '@/model/notification';

type Option = NotificationPreference['options'][number];

const isForPhone = ({ available, channel }: Option) => available && channel === 'MOBILE';

/** Whether the phone tells it; nothing when it never can. */
export const isEnabledOnPhone = ({ options }: NotificationPreference): boolean | undefined =>
  options?.find(isForPhone)?.enabled;

/** The same preference can stand in several groups: all of them show the new value. */
export const withPreference = (groups: NotificationPreferenceGroup[], type: string, enabled: boolean) =>
  groups.map((group) => ({
    ...group,
    items: group.items.map((item) =>
      item.type === type
        ? { ...item, options: item.options?.map((one) => (isForPhone(one) ? { ...one, enabled } : one)) }
        : item,
    ),
  }));
