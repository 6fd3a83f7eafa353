import AsyncStorage from '@react-native-async-storage/async-storage';
import { createListeners } from '@/platform/createListeners';
import { otherTabs } from '@/platform/otherTabs';
import { Logger } from '../helpers/Logger';
import { isShare } from '../session/shareMode';
import { restored } from './restored';
import { store } from './store';

type AnyRecord = Record<string, unknown>;

/** A record in the device's storage. `members`: the stored parts of the whole state, or of `slice` if it is given. */
type PersistConfig = {
  key: string;
  version: number;
  slice?: string;
  members: readonly string[];
  /** Their initial values, known from the first reading on. Stored ones must have the same structure. */
  initial?: AnyRecord;
};

const persistConfig: PersistConfig = { key: 'primary', version: 2, members: ['chatsDraft', 'waves'] };
const accountPersistConfig: PersistConfig = { key: 'account', version: 1, slice: 'account', members: ['user'] };

const isRecord = (value: unknown): value is AnyRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Whether the stored value has the same structure as the initial one. */
const isAlike = (value: unknown, initial: unknown): value is AnyRecord =>
  isRecord(value) &&
  (!isRecord(initial) ||
    Object.entries(initial).every(
      ([name, part]) => typeof value[name] === typeof part && Array.isArray(value[name]) === Array.isArray(part),
    ));

function getMembers({ slice, members }: PersistConfig): AnyRecord {
  const state = store.getState() as AnyRecord;
  const holder = slice ? state[slice] : state;
  return Object.fromEntries(members.map((name) => [name, isRecord(holder) ? holder[name] : undefined]));
}

/** Reads the usable members of the record. Returns none if it is damaged or was written with another version. */
async function readRecord(config: PersistConfig): Promise<AnyRecord> {
  try {
    const text = await AsyncStorage.getItem(config.key);
    config.initial ??= getMembers(config);
    const { initial } = config;
    const record: unknown = JSON.parse(text ?? 'null');
    if (!isRecord(record) || record.version !== config.version) return {};
    return Object.fromEntries(
      config.members.flatMap((name) => (isAlike(record[name], initial[name]) ? [[name, record[name]]] : [])),
    );
  } catch (failure) {
    Logger.warn('PERSISTENCE', `${config.key} could not be read`, failure);
    return {};
  }
}

// Keep the text of each slice's state. Waveforms are long, and they are in the same record as drafts, which is written
// again after every typed letter.
const texts = new WeakMap<object, string>();
function toText(value: unknown) {
  if (!isRecord(value)) return JSON.stringify(value);
  const text = texts.get(value) ?? JSON.stringify(value);
  texts.set(value, text);
  return text;
}

/**
 * Functions that add what this browser tab has changed since `base` to what any tab has `stored`, by the slice's name.
 * Without one the tab that writes last replaces the whole slice.
 */
export const merges: Record<string, (mine: never, base: never, stored: never) => object> = {};

/** In ms. After a failed write, since the device may have space again. */
const REPEAT_AFTER = 10_000;

/**
 * Writes the record whenever one of its members has changed. Writes run one after
 * the other, so the last one stores the latest state.
 */
function writeBack(config: PersistConfig) {
  let written = getMembers(config);
  let isWriting = false;
  let repeat: ReturnType<typeof setTimeout> | undefined;
  /** What this tab has stored last of its own state. */
  let base = written;
  /** The record as far as this tab knows it, with the changes of other tabs. */
  let record: { text?: string; members: AnyRecord } = { members: base };

  const hasChanged = () => Object.entries(getMembers(config)).some(([name, value]) => value !== written[name]);

  const merge = ([name, mine]: [string, unknown]) => {
    const stored = record.members[name];
    const isAlone = !stored || stored === base[name];
    return [name, (!isAlone && merges[name]?.(mine as never, base[name] as never, stored as never)) || mine];
  };

  const write = async () => {
    isWriting = true;
    try {
      while (hasChanged()) {
        if (otherTabs.haveStored(config.key, record.text)) record.members = await readRecord(config);
        written = getMembers(config);
        const members: AnyRecord = Object.fromEntries(Object.entries(written).map(merge));
        const parts = Object.entries(members).flatMap(([name, value]) => (value ? `,"${name}":${toText(value)}` : []));
        const text = parts.length > 0 ? `{"version":${config.version}${parts.join('')}}` : undefined;
        // After a sign-out the user's record has to go even if the device has no space left to write an empty one.
        await (text === undefined ? AsyncStorage.removeItem(config.key) : AsyncStorage.setItem(config.key, text));
        record = { text, members };
        base = written;
      }
    } catch (failure) {
      Logger.warn('PERSISTENCE', `${config.key} could not be written`, failure);
      clearTimeout(repeat);
      repeat = setTimeout(() => {
        if (isWriting) return;
        written = base;
        follow();
      }, REPEAT_AFTER);
    }
    isWriting = false;
  };

  const follow = () => {
    // Android keeps the process of its share target for hours. The drafts there are old and would replace newer ones.
    if (isShare && config === persistConfig) return;
    if (!isWriting && hasChanged()) void write();
  };
  store.subscribe(follow);
}

/**
 * Functions that repair a stored slice before it returns to the state, by the slice's name, such as looking for its
 * files on the device. Features add theirs while the app starts. Nothing is drawn until they have finished.
 */
export const repairs: Record<string, (kept: never) => Promise<object>> = {};

const { subscribe, notify } = createListeners();
let isRestored = false;

async function restore() {
  const [slices, account] = await Promise.all([readRecord(persistConfig), readRecord(accountPersistConfig)]);
  for (const [name, repair] of Object.entries(repairs)) {
    if (!slices[name]) continue;
    try {
      slices[name] = await repair(slices[name] as never);
    } catch (failure) {
      // Start with what is stored. Otherwise the app would never open again.
      Logger.warn('PERSISTENCE', `${name} could not be repaired`, failure);
    }
  }
  for (const [name, members] of Object.entries({ ...slices, account })) {
    try {
      store.dispatch(restored({ [name]: members as AnyRecord }));
    } catch (failure) {
      // Start without what this slice cannot read. Otherwise the app would never open again.
      Logger.warn('PERSISTENCE', `${name} could not be restored`, failure);
    }
  }
  for (const config of [persistConfig, accountPersistConfig]) writeBack(config);
  isRestored = true;
  notify();
}

/** Tells whether the stored state was restored: `useSyncExternalStore(persistor.subscribe, persistor.getSnapshot)`. */
export const persistor = {
  subscribe,
  getSnapshot: () => isRestored,
  whenRestored: restore(),
};
