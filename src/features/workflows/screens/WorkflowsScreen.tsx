import { type RouteProp, useRoute } from '@react-navigation/native';
import { View, type ViewStyle } from 'react-native';
import type { RouteParams } from '@/core/navigation/types';
import { useAppSelector } from '@/core/store/store';
import { ListStandIn } from '@/design/emptyState/ListStandIn';
import { isSectionHeader } from '@/design/lists/flattenSections';
import { renderSheetScroll } from '@/design/lists/renderSheetScroll';
import { SectionedList } from '@/design/lists/SectionedList';
import { Spinner } from '@/design/loading/Spinner';
import { useLeaveRoute } from '@/design/shared/useLeaveRoute';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { useLocalization } from '@/i18n/useLocalization';
import { confirmStopWorkflow } from '../actions/confirmStopWorkflow';
import { Card } from '../components/Card';
import { Category } from '../components/Category';
import { SkeletonLoader } from '../components/SkeletonLoader';
import { useWorkflowRuns } from '../hooks/useWorkflowRuns';
import { type RunsSection, runsSelectors } from '../state/runs';

/**
 * A run as a section holds it, with the optional `isLast` that the selector adds.
 */
type Run = RunsSection['data'][number];

/** The running and the ended workflows of a contact. */
export default function WorkflowsScreen() {
  // Without a `variant` the screen takes the nested header. Only `preview` gets a header with its
  // own exit button.
  const { id, variant = 'contact-profile' } = useRoute<RouteProp<RouteParams, 'Workflows'>>().params;
  const { t } = useLocalization();
  const texts = t.contactProfile.workflows;
  const sections = useAppSelector((state) => runsSelectors.getSortedWorkflowRuns(state, id));
  const { isLoading, isError, isLoaded, isRefreshing, refresh, retry, next } = useWorkflowRuns(id);
  const leave = useLeaveRoute();

  // Only the last ended run gets the half line. A `DONE` run with `isLast` has `half`, but a
  // `PENDING` run that closes its section keeps `default`.
  const renderRun = (run: Run) => (
    <View style={$row}>
      <Card
        {...run}
        stop={() => confirmStopWorkflow(run)}
        vlineVariant={run.isLast && run.status !== 'PENDING' ? 'half' : 'default'}
      />
    </View>
  );
  // The list mixes headers and runs, so a header is keyed by its `kind` and a run by its `id`. The
  // spinner in the footer is held back during a refresh, so it shows only for other loads, such as
  // the next page.
  return (
    <StackSheet.Container>
      {variant === 'preview' ? (
        <StackSheet.Header title={texts.title()} ExitIcon={StackSheet.Exit} onExitPress={leave} />
      ) : (
        <StackSheet.NestedHeader title={texts.title()} />
      )}
      {sections.length === 0 ? (
        <ListStandIn
          isError={isError}
          isLoading={Boolean(id && !isLoaded)}
          skeleton={<SkeletonLoader />}
          emptyTexts={texts.empty}
          style={$standIn}
          onRetry={retry}
        />
      ) : (
        <SectionedList<RunsSection, Run>
          data={sections}
          childrenKey="data"
          keyExtractor={(item) => (isSectionHeader<RunsSection>(item) ? item.kind : item.id)}
          renderHeader={({ item }) => (
            <View style={$row}>
              <Category title={texts.categories[item.kind]()} />
            </View>
          )}
          renderItem={({ item }) => renderRun(item)}
          estimatedItemHeight={70}
          onEndReached={next}
          onEndReachedThreshold={0.3}
          renderScrollComponent={renderSheetScroll}
          contentContainerStyle={$list}
          onRefresh={refresh}
          ListFooterComponent={isLoading && !isRefreshing ? <Spinner /> : undefined}
        />
      )}
    </StackSheet.Container>
  );
}

const $standIn: ViewStyle = { marginTop: 100 };
const $list: ViewStyle = { paddingTop: 8, paddingBottom: 100 };
/**
 * Headers and cards share this padding, so their edges line up.
 */
const $row: ViewStyle = { paddingHorizontal: 16 };
