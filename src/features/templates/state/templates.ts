import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import { root } from '@/core/store/store';
import { getTemplates, type TemplateNode } from './actions';

export const templatesAdapter = createEntityAdapter<TemplateNode>({
  sortComparer: (a, b) => a.title.toUpperCase().localeCompare(b.title.toUpperCase()),
});

const initialState = {
  isLoading: false,
  isError: false,
  templates: templatesAdapter.getInitialState(),
  /** The load that is waited for. An older one may belong to another channel. */
  request: '',
};
export type TemplatesState = typeof initialState;

/** The message templates that the conversation last asked for can use. */
export const templates = createSlice({
  name: 'templates',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(getTemplates.pending, (state, { meta }) => {
        state.request = meta.requestId;
        state.isError = false;
        state.isLoading = true;
        if (!meta.arg.keep) templatesAdapter.removeAll(state.templates);
      })
      .addCase(getTemplates.fulfilled, (state, { payload, meta }) => {
        if (state.request !== meta.requestId) return;
        state.isLoading = false;
        // A folder comes with both answers.
        templatesAdapter.removeAll(state.templates);
        templatesAdapter.addMany(state.templates, payload);
      })
      .addCase(getTemplates.rejected, (state, { meta }) => {
        if (state.request !== meta.requestId) return;
        state.isLoading = false;
        state.isError = !meta.aborted;
      });
  },
});

templates.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    templates: TemplatesState;
  }
}
