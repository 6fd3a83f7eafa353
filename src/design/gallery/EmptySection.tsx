import { View } from 'react-native';
import { EmptyState } from '../emptyState/EmptyState';
import { colors } from '../theme/colors';
import { Sample } from './Sample';

export function EmptySection() {
  return (
    <>
      <Sample title="direct chats">
        <View style={{ height: 460 }}>
          <EmptyState.Directs />
        </View>
      </Sample>
      <Sample title="bottom sheet" style={{ backgroundColor: colors.background.primary, paddingBottom: 32 }}>
        <EmptyState.Bottomsheet title="No results" description="Try another word." />
      </Sample>
    </>
  );
}
