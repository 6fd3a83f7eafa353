/*
 * Shows a form whose values are worked out on every render: the group's stored texts, overlaid
 * with whatever has been typed. A change that reaches the store while the form is open therefore
 * appears in the fields that the user has not touched. Submitting reads the group once more,
 * dispatches the update through `save`, and also hands over a callback that pushes this screen
 * again with the typed texts as its `edits`.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { TextStyle, ViewStyle } from 'react-native';
import { push } from '@/core/navigation/navigationService';
import type { RouteParams } from '@/core/navigation/types';
import { store, useAppSelector } from '@/core/store/store';
import { NotLoaded } from '@/design/emptyState/NotLoaded';
import { TextInputField } from '@/design/inputs/TextInputField';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { useLocalization } from '@/i18n/useLocalization';
import { KeyboardAwareScrollView } from '@/platform/KeyboardAvoidance';
import { SaveInformation, Saving } from '../components/group/HeaderActions';
import { useGroup } from '../hooks/useGroup';
import { useSaveGroup } from '../hooks/useSaveGroup';
import { useTeamchatPermissions } from '../hooks/useTeamchatPermissions';
import { updateGroup } from '../state/chatActions';
import { getGroup, getGroupToEdit } from '../state/selectGroups';

/** Edits the name and the description of a group. */
export default function InformationScreen() {
  // `edits` is absent on an ordinary opening. It is filled when `submit` has the screen pushed
  // again, and then becomes the first value of `typed`.
  const { id, edits = {} } = useRoute<RouteProp<RouteParams, 'Information'>>().params;
  const { t } = useLocalization();
  const { close, save, isSaving } = useSaveGroup();
  const { group, hasFailed, retry } = useGroup(id);
  const { isEditingGroupAvailable: editable } = useTeamchatPermissions(group);
  // Only what the user has typed. Saving sends all fields, so the others must be the group's present ones: older ones
  // would undo a colleague's change.
  const [typed, setTyped] = useState(edits);

  const texts = t.teamchat.information;
  const { name: nameTexts, description: descriptionTexts } = texts.actions;
  const saved = useAppSelector((state) => getGroupToEdit(state, id));
  // Absent texts become empty ones, so the inputs always have a string, and an absent description
  // does not differ from an empty one in the comparison below.
  const stored = { name: saved?.name ?? '', description: saved?.description ?? '' };
  // The later spread wins. With 'Sales' and 'Old' stored and `{ description: 'New' }` typed, the
  // result is 'Sales' and 'New'.
  const { name, description } = { ...stored, ...typed };
  // Only a typed name can be missing. Until the group has loaded, the stored name is empty too,
  // and that must not show an error. A name of spaces counts as missing.
  const isNameMissing = typed.name !== undefined && !typed.name.trim();
  // Compares the texts themselves, so typing something and then restoring the old text is no
  // change.
  const isChanged = name !== stored.name || description !== stored.description;

  const submit = () => {
    // Read at the moment of the press rather than taken from the last render. It serves as the
    // state to fall back to, and also supplies the visibility, which is sent along although this
    // form does not edit it.
    const fallback = getGroup(store.getState(), id);
    if (!fallback) return;
    const data = { name, description, visibilityStatus: fallback.visibilityStatus };
    // The second callback passes on `typed` and not the merged texts. A form opened by it still
    // takes its untouched fields from the store.
    void save(
      () => store.dispatch(updateGroup({ id, data, fallback })),
      () => push('Information', { id, edits: typed }),
    );
  };
  // Without an icon the header offers no saving. While a save runs, `Saving` takes this place
  // whatever the texts are.
  const SaveIcon = isChanged && !isNameMissing ? SaveInformation : undefined;
  return (
    <StackSheet.Container>
      <StackSheet.Header
        title={texts.title()}
        BackIcon={StackSheet.Exit}
        onBackPress={() => close()}
        ExitIcon={isSaving ? Saving : SaveIcon}
        exitLabel={texts.save()}
        onExitPress={submit}
      />
      {group ? (
        <KeyboardAwareScrollView bottomOffset={20} keyboardShouldPersistTaps="handled" contentContainerStyle={$content}>
          <TextInputField
            title={nameTexts.title()}
            placeholder={nameTexts.placeholder()}
            value={name}
            onChangeText={(text) => setTyped({ ...typed, name: text })}
            error={isNameMissing ? nameTexts.empty() : ''}
            editable={editable && !isSaving}
            withClear={false}
          />
          <TextInputField
            title={descriptionTexts.title()}
            helper={descriptionTexts.helper()}
            placeholder={descriptionTexts.placeholder()}
            value={description}
            onChangeText={(text) => setTyped({ ...typed, description: text })}
            editable={editable && !isSaving}
            withClear={false}
            multiline
            containerStyle={$tall}
            style={$lines}
          />
        </KeyboardAwareScrollView>
      ) : (
        <NotLoaded hasFailed={hasFailed} onRetry={retry} />
      )}
    </StackSheet.Container>
  );
}

const $content: ViewStyle = { paddingTop: 16, paddingHorizontal: 16, gap: 24 };
/**
 * The automatic height lets the field grow with its lines, starting from the minimum.
 */
const $tall: ViewStyle = { height: 'auto', minHeight: 96, alignItems: 'flex-start' };
const $lines: TextStyle = { height: 'auto', minHeight: 80, textAlignVertical: 'top', paddingVertical: 12 };
