import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { HeaderTitle } from '../headers/HeaderTitle';
import { Divider } from '../stackSheet/Divider';
import { SearchBar as FullSearchBar, type SearchBarProps } from '../stackSheet/SearchBar';
import { Exit } from '../stackSheet/sheetIcons';
import { text } from '../text/textStyles';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { LUNAR_MODAL_BORDERS } from '../theme/constants';
import { deepMemo } from '../theme/deepMemo';
import { typography } from '../theme/typography';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';

function Container({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) {
  const backgroundColor = useColours().card;
  return <View style={[$container, { backgroundColor }, style]}>{children}</View>;
}

type HeaderProps = {
  title?: string;
  headerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
};

const Header = deepMemo(function Header({ title = ' ', headerStyle, titleStyle }: HeaderProps) {
  const color = useColours().ink;
  return (
    <>
      <View style={[$header, headerStyle]}>
        <HeaderTitle text={title} numberOfLines={1} style={[text.bottomSheetTitle, $title, { color }, titleStyle]} />
      </View>
      <Divider />
    </>
  );
});

function SearchBar({ style, ...rest }: SearchBarProps) {
  const { key } = useTheme();
  const backgroundColor = adaptable(key, colors.lunar.dark230, colors.greyscale.grey950);
  const iconColor = adaptable(key, colors.lunar.dark740, colors.greyscale.grey710);
  return <FullSearchBar {...rest} iconColor={iconColor} style={[$search, { backgroundColor }, style]} />;
}

/** Components for the contents of the route "Modal". */
export const ModalSheet = { Container, Header, SearchBar, Exit };

const $container: ViewStyle = { ...LUNAR_MODAL_BORDERS, height: '100%', overflow: 'hidden' };
const $header: ViewStyle = { flexDirection: 'row', justifyContent: 'center', marginTop: 8 };
const $title: TextStyle = {
  flex: 0.76,
  marginTop: 20,
  marginBottom: 16,
  textAlign: 'center',
  fontWeight: typography.weights.bold,
};
const $search: ViewStyle = { height: 36, marginVertical: 10 };
