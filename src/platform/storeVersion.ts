import * as Application from 'expo-application';
import { appVersion, platformName } from './deviceInfo';
import { getUpdateType, type UpdateType } from './getUpdateType';

export interface StoreVersion {
  needsUpdate: boolean;
  /** Address of the app's page in the store, if it has one. */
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

/** The store has no API for this, so read the version from the app's public page. */
async function askPlayStore(country: string): Promise<{ version?: string; url?: string }> {
  const url = `https://play.google.com/store/apps/details?id=${appId}&gl=${country}`;
  const answer = await fetch(url);
  if (!answer.ok) throw new Error(`The store answered ${answer.status}`);
  return { version: /\[\[\["(\d+(?:\.\d+)+)"\]\]/.exec(await answer.text())?.[1], url };
}

/** The version in the app store of a country, such as "DE", compared with the running app. */
export async function fetchStoreVersion(country: string): Promise<StoreVersion> {
  const { version, url } = await (platformName === 'ios' ? askAppStore(country) : askPlayStore(country));
  const updateType = version ? getUpdateType(appVersion, version) : null;
  return { needsUpdate: updateType !== null, url, updateType };
}
