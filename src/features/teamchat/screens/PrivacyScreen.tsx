import { type RouteProp, useRoute } from '@react-navigation/native';
import { haptic } from '@/core/helpers/haptic';
import type { RouteParams } from '@/core/navigation/types';
import { store } from '@/core/store/store';
import { NotLoaded } from '@/design/emptyState/NotLoaded';
import { PreferenceToggle } from '@/design/shared/PreferenceToggle';
import { useLeaveRoute } from '@/design/shared/useLeaveRoute';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { useLocalization } from '@/i18n/useLocalization';
import type { V2Chat } from '@/model/teamChat';
import { useGroup } from '../hooks/useGroup';
import { toOldGroupType } from '../logic/permissions';
import { updateGroup } from '../state/chatActions';
import { getGroup } from '../state/selectGroups';

/** The visibility that a press on the switch gives the group. */
const toggleGroupType = (group: V2Chat) => (toOldGroupType(group) === 'PUBLIC' ? 'CLOSED' : 'PUBLIC');

/** Chooses whether everybody may join a group. */
export default function PrivacyScreen() {
  const { id } = useRoute<RouteProp<RouteParams, 'Privacy'>>().params;
  const { t } = useLocalization();
  const leave = useLeaveRoute();
  const { group, hasFailed, retry } = useGroup(id);
  const texts = t.teamchat.privacy;

  const toggle = () => {
    haptic.medium();
    const fallback = getGroup(store.getState(), id);
    if (!fallback) return;
    const { name, description } = fallback;
    // An emptied description is stored as an empty text. Here it is sent as `null`, like one that was never written.
    const data = { name, description: description || null, visibilityStatus: toggleGroupType(fallback) } as const;
    // The store shows the change at once, and takes it back if it fails.
    void store.dispatch(updateGroup({ id, data, fallback }));
  };
  return (
    <StackSheet.Container>
      <StackSheet.Header title={texts.title()} BackIcon={StackSheet.Back} onBackPress={leave} />
      {group ? (
        <PreferenceToggle
          title={texts.actions.title()}
          description={texts.actions.description()}
          value={toOldGroupType(group) === 'CLOSED'}
          onChange={toggle}
        />
      ) : (
        <NotLoaded hasFailed={hasFailed} onRetry={retry} />
      )}
    </StackSheet.Container>
  );
}
