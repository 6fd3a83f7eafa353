import { record } from './recorder';
import type { findSharedFile as findOnPhones, shareBridge as onPhones } from './shareBridge';

/**
 * In the browser the address stands for the other app: "/?presentation=ShareExtension&text=Hello&file=favicon.ico" shares
 * a text and a file. Only files of the page's own address, which a link from elsewhere may name without harm.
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
