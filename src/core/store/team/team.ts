import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { Member } from '@/model/people';
import { root } from '../store';
import { getTeamMembers } from './actions';

/** A colleague. If a presence event arrives before the list of members, only `id` and `isOnline` are known. */
export type TeamMember = Partial<Member> & { id: string; isOnline?: boolean };

export const membersAdapter = createEntityAdapter<TeamMember>();

const initialState = { members: membersAdapter.getInitialState() };
type TeamState = typeof initialState;

export const team = createSlice({
  name: 'team',
  initialState,
  reducers: {
    updateMember: ({ members }, { payload }: { payload: TeamMember }) => {
      membersAdapter.upsertOne(members, payload);
    },
    updateMembers: ({ members }, { payload }: { payload: TeamMember[] }) => {
      membersAdapter.upsertMany(members, payload);
    },
  },
  extraReducers: (builder) => {
    // Members who have left the workspace are kept, because timelines still show their names.
    builder.addCase(getTeamMembers.fulfilled, ({ members }, { payload }) => {
      membersAdapter.upsertMany(members, payload);
    });
  },
});

export const { updateMember, updateMembers } = team.actions;

team.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    team: TeamState;
  }
}
