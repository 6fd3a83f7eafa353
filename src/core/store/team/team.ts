import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import type { Member } from '@/model/people';
import { root } from '../store';
import { getTeamMembers } from './actions';

/** A colleague. Presence may report one before the list names them: then there is only `id` and `isOnline`. */
export type TeamMember = Partial<Member> & { id: string; isOnline?: boolean };

export const membersAdapter = createEntityAdapter<TeamMember>();

const initialState = { members: membersAdapter.getInitialState() };
export type TeamState = typeof initialState;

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
    // Whoever has left the workspace stays: timelines still name them.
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
