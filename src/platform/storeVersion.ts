import * as Application from 'expo-application';
import { appVersion, platformName } from './deviceInfo';
import { getUpdateType, type UpdateType } from './versions';

export interface StoreVersion {
  needsUpdate: boolean;
  /** The app's page in the store, when the store has one. */
  url?: string;
  updateType: UpdateType | null;
}

const appId = Application.applicationId ?? '';

async function askAppStore(country: string): Promise<{ version?: string; url?: string }> {
  const answer = await fetch(`https://itunes.apple.com/lookup?bundleId=${appId}&country=${country}`);
  if (!answer.ok) throw new Error(`The store answered ${answer.status}`);
  const { results } = (await answer.json()) as { results: { version: string; trackViewUrl: string }[] };
  return { version: results[0]?.version, url: results[0]?.trackViewUrl };
}

/** There is no interface for it: the version stands in the data of the app's public page. */
async function askPlayStore(country: string): Promise<{ version?: string; url?: string }> {
  const url = `https://play.google.com/store/apps/details?id=${appId}&gl=${country}`;
  const answer = await fetch(url);
  if (!answer.ok) throw new Error(`The store answered ${answer.status}`);
  return { version: /\[\[\["(\d+(?:\.\d+)+)"\]\]/.exec(await answer.text())?.[1], url };
}

/** What the store of a country, such as "DE", offers compared with the running app. */
export async function fetchStoreVersion(country: string): Promise<StoreVersion> {
  const { version, url } = await (platformName === 'ios' ? askAppStore(country) : askPlayStore(country));
  const updateType = version ? getUpdateType(appVersion, version) : null;
  return { needsUpdate: updateType !== null, url, updateType };
}
