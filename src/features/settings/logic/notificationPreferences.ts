import type { NotificationPreference, NotificationPreferenceGroup } from '@/model/notification';

type Option = NonNullable<NotificationPreference['options']>[number];

const isForPhone = ({ available, channel }: Option) => available && channel === 'MOBILE';

/** Whether notifications of this type are on for phones. `undefined` if phones cannot get them. */
export const isEnabledOnPhone = ({ options }: NotificationPreference): boolean | undefined =>
  options?.find(isForPhone)?.enabled;

/** Changes a preference. It can be in several groups, and all of them get the new value. */
export const withPreference = (
  groups: NotificationPreferenceGroup[],
  { type, enabled }: { type: string; enabled: boolean },
) =>
  groups.map((group) => ({
    ...group,
    items: group.items.map((item) =>
      item.type === type
        ? { ...item, options: item.options?.map((one) => (isForPhone(one) ? { ...one, enabled } : one)) }
        : item,
    ),
  }));
