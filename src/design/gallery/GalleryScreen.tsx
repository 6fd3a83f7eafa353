import { useState } from 'react';
import { ScrollView, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Press } from '../buttons/Press';
import { Icon } from '../icons/Icon';
import { Text } from '../text/Text';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { themes } from '../theme/themes';
import { useTheme } from '../theme/useTheme';
import { basicSections } from './basicSections';
import { sharedSections } from './sharedSections';

const sections = [...basicSections, ...sharedSections];

/** Every component of the design system in its states, for whoever works on it. Not part of the released app. */
export default function GalleryScreen({ initialSection }: { initialSection?: string }) {
  const { top } = useSafeAreaInsets();
  const { key, isDarkMode, setTheme } = useTheme();
  const [title, setTitle] = useState(initialSection);
  const chosen = sections.find((section) => section.title === title) ?? sections[0];
  const color = adaptable(key, colors.text.primary, colors.lightmode.text.black);
  const accent = adaptable(key, colors.primary.blue480, colors.primary.primary560);
  const backgroundColor = adaptable(key, colors.lunar.dark60, colors.greyscale.white);
  return (
    <View style={[$screen, { backgroundColor, paddingTop: top }]}>
      <View style={$bar}>
        <Text preset="Display xs" text="Gallery" color={color} />
        <Press
          label={isDarkMode ? 'Light look' : 'Dark look'}
          onPress={() => setTheme(isDarkMode ? themes.light : themes.dark)}
        >
          <Icon name={isDarkMode ? 'sun' : 'moon'} />
        </Press>
      </View>
      <View>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={$tabs}>
          {sections.map((section) => (
            <Press
              key={section.title}
              role="tab"
              selected={section === chosen}
              onPress={() => setTitle(section.title)}
              style={$tab}
            >
              <Text preset="Text sm" text={section.title} color={section === chosen ? accent : color} />
            </Press>
          ))}
        </ScrollView>
      </View>
      <ScrollView contentContainerStyle={$content}>{chosen && <chosen.Section />}</ScrollView>
    </View>
  );
}

const $screen: ViewStyle = { flex: 1 };
const $bar: ViewStyle = { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', padding: 16 };
const $tabs: ViewStyle = { paddingHorizontal: 8 };
const $tab: ViewStyle = { padding: 8 };
const $content: ViewStyle = { padding: 16, paddingBottom: 80 };
