import { type RouteProp, useRoute } from '@react-navigation/native';
import { ActivityIndicator, View, type ViewStyle } from 'react-native';
import { pop } from '@/core/navigation/navigationService';
import type { RouteParams } from '@/core/navigation/types';
import { useAppSelector } from '@/core/store/store';
import { EmptyState } from '@/design/emptyState/EmptyState';
import { LoadFailed } from '@/design/emptyState/LoadFailed';
import { isSectionHeader } from '@/design/lists/flattenSections';
import { renderSheetScroll } from '@/design/lists/renderSheetScroll';
import { SectionedList } from '@/design/lists/SectionedList';
import { ThemedRefreshControl } from '@/design/lists/ThemedRefreshControl';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { colors } from '@/design/theme/colors';
import { useLocalization } from '@/i18n/useLocalization';
import { confirmStopWorkflow } from '../actions/workflowRunHelpers';
import { Card } from '../components/Card';
import { Category } from '../components/Category';
import { SkeletonLoader } from '../components/SkeletonLoader';
import { useWorkflowRuns } from '../hooks/useWorkflowRuns';
import { type RunsSection, runsSelectors } from '../state/runs';

type Run = RunsSection['data'][number];

/** The automations that a contact is in or has gone through. */
export default function WorkflowsScreen() {
  const { id, variant = 'contact-profile' } = useRoute<RouteProp<RouteParams, 'Workflows'>>().params;
  const { t } = useLocalization();
  const texts = t.contactProfile.workflows;
  const sections = useAppSelector((state) => runsSelectors.getSortedWorkflowRuns(state, id));
  const { isLoading, isError, isLoaded, isRefreshing, refresh, retry, next } = useWorkflowRuns(id);
  const close = useCloseOnce();

  const getEmptyView = () => {
    if (isError) return <LoadFailed onRetry={retry} />;
    if (id && !isLoaded) return <SkeletonLoader />;
    return <EmptyState.Stacksheet title={texts.empty.title()} description={texts.empty.description()} style={$empty} />;
  };
  const renderRun = (run: Run) => (
    <View style={$row}>
      <Card
        {...run}
        stop={() => confirmStopWorkflow(run)}
        vlineVariant={run.isLast && run.status !== 'PENDING' ? 'half' : 'default'}
      />
    </View>
  );
  return (
    <StackSheet.Container>
      {variant === 'preview' ? (
        <StackSheet.Header title={texts.title()} ExitIcon={StackSheet.Exit} onExitPress={() => close()} />
      ) : (
        <StackSheet.Header
          title={texts.title()}
          BackIcon={StackSheet.Back}
          onBackPress={() => close()}
          ExitIcon={StackSheet.Exit}
          onExitPress={() => pop(2)}
        />
      )}
      {sections.length === 0 ? (
        getEmptyView()
      ) : (
        <SectionedList<RunsSection, Run>
          data={sections}
          childrenKey="data"
          keyExtractor={(item) => `workflow_runs_${isSectionHeader<RunsSection>(item) ? item.kind : item.id}`}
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
          refreshControl={<ThemedRefreshControl onRefresh={refresh} />}
          ListFooterComponent={
            isLoading && !isRefreshing ? <ActivityIndicator size="small" color={colors.text.secondary} /> : undefined
          }
        />
      )}
    </StackSheet.Container>
  );
}

const $empty: ViewStyle = { marginTop: 100 };
const $list: ViewStyle = { paddingTop: 8, paddingBottom: 100 };
const $row: ViewStyle = { paddingHorizontal: 16 };
