import type { CompanyKey } from './companies';

type CampaignPlan = {
  name: string;
  /** The title of a WhatsApp template of the same company. */
  template: string;
  /** The values of the fields that are the same for all recipients, in their order. */
  values: string[];
  urlSuffix?: string;
  /** When it is sent: in how many days, and at which hour. */
  at: [days: number, hour: number];
  receivers: number;
};

export const campaigns: Record<CompanyKey, CampaignPlan[]> = {
  tannhof: [
    {
      name: 'Neue Kollektion: Stammkunden Hamburg',
      template: 'Neue Kollektion',
      values: ['Monatsende'],
      at: [1, 10],
      receivers: 412,
    },
    {
      name: 'Sammellieferung Leipzig und Umgebung',
      template: 'Lieferung angekündigt',
      values: ['Donnerstag', '8 und 12 Uhr'],
      at: [2, 17],
      receivers: 36,
    },
    {
      name: 'Sendungsnummern Esstisch Fjord',
      template: 'Sendung verfolgen',
      values: [],
      urlSuffix: 'FJORD-0412',
      at: [4, 9],
      receivers: 87,
    },
    {
      name: 'Neue Kollektion: Newsletter',
      template: 'Neue Kollektion',
      values: ['Sonntag'],
      at: [9, 11],
      receivers: 1260,
    },
  ],
  living: [
    { name: 'New collection for regulars', template: 'New collection', values: [], at: [1, 10], receivers: 148 },
    {
      name: 'Saturday deliveries',
      template: 'Delivery announced',
      values: ['Saturday', '9 am and noon'],
      at: [3, 16],
      receivers: 12,
    },
  ],
  anders: [
    { name: 'Neue Stoffe: Stammkundschaft', template: 'Neue Stoffe', values: [], at: [2, 9], receivers: 31 },
    {
      name: 'Fertige Sitzbänke: Gastronomie',
      template: 'Fertig zur Abholung',
      values: ['Ihre Sitzbank', 'Mittwoch'],
      at: [5, 8],
      receivers: 4,
    },
  ],
};
