/*
 * Shows one section of the gallery at a time, under a bar with a back button and a switch between
 * the light and the dark theme. The choice lives in the route and not in component state: a press
 * on a tab sets the route's parameter, the route hook hands back the new title, and the render
 * looks that title up in the list of sections. Titles therefore act as identifiers and as React
 * keys, and two sections must not share one.
 */
import {
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { ScrollView, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Press } from '../buttons/Press';
import { Icon } from '../icons/Icon';
import { Text } from '../text/Text';
import { MEDIUM_HIT_SLOP } from '../theme/constants';
import { themes } from '../theme/themes';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';
import { sections } from './sections';

/**
 * The parameters as a whole may be undefined, when the screen is opened without a chosen section,
 * so they are read with optional chaining.
 */
type Route = RouteProp<{ Gallery: { section?: string } | undefined }>;

/**
 * All components of the design system in their different states, for developers. It is at /gallery in the browser and
 * in the development menu of phones. Not part of the released app.
 */
export default function GalleryScreen() {
  const { top } = useSafeAreaInsets();
  const { isDarkMode, setTheme } = useTheme();
  const { accent, ground: backgroundColor, ink: color } = useColours();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  // A route parameter, so that a reload of the browser shows the same section.
  const title = useRoute<Route>().params?.section;
  // A missing or unknown title falls back to the first section: "Lists" finds its entry, while
  // "lists" or undefined shows "Text". An empty list would give undefined, which the check inside
  // the scroll view covers.
  const chosen = sections.find((section) => section.title === title) ?? sections[0];
  return (
    <View style={[$screen, { backgroundColor, paddingTop: top }]}>
      <View style={$bar}>
        {navigation.canGoBack() && (
          <Press label="Back" onPress={navigation.goBack} hitSlop={MEDIUM_HIT_SLOP}>
            <Icon name="chevronLeft" />
          </Press>
        )}
        <Text preset="Display xs" text="Gallery" color={color} style={$title} />
        <Press
          label={isDarkMode ? 'Light look' : 'Dark look'}
          onPress={() => setTheme(isDarkMode ? themes.light : themes.dark)}
        >
          <Icon name={isDarkMode ? 'sun' : 'moon'} />
        </Press>
      </View>
      <View role="tablist" style={$tabs}>
        {sections.map((section) => (
          <Press
            key={section.title}
            role="tab"
            selected={section === chosen}
            onPress={() => navigation.setParams({ section: section.title })}
            style={$tab}
          >
            <Text preset="Text sm" text={section.title} color={section === chosen ? accent : color} />
          </Press>
        ))}
      </View>
      <ScrollView contentContainerStyle={$content}>{chosen && <chosen.Section />}</ScrollView>
    </View>
  );
}

const $screen: ViewStyle = { flex: 1 };
const $bar: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 };
const $title: ViewStyle = { flex: 1 };
const $tabs: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8 };
const $tab: ViewStyle = { paddingVertical: 6, paddingHorizontal: 8 };
/**
 * The screen adds just the top inset, so the 80 at the bottom lets the last sample scroll clear of
 * the lower edge.
 */
const $content: ViewStyle = { padding: 16, paddingBottom: 80 };
