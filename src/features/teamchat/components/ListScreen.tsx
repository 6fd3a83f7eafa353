import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { CommonBlurredHeader, type CommonBlurredHeaderProps } from '@/design/headers/CommonBlurredHeader';
import { useColours } from '@/design/theme/useColours';

type Props = CommonBlurredHeaderProps & { children: ReactNode };

/** The frame of a list opened from the overview. The header covers the top of the list, which needs a padding there. */
export function ListScreen({ children, ...header }: Props) {
  const { ground: backgroundColor } = useColours();
  return (
    <View style={[$screen, { backgroundColor }]}>
      <View style={$over}>
        <CommonBlurredHeader {...header} />
      </View>
      {children}
    </View>
  );
}

const $screen: ViewStyle = { flex: 1 };
const $over: ViewStyle = { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 };
