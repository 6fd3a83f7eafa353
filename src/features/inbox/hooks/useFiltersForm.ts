import { useState } from 'react';
import { isEqual } from '@/core/helpers/isEqual';
import { useAppSelector } from '@/core/store/store';
import { getAppliedFilters } from '../state/filterSelectors';
import { FILTERS_FORM_INITIAL_STATE, type FiltersFormValues, toFilters, toForm } from '../state/filtersForm';

/** The applied filters, to be changed and applied again. */
export function useFiltersForm() {
  const filters = useAppSelector(getAppliedFilters);
  // Read again at every change of the store: the names of members can load after the screen has opened.
  const applied = useAppSelector(() => toForm(filters), isEqual);
  const [changes, setChanges] = useState<Partial<FiltersFormValues>>({});
  // Changes belong to the filters to which they were made. When others are applied, they are dropped.
  const [basis, setBasis] = useState(filters);
  if (basis !== filters) {
    setBasis(filters);
    setChanges({});
  }
  const values = { ...applied, ...changes };
  const { status } = filters;

  return {
    values,
    change: (part: Partial<FiltersFormValues>) => setChanges((before) => ({ ...before, ...part })),
    isDirty: !isEqual(toFilters(values, status), toFilters(applied, status)),
    // Snoozed conversations are sorted differently by default, so with their defaults this is false.
    isEqualWithInitialValues: isEqual(values, FILTERS_FORM_INITIAL_STATE),
    status,
  };
}
