import {
  type AsyncThunkOptions,
  type AsyncThunkPayloadCreator,
  combineSlices,
  configureStore,
  createAsyncThunk,
  type Reducer,
  type ThunkDispatch,
  Tuple,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';
import type { ByActor } from '../api/createHttpClient';
import { getError, setActorOf } from '../api/errors';
import { getActor } from '../session/Actor';
import { beforeDrawing } from './drawing';
import { endings, withEndings } from './endings';
import { mergeNews } from './mergeNews';
import { withRestoredMembers } from './restored';
import { thunks } from './thunks';

/**
 * The state of every slice, by key. The store knows none of them; each slice adds itself beside its definition:
 *
 *     inbox.injectInto(root);
 *     declare module '@/core/store/store' {
 *       interface FeatureSlices { inbox: InboxState }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface FeatureSlices {}

/**
 * All slices are injected before the first render, so none is optional here. In a test, a slice is undefined until its
 * file has been imported; `import '@/app/slices'` adds all.
 */
export type RootState = { [Key in keyof FeatureSlices]: FeatureSlices[Key] };
export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>;

const slices = combineSlices().withLazyLoadedSlices<FeatureSlices>();
const reduce: Reducer<RootState, UnknownAction, RootState | undefined> = (state, action) =>
  slices(state, action) as RootState;

/** The root reducer. Slices add themselves to it with `inject`. */
export const root = Object.assign(reduce, {
  inject(slice: { reducerPath: string; reducer: Reducer }, config?: { overrideExisting?: boolean }) {
    // Lets an edited slice take effect in a running development build.
    slices.inject(slice as never, { overrideExisting: true, ...config });
    // An injected slice gets its initial state with the next action.
    // Selectors may run before that, so dispatch one now.
    if (!(slice.reducerPath in store.getState())) store.dispatch({ type: 'store/sliceInjected' });
  },
});

// Reading the state applies the live events that still wait.
const queueNotification = (notify: () => void) => beforeDrawing(notify, () => store.getState());

// Redux Toolkit's checks for serialisable state are off, because rejected actions contain error objects.
export const store = configureStore({
  reducer: withRestoredMembers(withEndings(root)),
  middleware: () => new Tuple(thunks, endings),
  enhancers: (getDefaults) => getDefaults({ autoBatch: { type: 'callback', queueNotification } }).concat(mergeNews),
});

/** The state without the live events that still wait to be applied. Cheap to read while many of them arrive. */
export const getSettledState = () => store.getSettledState() as RootState;

export const useAppSelector = useSelector.withTypes<RootState>();

type ThunkConfig = { state: RootState; dispatch: AppDispatch; rejectValue: unknown };

const createTypedThunk = createAsyncThunk.withTypes<ThunkConfig>();

/**
 * Creates an asynchronous action. An error thrown by its work is converted by
 * `getError` and becomes the rejected action's payload.
 */
export function createAppThunk<Result, Argument = void>(
  type: string,
  work: (
    argument: Argument,
    api: Parameters<AsyncThunkPayloadCreator<Result, Argument, ThunkConfig>>[1],
  ) => Promise<Result>,
  options?: AsyncThunkOptions<Argument, ThunkConfig>,
) {
  return createTypedThunk<Result, Argument>(
    type,
    async (argument, api) => {
      const { actor = getActor() } = (argument ?? {}) as ByActor;
      try {
        return await work(argument, api);
      } catch (failure) {
        const error = getError(failure);
        setActorOf(error, actor);
        return api.rejectWithValue(error);
      }
    },
    options,
  );
}
