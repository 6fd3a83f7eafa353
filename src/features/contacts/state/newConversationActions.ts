/*
 * These thunks ask the platform for what starting a conversation needs: handles that match a
 * search, the entrypoints of one handle, and the creation of a contact. Both lookups hand the
 * thunk's abort signal to their requests. Adding a contact does not, and it rejects with a value
 * that the caller has to handle.
 */
import { createAsyncThunk } from '@reduxjs/toolkit';
import { setActorOf } from '@/core/api/errors';
import { RestApi } from '@/core/api/RestApi';
import { getActor } from '@/core/session/Actor';
import { createAppThunk } from '@/core/store/store';
import type { NewContactRequest } from '@/model/contact';
import { getSignificantDigits } from '../logic/phoneText';

// No slice stores these answers. The screen that asks keeps them.

type Search = { page?: number; q: string; size?: number };

export const getContactHandles = createAppThunk(
  'contacts/getContactHandles',
  async ({ page, q, size }: Search, { signal }) => {
    const ask = async (text: string) => (await RestApi.getContactHandles({ page, q: text, size, signal })).data;
    const found = await ask(q);
    const digits = getSignificantDigits(q);
    // A second search runs only if the first found nothing, the text has at least three digits and
    // it is not already those digits alone. Otherwise the same question would be asked twice.
    const isWrittenAnotherWay = found.items.length === 0 && digits.length > 2 && digits !== q;
    const { items: handles, page: cursor } = isWrittenAnotherWay ? await ask(digits) : found;
    return { handles, page: cursor };
  },
);

export const getContactEntrypoints = createAppThunk(
  'contacts/getContactEntrypoints',
  async ({ contactHandleId }: { contactHandleId: string }, { signal }) => {
    const { data } = await RestApi.getEntrypoints({ contactHandleId, signal });
    return data;
  },
);

type NewContact = { firstName: string; lastName: string; email?: string; mobile?: string };

/** Rejects with the original error: only the platform's answer says why an address was refused. */
export const addContact = createAsyncThunk(
  'contacts/addContact',
  async ({ firstName, lastName, email, mobile }: NewContact, { rejectWithValue }) => {
    if (!email && !mobile) return rejectWithValue('No contact details');
    // Read before the request, since another user or workspace may be active by the time it fails.
    const actor = getActor();
    const request: NewContactRequest = { firstName, lastName, email, phoneNumber: mobile };
    try {
      return (await RestApi.addContact(request)).data;
    } catch (failure) {
      setActorOf(failure, actor);
      return rejectWithValue(failure);
    }
  },
);
