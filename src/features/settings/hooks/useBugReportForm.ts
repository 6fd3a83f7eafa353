import { useState } from 'react';
import { useLocalization } from '@/i18n/useLocalization';
import type { BugReportCategory } from '@/model/bugReport';
import type { LocalAttachment } from '@/model/files';
import { isMessageChannelExtraData, isWithPlatformSelection } from '../logic/bugReportChoices';
import type { BugReportInput } from '../types';

const MIN_LENGTH = 80;
const empty: BugReportInput = { members: [], platform: [], title: '', description: '', attachments: [] };

const COMMON_FIELDS = ['category', 'title', 'description'] as const;
const ALL_FIELDS = [...COMMON_FIELDS, 'extra', 'platform'] as const;

type Problems = Partial<Record<(typeof ALL_FIELDS)[number], string | false>>;

/** The form of a bug report. Errors show after the first attempt to send; from then on each change is checked. */
export function useBugReportForm() {
  const { t } = useLocalization();
  const [values, setValues] = useState(empty);
  const [tried, setTried] = useState<readonly (keyof Problems)[]>([]);
  const { category, channel, members, platform, title, description } = values;

  const texts = t.bugReport.errors;
  const need = (isThere: boolean) => !isThere && texts.empty();
  const problems: Problems = {
    category: need(!!category),
    extra:
      (isMessageChannelExtraData(category) && need(!!channel)) ||
      (isWithPlatformSelection(category) && need(members.length > 0)),
    platform: isWithPlatformSelection(category) && need(platform.length > 0),
    title: need(title.trim() !== ''),
    description: need(description.trim() !== '') || (description.length < MIN_LENGTH && texts.minDescriptionLength()),
  };

  const change = (changes: Partial<BugReportInput>) => setValues((current) => ({ ...current, ...changes }));
  const shown: Problems = Object.fromEntries(tried.map((field) => [field, problems[field]]));
  return {
    values,
    problems: shown,
    change,
    /** `update` gets the present list: it can change while a picker is open. */
    changeAttachments: (update: (current: LocalAttachment[]) => LocalAttachment[]) =>
      setValues((current) => ({ ...current, attachments: update(current.attachments) })),
    /** For the answers of pickers. Checks them at once, since the user may have removed all colleagues or platforms. */
    choose: (field: 'extra' | 'platform', changes: Partial<BugReportInput>) => {
      setTried((all) => [...all, field]);
      change(changes);
    },
    changeCategory: (next: BugReportCategory) => {
      if (next === category) return;
      // Another category has other fields. Show no errors for them yet.
      setTried(tried.filter((field) => COMMON_FIELDS.some((one) => one === field)));
      change({ category: next, channel: undefined, members: [] });
    },
    /** Checks the form, and returns whether it can be sent. */
    submit: () => {
      setTried(ALL_FIELDS);
      return !Object.values(problems).some(Boolean);
    },
  };
}
