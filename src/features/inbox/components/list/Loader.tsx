import { View, type ViewStyle } from 'react-native';
import { Motion } from '@/design/motion/Motion';
import { useColours } from '@/design/theme/useColours';
import { useControlLabels } from '@/i18n/controlLabels';

/** The grey placeholder of a row that is still loading. */
function Loader() {
  const { surface } = useColours();
  const $tone = { backgroundColor: surface };
  return (
    <View style={$row}>
      <View style={[$icon, $tone]} />
      <View style={$column}>
        {WIDTHS.map((width) => (
          <View key={width} style={[$bar, { width }, $tone]} />
        ))}
      </View>
    </View>
  );
}

/** One animation for all rows. It needs no JavaScript while it runs, so it stays smooth while the app starts. */
function Loaders({ amount }: { amount: number }) {
  const labels = useControlLabels();
  return (
    <Motion role="progressbar" aria-label={labels.loading} style={$breath}>
      {Array.from({ length: amount }, (_, index) => `${index}`).map((place) => (
        <Loader key={place} />
      ))}
    </Motion>
  );
}

/** Stands in for the whole list while its first rows load. */
export const ListEmptyLoader = () => (
  <View style={$fill}>
    <Loaders amount={6} />
  </View>
);

/** Follows the rows while more of them load. */
export const ListFooterComponent = () => <Loaders amount={3} />;

const WIDTHS = ['45%', '25%', '70%'] as const;

const $breath = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0.5 } },
  animationDuration: 800,
  animationIterationCount: 'infinite' as const,
  animationDirection: 'alternate' as const,
  animationTimingFunction: 'ease-in-out' as const,
};
const $fill: ViewStyle = { flex: 1, overflow: 'hidden' };
const $row: ViewStyle = { height: 98, flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingVertical: 14 };
const $icon: ViewStyle = { width: 32, height: 32, borderRadius: 16 };
const $column: ViewStyle = { flex: 1, gap: 8 };
const $bar: ViewStyle = { height: 18, borderRadius: 4 };
