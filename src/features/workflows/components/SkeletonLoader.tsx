import { View, type ViewStyle } from 'react-native';
import { SkeletonContainer } from '@/design/shared/SkeletonContainer';
import { SkeletonRepeater } from '@/design/shared/SkeletonRepeater';
import { borders } from '@/design/theme/borders';
import { useLocalization } from '@/i18n/useLocalization';
import { Category } from './Category';
import { VLine } from './VLine';

const Loader = () => (
  <View style={$row}>
    <VLine />
    <SkeletonContainer style={$card}>
      <View style={[$bar, { width: '75%' }]} />
      <View style={[$bar, { width: '60%', marginTop: 8 }]} />
      <View style={[$bar, { width: '30%', marginTop: 4 }]} />
    </SkeletonContainer>
  </View>
);

/** The placeholder of a contact's workflows while they load. */
export function SkeletonLoader() {
  const { t } = useLocalization();
  return (
    <View style={$inset}>
      <Category title={t.contactProfile.workflows.categories.active()} />
      <SkeletonRepeater amount={2}>
        <Loader />
      </SkeletonRepeater>
    </View>
  );
}

const $inset: ViewStyle = { paddingTop: 8, paddingHorizontal: 16 };
const $row: ViewStyle = { flexDirection: 'row' };
const $card: ViewStyle = {
  flex: 1,
  height: 95,
  marginVertical: 6,
  paddingHorizontal: 14,
  justifyContent: 'center',
  borderRadius: borders.base,
};
const $bar: ViewStyle = { height: 14, borderRadius: 4 };
