/*
 * Fills the parts of a workspace that stand beside its conversations, with material chosen by the
 * company key. Review configurations are stored before the reviews, which refer to their ids. In
 * the library a folder is likewise stored before its content, because files and subfolders need
 * its id.
 */
import { addDemoFile } from '../files/addDemoFile';
import type { CompanyKey } from '../material/companies';
import { reviewConfigs, reviews } from '../material/reviews';
import type { LibraryRecord } from '../world';
import { DAY, HOUR, type Scaffold, toTime } from './scaffold';

/**
 * The keys are folder paths. A parent has to be listed before its subfolder, as 'Bilder' is before
 * 'Bilder/Messe', or the subfolder ends up at the top level.
 */
const library: Record<CompanyKey, Record<string, string[]>> = {
  tannhof: {
    Preislisten: ['Preisliste_Sofas.pdf', 'Preisliste_Tische.pdf'],
    Pflege: ['Pflegeanleitung_Holz.pdf', 'holz-oelen.mp4'],
    Bilder: ['halden.png', 'fjord.png', 'linnea.png', 'haus-hamburg.png'],
    'Bilder/Messe': ['stand.png', 'aufbau.png'],
    Ansagen: ['Warteschleife.wav'],
  },
  living: {
    'Price lists': ['Price_list.pdf'],
    Care: ['Oak_care.pdf', 'oiling.mp4'],
    Pictures: ['halden.png', 'showroom.png'],
    'Pictures/Fair': ['stand.png'],
  },
  anders: {
    Stoffe: ['Stoffkarte.pdf', 'leder-gruen.png'],
    Werkstücke: ['ohrensessel.png', 'sitzbank.png'],
  },
};

/** Adds reviews, the file library and the options for snoozing. */
export function buildExtras({ world, workspace, company, now }: Scaffold) {
  const createdAt = toTime(now - 90 * DAY);
  const addFile = (name: string, look?: 'logo') =>
    addDemoFile(workspace, { id: world.nextId('file'), name, createdAt, look });

  for (const config of reviewConfigs[company.key]) {
    const id = world.nextId('review-config');
    workspace.reviewConfigs.set(id, {
      id,
      ...config,
      logoUrl: addFile(`${config.name}.png`, 'logo').fileUrl,
      requestTemplateId: null,
    });
  }
  // Spreading the keys makes a copy, so the pop below leaves the stored configurations alone.
  const siteIds = [...workspace.reviewConfigs.keys()];
  // The last configuration is the company's own survey.
  const surveyId = siteIds.pop() ?? '';
  // Reviews that are not internal go round the sites: with two sites, indexes 0, 1 and 2 get the
  // first, the second and the first again. Without a site the remainder is NaN, the lookup finds
  // nothing and the survey steps in.
  reviews[company.key].forEach(({ reply, ...review }, index) => {
    const id = world.nextId('review');
    // The square makes the gaps grow with age: the first four reviews are 5, 22, 73 and 158 hours
    // old.
    const time = now - (index * index * 17 + 5) * HOUR;
    workspace.reviews.set(id, {
      id,
      configId: review.type === 'INTERNAL' ? surveyId : (siteIds[index % siteIds.length] ?? surveyId),
      ...review,
      createdAt: toTime(time),
      ...(reply && { reply: { comment: reply, updatedAt: toTime(Math.min(now, time + 3 * HOUR)) } }),
    });
  });

  const addNode = (node: Omit<LibraryRecord, 'id'>) => {
    const id = world.nextId('node');
    workspace.library.set(id, { id, ...node });
    return id;
  };
  const folderIds = new Map<string, string>();
  for (const [path, names] of Object.entries(library[company.key])) {
    // Reversing puts the folder's own name first: 'Bilder/Messe' gives 'Messe' with the parent
    // 'Bilder', while 'Bilder' has no parent. This works for two levels only, because a third one
    // would look for its parent by name although folderIds is keyed by the whole path.
    const [name = '', parent] = path.split('/').reverse();
    const parentNodeId = addNode({ name, type: 'DIRECTORY', parentNodeId: folderIds.get(parent ?? '') ?? null });
    folderIds.set(path, parentNodeId);
    for (const file of names) addNode({ name: file, type: 'FILE', parentNodeId, fileId: addFile(file).id });
  }
  addNode({ name: 'Logo.png', type: 'FILE', parentNodeId: null, fileId: addFile('Logo.png', 'logo').id });

  workspace.snoozePresets = [
    { id: world.nextId('preset'), type: 'TIME_DURATION', value: 3, unit: 'HOURS' },
    { id: world.nextId('preset'), type: 'TIME_DURATION', value: 3, unit: 'DAYS' },
    { id: world.nextId('preset'), type: 'DAY_OF_WEEK', weekday: 'MONDAY', time: '09:00' },
  ];
}
