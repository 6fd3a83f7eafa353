/*
 * Shows the details of one chat as a scrolling list of titled groups of actions. The route gives
 * the chat's id and type, and the type selects which function builds the sections. For a group,
 * its data and the user's permissions are fetched first and passed on, while a direct chat needs
 * just the id. The screen itself only lays out the sections it receives.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RouteParams } from '@/core/navigation/types';
import { Category } from '@/design/inputs/Category';
import { Menu } from '@/design/quickActions/Menu';
import { useLeaveRoute } from '@/design/shared/useLeaveRoute';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import { getAboutV2DirectActions, getAboutV2GroupActions } from '../actions/aboutSections';
import { useGroup } from '../hooks/useGroup';
import { useTeamchatPermissions } from '../hooks/useTeamchatPermissions';

/** The details and actions of a chat. */
export default function AboutScreen() {
  const { id, type } = useRoute<RouteProp<RouteParams, 'About'>>().params;
  const { t } = useLocalization();
  const leave = useLeaveRoute();
  const { hint } = useColours();
  const { bottom } = useSafeAreaInsets();
  // The route has the type in lower case, unlike the "GROUP" of a chat itself.
  const isGroup = type === 'group';
  // Hooks must run in every render, so a direct chat passes an empty id instead of skipping the
  // call.
  const { group } = useGroup(isGroup ? id : '');
  const { isOwner, isDeletingGroupAvailable } = useTeamchatPermissions(group);
  const sections = isGroup
    ? getAboutV2GroupActions(t, id, group, { owner: isOwner, delete: isDeletingGroupAvailable })
    : getAboutV2DirectActions(t, id);
  // Stands before the action's own props in `Menu`, so an action that brings its own `iconProps`
  // replaces this colour.
  const iconProps = { color: hint };
  return (
    <StackSheet.Container>
      <StackSheet.Header title={t.teamchat.about.title()} BackIcon={StackSheet.Exit} onBackPress={leave} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[$content, { paddingBottom: bottom }]}>
        {sections.map(({ title, actions }, index) => (
          <View key={title ?? index} style={$section}>
            {!!title && <Category title={title} style={$title} />}
            {actions.map((action) => (
              <Menu key={action.title} iconProps={iconProps} {...action} />
            ))}
          </View>
        ))}
      </ScrollView>
    </StackSheet.Container>
  );
}

const $content: ViewStyle = { paddingTop: 16, paddingHorizontal: 16 };
const $section: ViewStyle = { marginBottom: 32 };
const $title: ViewStyle = { marginBottom: 4 };
