import AsyncStorage from '@react-native-async-storage/async-storage';
import { Logger } from '../helpers/Logger';
import { restored } from './restored';
import { store } from './store';

type AnyRecord = Record<string, unknown>;

/** A record on the device, with the members that it holds of the state, or of one slice. */
type PersistConfig = { key: string; version: number; slice?: string; members: readonly string[] };

export const persistConfig: PersistConfig = { key: 'primary', version: 2, members: ['chatsDraft', 'waves'] };
export const accountPersistConfig: PersistConfig = { key: 'account', version: 1, slice: 'account', members: ['user'] };

const isRecord = (value: unknown): value is AnyRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Whether the stored value can stand in for the initial one. */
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

/** The usable members of the record. One that is damaged or written by another version counts as absent. */
async function readRecord(config: PersistConfig): Promise<AnyRecord> {
  try {
    const record: unknown = JSON.parse((await AsyncStorage.getItem(config.key)) ?? 'null');
    if (!isRecord(record) || record.version !== config.version) return {};
    const initial = getMembers(config);
    return Object.fromEntries(
      config.members.flatMap((name) => (isAlike(record[name], initial[name]) ? [[name, record[name]]] : [])),
    );
  } catch (failure) {
    Logger.warn('PERSISTENCE', `${config.key} could not be read`, failure);
    return {};
  }
}

// A slice's text is made once for each of its states: waveforms are long, and every typed letter writes their record.
const texts = new WeakMap<object, string>();
function toText(value: unknown) {
  if (!isRecord(value)) return JSON.stringify(value);
  const text = texts.get(value) ?? JSON.stringify(value);
  texts.set(value, text);
  return text;
}

/** Writes the record after every change of its members, one write at a time and the latest state last. */
function writeBack(config: PersistConfig) {
  let written = getMembers(config);
  let isWriting = false;

  const hasChanged = () => Object.entries(getMembers(config)).some(([name, value]) => value !== written[name]);

  const write = async () => {
    isWriting = true;
    try {
      while (hasChanged()) {
        written = getMembers(config);
        const members = Object.entries(written).flatMap(([name, value]) =>
          value ? `,"${name}":${toText(value)}` : [],
        );
        await AsyncStorage.setItem(config.key, `{"version":${config.version}${members.join('')}}`);
      }
    } catch (failure) {
      Logger.warn('PERSISTENCE', `${config.key} could not be written`, failure);
    }
    isWriting = false;
  };

  store.subscribe(() => {
    if (!isWriting && hasChanged()) write();
  });
}

/**
 * What has to be found again on the device before the state has a slice back, by the slice's name. Nothing is drawn until
 * it is done. Filled while the app starts.
 */
export const renewals: Record<string, (kept: never) => Promise<object>> = {};

const listeners = new Set<() => void>();
let isRestored = false;

async function restore() {
  const [slices, account] = await Promise.all([readRecord(persistConfig), readRecord(accountPersistConfig)]);
  for (const [name, renew] of Object.entries(renewals))
    if (slices[name]) slices[name] = await renew(slices[name] as never);
  store.dispatch(restored({ ...slices, account } as Record<string, AnyRecord>));
  for (const config of [persistConfig, accountPersistConfig]) writeBack(config);
  isRestored = true;
  for (const listener of listeners) listener();
}

/** Tells when the kept members are back: `useSyncExternalStore(persistor.subscribe, persistor.getSnapshot)`. */
export const persistor = {
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
  getSnapshot: () => isRestored,
  whenRestored: restore(),
};
