/*
 * Shows the form for sorting and filtering the inbox and writes the result to the store. All
 * sections edit the same values through the same change function from useFiltersForm. Nothing
 * reaches the list while the user edits: apply converts the values to filters and dispatches them
 * on closing, and reset dispatches the empty filters instead. Both carry the current status along,
 * so neither moves the user to another tab of the inbox.
 */
import { ScrollView, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { withHaptic } from '@/core/helpers/withHaptic';
import { store } from '@/core/store/store';
import { useMembers } from '@/core/store/team/useMembers';
import type { IconProps } from '@/design/icons/types';
import { ThemedRefreshControl } from '@/design/lists/ThemedRefreshControl';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import { FilterSections as Sections } from '../components/filters/FilterSections';
import { Form } from '../components/filters/Form';
import { useFiltersForm } from '../hooks/useFiltersForm';
import { applyFilters, EMPTY_FILTERS_PAYLOAD } from '../state/filters';
import { toFilters } from '../state/filtersForm';

/** Which conversations the inbox lists, and in which order. */
export default function FiltersScreen() {
  const { t } = useLocalization();
  const { accent, faint } = useColours();
  const { bottom } = useSafeAreaInsets();
  const close = useCloseOnce();
  // The filters show the names of the chosen members.
  const { refresh } = useMembers();
  // The two flags answer different questions. isDirty decides whether there is something to apply,
  // whereas values that differ from the initial ones can be reset even if nothing was edited here.
  const { values, change, isDirty, isEqualWithInitialValues, status } = useFiltersForm();
  // Spread into each section, so that they all share one draft.
  const form = { values, change };

  const texts = t.inbox.filters;
  // With isDirty false and isEqualWithInitialValues false, reset is offered but the apply button
  // is not.
  const canReset = isDirty || !isEqualWithInitialValues;
  // The colour is what shows that reset is unavailable. The handler stays attached, and a press
  // then does nothing. In reset the status comes after the spread, so it wins over a status in the
  // empty payload.
  const resetColor = canReset ? accent : faint;

  // Afterwards nothing is filtered, not even by what was chosen outside this screen, such as the inbox.
  const reset = () => canReset && close(() => store.dispatch(applyFilters({ ...EMPTY_FILTERS_PAYLOAD, status })));
  const apply = () => close(withHaptic(() => store.dispatch(applyFilters(toFilters(values, status)))));
  // Pulling down reloads the members, not the filters, so the draft is kept. Sorting gets a
  // variant of its own for snoozed conversations. The bottom padding keeps the last section clear
  // of the floating button: an inset of 34 gives 114, none gives 100.
  return (
    <StackSheet.Container>
      <StackSheet.Header
        title={texts.title()}
        BackIcon={StackSheet.Exit}
        onBackPress={() => close()}
        ExitIcon={Reset}
        exitLabel={texts.reset()}
        exitStyle={{ color: resetColor }}
        onExitPress={reset}
      />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[$content, { paddingBottom: (bottom || 20) + 80 }]}
        refreshControl={<ThemedRefreshControl onRefresh={refresh} />}
      >
        <Form title={texts.sort.title()}>
          <Sections.Sorting {...form} variant={status === 'SNOOZED' ? 'extended-snooze' : 'default'} />
        </Form>
        <Form title={texts.byAssignStatus.title()}>
          <Sections.Assignees {...form} />
        </Form>
        <Form title={texts.byReadStatus.title()}>
          <Sections.Read {...form} />
        </Form>
        <Form title={texts.byChannelType.title()}>
          <Sections.Channel {...form} />
        </Form>
        <Form title={texts.byLabel.title()}>
          <Sections.Labels {...form} />
        </Form>
      </ScrollView>
      {isDirty && <StackSheet.FloatingSave title={texts.apply()} onPress={apply} />}
    </StackSheet.Container>
  );
}

/**
 * Text in the place of the header's icon, which is why it takes icon props. It is declared outside
 * the screen, because a component created during render would be a new type each time and be
 * mounted anew.
 */
function Reset({ color }: IconProps) {
  const { t } = useLocalization();
  return <Text preset="Body" weight="medium" numberOfLines={1} text={t.inbox.filters.reset()} color={color} />;
}

const $content: ViewStyle = { paddingTop: 12, paddingHorizontal: 16 };
