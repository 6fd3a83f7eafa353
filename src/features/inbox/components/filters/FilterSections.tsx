/*
 * Builds the groups of filter rows from the values of the form, without any state of their own. A
 * press passes to `change` just the field that it affects, and the new values come back as props
 * and move the ticks. Sorting, assignment and read status are options ticked in place; members,
 * channels and labels are chosen in bottom sheets that start from the present choice and answer
 * through `onSelect`.
 */
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { useLocalization } from '@/i18n/useLocalization';
import type { AssignmentFilterValue, ReadStatusFilterValue, SortByFilterValue } from '@/model/filters';
import { type FiltersFormValues, toSelectionFormValue } from '../../state/filtersForm';
import { Filter } from './Filter';

type Props = { values: FiltersFormValues; change: (part: Partial<FiltersFormValues>) => void };

/** "extended-snooze" adds the orders by the time at which a conversation comes back. */
function Sorting({ values, change, variant = 'default' }: Props & { variant?: 'default' | 'extended-snooze' }) {
  const { sort } = useLocalization().t.inbox.filters;
  // An order cannot be switched off: a press on the ticked one sends the same value again. The
  // rows are returned as an array, so each needs a key.
  const toRow = (title: string, order: SortByFilterValue) => (
    <Filter
      key={order}
      title={title}
      isChecked={values.sort.value === order}
      onPress={() => change({ sort: { value: order } })}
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

/** Filters by assignment: to me, to nobody or to chosen members. At most one of them is active. */
function Assignees({ values, change }: Props) {
  const texts = useLocalization().t.inbox.filters.byAssignStatus;
  const { assign } = values;
  // A press on the ticked row goes back to 'ALL': 'OWN' pressed once gives 'OWN', pressed again
  // 'ALL'. Either way the chosen members are dropped, since they exclude these two options.
  const toRow = (title: string, assignment: AssignmentFilterValue) => {
    const isChecked = assign.value === assignment;
    return (
      <Filter
        title={title}
        isChecked={isChecked}
        onPress={() => change({ assign: { value: isChecked ? 'ALL' : assignment, selection: toSelectionFormValue() } })}
      />
    );
  };
  const chooseMembers = () =>
    openBottomSheet('FiltersMembers', {
      selectedMembers: assign.selection.value,
      // The counterpart of the rows above: choosing members resets the value to 'ALL', which takes
      // the tick from 'OWN' or 'UNASSIGNED'.
      onSelect: (result) => change({ assign: { value: 'ALL', selection: toSelectionFormValue(result) } }),
    });
  return (
    <>
      {toRow(texts.assignedToMe(), 'OWN')}
      {toRow(texts.notAssignedToMe(), 'UNASSIGNED')}
      <Filter title={texts.custom()} selection={assign.selection.selection} onPress={chooseMembers} />
    </>
  );
}

function Read({ values, change }: Props) {
  const texts = useLocalization().t.inbox.filters.byReadStatus;
  const toRow = (title: string, status: ReadStatusFilterValue) => {
    // With 'ALL' neither row is ticked. Pressing 'UNREAD' while 'READ' is ticked replaces it
    // directly.
    const isChecked = values.read.value === status;
    return (
      <Filter
        title={title}
        isChecked={isChecked}
        onPress={() => change({ read: { value: isChecked ? 'ALL' : status } })}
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

function Channel({ values, change }: Props) {
  const { t } = useLocalization();
  const { channel } = values;
  const choose = withHaptic(() =>
    openBottomSheet('FiltersChannels', {
      selectedChannels: channel.value,
      onSelect: (result) => change({ channel: toSelectionFormValue(result) }),
    }),
  );
  // `||` and not `??`: an empty selection text must also show the word for all.
  return (
    <Filter
      title={t.inbox.filters.byChannelType.channel()}
      selection={channel.selection || t.common.all()}
      onPress={choose}
    />
  );
}

function Labels({ values, change }: Props) {
  const { t } = useLocalization();
  const { labels } = values;
  const choose = withHaptic(() =>
    openBottomSheet('FiltersLabels', {
      selectedLabels: labels.value,
      // The sheet returns whole labels. Their names are joined for the row, so labels called A and
      // B show as "A, B"; an empty list gives an empty text and the row shows the word for all.
      onSelect: (value) => change({ labels: { value, selection: value.map(({ name }) => name).join(', ') } }),
    }),
  );
  return (
    <Filter title={t.inbox.filters.byLabel.labels()} selection={labels.selection || t.common.all()} onPress={choose} />
  );
}

/** Each group of filters, connected to its field of the form. */
export const FilterSections = { Sorting, Assignees, Read, Channel, Labels };
