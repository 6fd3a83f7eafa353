import { type RouteProp, useRoute } from '@react-navigation/native';
import type { RouteParams } from '@/core/navigation/types';
import { BottomSheet } from '../sheet/BottomSheet';
import { ActionRows } from './ActionRows';
import { ActionSheet } from './ActionSheet';
import { ActionTiles } from './ActionTiles';

/** A sheet with an optional header, a row of tiles and a list of rows. All come from the route's parameters. */
export default function QuickActions() {
  const { header, horizontal = [], vertical = [] } = useRoute<RouteProp<RouteParams, 'QuickActions'>>().params ?? {};
  const hasHeader = !!header && Object.keys(header).length > 0;
  return (
    <ActionSheet label={header?.title}>
      {hasHeader && <BottomSheet.Header {...header} />}
      <ActionTiles items={horizontal} />
      <ActionRows entries={vertical} />
    </ActionSheet>
  );
}
