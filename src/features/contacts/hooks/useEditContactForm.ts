import { useRef, useState } from 'react';
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { ApiError, HttpStatusCodes } from '@/core/api/errors';
import { haptic } from '@/core/helpers/haptic';
import { push } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { useBusy } from '@/design/shared/useBusy';
import { useIsOpen } from '@/design/shared/useIsOpen';
import { useLocalization } from '@/i18n/useLocalization';
import { dismissKeyboard } from '@/platform/keyboard';
import { type SaveFailure, saveContactForm } from '../actions/saveContactForm';
import { getAttributeWithHandlesForContactForm } from '../logic/attributeRows';
import { type FormField, getFormFields, getProblem } from '../logic/editForm';
import type { ContactAttribute, CustomerContact, Edits, FormValue } from '../state/types';

/** The values that the platform has refused, by field. Each error shows until its value changes. */
type Refusals = Record<string, { value: FormValue; reason: string }>;

type Focusable = { focus: () => void };

/**
 * The form that edits a contact. It stores only what the user has changed and shows it over the contact, so that a live
 * change of the contact never overwrites a typed text. `earlier`: changes that could not be saved.
 */
export function useEditContactForm(attributes: ContactAttribute[], contact?: CustomerContact, earlier: Edits = {}) {
  const { t } = useLocalization();
  const [edits, setEdits] = useState(earlier);
  const [refusals, setRefusals] = useState<Refusals>({});
  const [isTried, setIsTried] = useState(false);
  const { isBusy: isSaving, begin, end } = useBusy();
  const inputs = useRef(new Map<string, Focusable>());
  const isOpen = useIsOpen();

  const groups = getFormFields(getAttributeWithHandlesForContactForm(attributes, contact), contact, edits);
  const fields = groups.flat();

  const getError = (field: FormField) => {
    const problem = isTried && getProblem(field);
    if (problem) return t.editProfile.new.form.errors[problem]();
    const refusal = refusals[field.id];
    return refusal && refusal.value === field.value ? refusal.reason : undefined;
  };

  /** Shows an error of a single field below that field, and any other error in an alert. */
  const explain = ({ error, suspectIds }: SaveFailure) => {
    const [id = ''] = suspectIds;
    const isRefusal = error instanceof ApiError && error.statusCode < HttpStatusCodes.INTERNAL_SERVER_ERROR;
    if (!isRefusal || !error.userMessage || suspectIds.length !== 1) return ErrorMsg.show({ t, error });
    haptic.error();
    const refusal = { value: fields.find((field) => field.id === id)?.value, reason: error.userMessage };
    setRefusals((known) => ({ ...known, [id]: refusal }));
    inputs.current.get(id)?.focus();
  };

  const save = async (conversationId: string, onSaved: () => void): Promise<void> => {
    setIsTried(true);
    const wrong = fields.find(getProblem);
    if (wrong) return inputs.current.get(wrong.id)?.focus();
    if (!begin()) return;
    haptic.medium();
    dismissKeyboard();
    if (!contact) return onSaved();
    const failures = await store.dispatch(saveContactForm({ contactId: contact.id, conversationId, fields }));
    const [failure] = failures;
    if (!failure) {
      // Still saving: another press while the form closes would add new addresses again.
      if (isOpen()) onSaved();
      return;
    }
    // Drop the edits that are saved: they would hide later changes of the contact, and the next save would undo those.
    const unsavedIds = new Set(failures.flatMap(({ fieldIds }) => fieldIds));
    const unsaved = Object.fromEntries(Object.entries(edits).filter(([id]) => unsavedIds.has(id)));
    if (!isOpen()) {
      // Open a form of its own: another one for the contact may be open by now, with other changes.
      const reopen = () => push('EditContactProfile', { contactId: contact.id, conversationId, edits: unsaved });
      return ErrorMsg.showUnsaved(t, failure.error, reopen);
    }
    setEdits(unsaved);
    end();
    failures.forEach(explain);
  };

  return {
    groups,
    getError,
    isDirty: fields.some(({ isChanged }) => isChanged),
    isSaving,
    /** Does nothing during a save: what is typed then would be lost when the form closes. */
    change(id: string, value: FormValue) {
      if (!isSaving) setEdits((current) => ({ ...current, [id]: value }));
    },
    /** Stores the text input of a field, so that the form can focus it when its value has an error. */
    register: (id: string) => (input: Focusable | null) => {
      if (input) inputs.current.set(id, input);
      else inputs.current.delete(id);
    },
    save,
  };
}
