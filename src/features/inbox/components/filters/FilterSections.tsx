import { type Control, useController } from 'react-hook-form';
import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { useLocalization } from '@/i18n/useLocalization';
import type { AssignmentFilterValue, ReadStatusFilterValue, SortByFilterValue } from '@/model/filters';
import { type FiltersFormValues, toSelectionFormValue } from '../../state/filtersForm';
import { Filter } from './Filter';

type Props = { control: Control<FiltersFormValues> };

/** "extended-snooze" adds the orders by the time at which a conversation comes back. */
function Sorting({ control, variant = 'default' }: Props & { variant?: 'default' | 'extended-snooze' }) {
  const { sort } = useLocalization().t.inbox.filters;
  const { value, onChange } = useController({ control, name: 'sort' }).field;
  const toRow = (title: string, order: SortByFilterValue) => (
    <Filter
      key={order}
      title={title}
      variant="select"
      checkbox={{ checked: value.value === order }}
      onPress={() => onChange({ value: order })}
    />
  );
  return [
    ...(variant === 'extended-snooze'
      ? [toRow(sort.snoozed(), 'SNOOZED_UNTIL'), toRow(sort.snoozedDesc(), 'SNOOZED_UNTIL_DESC')]
      : []),
    toRow(sort.newest(), 'NEWEST'),
    toRow(sort.oldest(), 'OLDEST'),
    toRow(sort.longestWaiting(), 'LONGEST_WAITING'),
  ];
}

/** Own, nobody's, or those of chosen members: one of them at a time, or none. */
function Assignees({ control }: Props) {
  const texts = useLocalization().t.inbox.filters.byAssignStatus;
  const { value, onChange } = useController({ control, name: 'assign' }).field;
  const toRow = (title: string, assignment: AssignmentFilterValue) => {
    const checked = value.value === assignment;
    return (
      <Filter
        title={title}
        variant="select"
        checkbox={{ checked }}
        onPress={() => onChange({ value: checked ? 'ALL' : assignment, selection: toSelectionFormValue() })}
      />
    );
  };
  const chooseMembers = () =>
    openBottomSheet('FiltersMembers', {
      selectedMembers: value.selection.value,
      onSelect: (result) =>
        onChange({ value: result.ids.length > 0 ? undefined : 'ALL', selection: toSelectionFormValue(result) }),
    });
  return (
    <>
      {toRow(texts.assignedToMe(), 'OWN')}
      {toRow(texts.notAssignedToMe(), 'UNASSIGNED')}
      <Filter title={texts.custom()} variant="submenu" selection={value.selection.selection} onPress={chooseMembers} />
    </>
  );
}

function Read({ control }: Props) {
  const texts = useLocalization().t.inbox.filters.byReadStatus;
  const { value, onChange } = useController({ control, name: 'read' }).field;
  const toRow = (title: string, status: ReadStatusFilterValue) => {
    const checked = value.value === status;
    return (
      <Filter
        title={title}
        variant="select"
        checkbox={{ checked }}
        onPress={() => onChange({ value: checked ? 'ALL' : status })}
      />
    );
  };
  return (
    <>
      {toRow(texts.read(), 'READ')}
      {toRow(texts.unread(), 'UNREAD')}
    </>
  );
}

function Channel({ control }: Props) {
  const { t } = useLocalization();
  const { value, onChange } = useController({ control, name: 'channel' }).field;
  const choose = () => {
    haptic.medium();
    openBottomSheet('FiltersChannels', {
      selectedChannels: value.value,
      onSelect: (result) => onChange(toSelectionFormValue(result)),
    });
  };
  return (
    <Filter
      title={t.inbox.filters.byChannelType.channel()}
      variant="submenu"
      selection={value.selection || t.common.all()}
      onPress={choose}
    />
  );
}

function Labels({ control }: Props) {
  const { t } = useLocalization();
  const { value, onChange } = useController({ control, name: 'labels' }).field;
  const choose = () => {
    haptic.medium();
    openBottomSheet('FiltersLabels', {
      selectedLabels: value.value,
      onSelect: (labels) => onChange({ value: labels, selection: labels.map(({ name }) => name).join(', ') }),
    });
  };
  return (
    <Filter
      title={t.inbox.filters.byLabel.labels()}
      variant="submenu"
      selection={value.selection || t.common.all()}
      onPress={choose}
    />
  );
}

/** The rows of each group, bound to their field of the form. */
export const FilterSections = { Sorting, Assignees, Read, Channel, Labels };
