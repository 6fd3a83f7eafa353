import { type RouteProp, useRoute } from '@react-navigation/native';
import { View, type ViewStyle } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import type { RouteParams } from '@/core/navigation/types';
import { deepMemo } from '@/design/theme/deepMemo';
import { CategoryMore } from '@/features/contacts/components/shared/CategoryMore';
import { useLocalization } from '@/i18n/useLocalization';
import type { WorkflowRun } from '@/model/workflow';
import { Card } from './Card';

/** The number of workflows shown in the profile. */
const LIMIT = 2;

/** The newest running workflows of a contact. */
export const ActiveWorkflows = deepMemo(function ActiveWorkflows({ workflows }: { workflows: WorkflowRun[] }) {
  const { contactId } = useRoute<RouteProp<RouteParams, 'ContactProfile'>>().params;
  const { t } = useLocalization();
  if (workflows.length === 0) return null;

  const hasMore = workflows.length > LIMIT;
  const openAll = withHaptic(() => openBottomSheet('Workflows', { id: contactId }));
  return (
    <View>
      <CategoryMore title={t.contactProfile.activeAutomations.title()} onPress={hasMore ? openAll : undefined} />
      <View style={$cards}>
        {workflows.slice(0, LIMIT).map((run) => (
          <Card key={run.id} {...run} variant="preview" />
        ))}
      </View>
    </View>
  );
});

const $cards: ViewStyle = { marginTop: 10, gap: 8 };
