import { useState } from 'react';
import { useLocalization } from '@/i18n/useLocalization';
import type { BugReportCategory } from '@/model/bugReport';
import { isMessageChannelExtraData, isWithPlatformSelection } from '../logic/bugReportChoices';
import type { BugReportInput } from '../types';

const MIN_LENGTH = 80;
const empty: BugReportInput = { members: [], platform: [], title: '', description: '', attachments: [] };

type Problems = Partial<Record<'category' | 'extra' | 'platform' | 'title' | 'description', string | false>>;
const NO_PROBLEMS: Problems = {};

/** What is wrong shows from the first try to send on, and follows the changes. */
export function useBugReportForm() {
  const { t } = useLocalization();
  const [values, setValues] = useState(empty);
  const [isTried, setIsTried] = useState(false);
  const { category, channel, members, platform, title, description } = values;

  const texts = t.bugReport.errors;
  const require = (isThere: boolean) => !isThere && texts.empty();
  const problems: Problems = {
    category: require(!!category),
    extra:
      (isMessageChannelExtraData(category) && require(!!channel)) ||
      (isWithPlatformSelection(category) && require(members.length > 0)),
    platform: isWithPlatformSelection(category) && require(platform.length > 0),
    title: require(title !== ''),
    description: require(description !== '') || (description.length < MIN_LENGTH && texts.minDescriptionLength()),
  };

  const change = (changes: Partial<BugReportInput>) => setValues((current) => ({ ...current, ...changes }));
  return {
    values,
    problems: isTried ? problems : NO_PROBLEMS,
    change,
    changeCategory: (next: BugReportCategory) =>
      next !== category && change({ category: next, channel: undefined, members: [] }),
    /** Whether the report can be sent. */
    submit: () => {
      setIsTried(true);
      return !Object.values(problems).some(Boolean);
    },
  };
}
