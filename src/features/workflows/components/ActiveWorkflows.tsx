import { type RouteProp, useRoute } from '@react-navigation/native';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import type { RouteParams } from '@/core/navigation/types';
import { deepMemo } from '@/design/theme/deepMemo';
import { CategoryMore } from '@/features/contacts/components/shared/CategoryMore';
import { useLocalization } from '@/i18n/useLocalization';
import type { WorkflowRun } from '@/model/workflow';
import { Card } from './Card';

/** The number of workflows shown in the profile. */
const LIMIT = 2;

type Props = { workflows?: WorkflowRun[]; style?: StyleProp<ViewStyle> };

/** The newest running workflows of a contact. */
export const ActiveWorkflows = deepMemo(function ActiveWorkflows({ workflows = [], style }: Props) {
  const { contactId } = useRoute<RouteProp<RouteParams, 'ContactProfile'>>().params;
  const { t } = useLocalization();
  if (workflows.length === 0) return null;

  const hasMore = workflows.length > LIMIT;
  const openAll = () => {
    haptic.medium();
    if (hasMore) openBottomSheet('Workflows', { id: contactId });
  };
  return (
    <View style={style}>
      <CategoryMore
        title={t.contactProfile.activeAutomations.title()}
        onPress={openAll}
        helperStyle={!hasMore && { display: 'none' }}
      />
      <View style={$cards}>
        {workflows.slice(0, LIMIT).map((run) => (
          <Card key={run.id} {...run} variant="preview" />
        ))}
      </View>
    </View>
  );
});

const $cards: ViewStyle = { marginTop: 10, gap: 8 };
