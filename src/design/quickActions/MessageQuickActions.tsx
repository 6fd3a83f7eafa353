import { type RouteProp, useRoute } from '@react-navigation/native';
import type { RouteParams } from '@/core/navigation/types';
import { ActionRows } from './ActionRows';
import { ActionSheet } from './ActionSheet';
import { QuickSelect } from './QuickSelect';

/** Quick reactions and a list of actions for a message. Without `quickSelect` there are no reactions. */
export default function MessageQuickActions() {
  const { quickSelect = {}, actions = [] } = useRoute<RouteProp<RouteParams, 'MessageQuickActions'>>().params ?? {};
  return (
    <ActionSheet>
      {Object.keys(quickSelect).length > 0 && <QuickSelect {...quickSelect} />}
      <ActionRows entries={actions} />
    </ActionSheet>
  );
}
