import { useEffect, useEffectEvent } from 'react';
import { useForm, useFormState, useWatch } from 'react-hook-form';
import { isEqual } from '@/core/helpers/isEqual';
import { useAppSelector } from '@/core/store/store';
import { getAppliedFilters } from '../state/filterSelectors';
import { FILTERS_FORM_INITIAL_STATE, type FiltersFormValues, toForm } from '../state/filtersForm';

/** The applied filters, to be changed and applied again. */
export function useFiltersForm() {
  const filters = useAppSelector(getAppliedFilters);
  const { control, reset, getValues } = useForm<FiltersFormValues>({ defaultValues: toForm(filters) });
  const { isDirty } = useFormState({ control });
  const values = useWatch({ control }) as FiltersFormValues;

  useEffect(() => reset(toForm(filters)), [filters, reset]);

  // Colleagues' names can arrive after the screen has opened.
  const names = useAppSelector(() => toForm(filters).assign.selection.selection);
  const rename = useEffectEvent(() => !isDirty && reset(toForm(filters)));
  // biome-ignore lint/correctness/useExhaustiveDependencies: new names are the reason
  useEffect(() => void rename(), [names]);

  return {
    control,
    getValues,
    isDirty,
    isEqualWithInitialValues: isEqual(values, FILTERS_FORM_INITIAL_STATE),
    status: filters.status,
  };
}
