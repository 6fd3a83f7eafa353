import { ApiError } from '@/core/api/errors';
import { getActor } from '@/core/session/Actor';
import type { AppDispatch } from '@/core/store/store';
import type { NewContactHandle } from '@/model/contact';
import { type FormField, planSave } from '../logic/editForm';
import { isAddressTaken } from '../logic/isAddressTaken';
import { addContactHandle, deleteContactHandle, getContactAttributeDetails, updateContact } from '../state/actions';

/** `fieldIds` are the fields that were not saved, and `suspectIds` those of them that can have caused the failure. */
export type SaveFailure = { error: unknown; fieldIds: string[]; suspectIds: string[] };

type Save = { contactId: string; conversationId?: string; fields: FormField[] };

/** Saves the changed fields, one request after the other. Returns those that failed; the others are saved. */
export const saveContactForm =
  ({ contactId, conversationId, fields }: Save) =>
  async (dispatch: AppDispatch): Promise<SaveFailure[]> => {
    const actor = getActor();
    const { added, emptied, updated } = planSave(fields);
    const failures: SaveFailure[] = [];
    const attempt = async (request: { unwrap: () => Promise<unknown> }, sent: FormField[]) => {
      try {
        await request.unwrap();
      } catch (error) {
        const isTaken = error instanceof ApiError && isAddressTaken(error.throwable);
        const suspects = isTaken ? sent.filter(({ patch }) => patch.type === 'HANDLE') : sent;
        failures.push({ error, fieldIds: sent.map(({ id }) => id), suspectIds: suspects.map(({ id }) => id) });
      }
    };

    for (const field of added) {
      const handle = { ...field.patch.data, primary: true } as NewContactHandle;
      await attempt(dispatch(addContactHandle({ id: contactId, handle, actor })), [field]);
    }

    // Sent even without changes: the platform expects it with every save.
    const changes = updated.map(({ patch }) => patch);
    await attempt(dispatch(updateContact({ id: contactId, changes, conversationId, actor })), updated);

    for (const field of emptied) {
      await attempt(dispatch(deleteContactHandle({ id: contactId, handleIds: [field.id], actor })), [field]);
    }
    // Loads the ids of new addresses. Without them a form that stays open would add the same addresses again.
    const reload = dispatch(getContactAttributeDetails({ id: contactId, actor }));
    if (failures.length > 0) await reload;
    return failures;
  };
