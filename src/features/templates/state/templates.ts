import { createEntityAdapter, createSlice, type EntityState } from '@reduxjs/toolkit';
import { begin, end, IDLE, type Loading } from '@/core/store/loading';
import { root } from '@/core/store/store';
import { getTemplates, type TemplateNode } from './actions';

export const templatesAdapter = createEntityAdapter<TemplateNode>({
  sortComparer: (a, b) => a.title.toUpperCase().localeCompare(b.title.toUpperCase()),
});

type TemplatesState = Loading & { channelId?: string; templates: EntityState<TemplateNode, string> };
const initialState: TemplatesState = { ...IDLE, templates: templatesAdapter.getInitialState() };

/** The templates of the channel that was loaded last. */
export const templates = createSlice({
  name: 'templates',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(getTemplates.pending, (state, { meta }) => {
        begin(state, meta.requestId);
        // Templates of the same channel stay until the answer arrives, so that the list keeps its place.
        if (state.channelId !== meta.arg.channelId) templatesAdapter.removeAll(state.templates);
        state.channelId = meta.arg.channelId;
      })
      .addCase(getTemplates.fulfilled, (state, { payload, meta }) => {
        end(state, meta);
        // An older answer may belong to another channel.
        if (state.lastLoad !== meta.requestId) return;
        // Two requests return folders, so a folder can be in the list twice. `addMany` keeps the first copy, which comes from
        // an answer that is cached for one minute. The other answer is cached for five.
        templatesAdapter.removeAll(state.templates);
        templatesAdapter.addMany(state.templates, payload);
      })
      .addCase(getTemplates.rejected, (state, { meta }) => end(state, meta));
  },
});

templates.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    templates: TemplatesState;
  }
}
