import { record } from './recordedCalls';
import type { findSharedFile as findOnPhones, shareBridge as onPhones } from './shareBridge';

/**
 * In the browser the page's address contains what is shared:
 * "/?presentation=ShareExtension&text=Hello&file=favicon.ico" shares a text and a file. Only files of the same origin
 * are allowed, because anybody can write such a link.
 */
function getItems() {
  const query = new URLSearchParams(location.search);
  return [
    ...query.getAll('text').map((value) => ({ type: 'text', value })),
    ...query.getAll('file').map((path) => ({ type: 'file', value: `${location.origin}/${path}` })),
  ];
}

export const shareBridge: typeof onPhones = {
  getItems: async () => getItems(),
  openUrl: (url) => record('shareBridge', 'openUrl', url),
  close: () => record('shareBridge', 'close'),
};

export const findSharedFile: typeof findOnPhones = async ({ value }) => ({
  uri: value,
  name: value.slice(value.lastIndexOf('/') + 1),
});
