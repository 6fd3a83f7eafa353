/*
 * Provides customer reviews and the places where reviews are collected, both grouped by company.
 * The two objects share their company keys but do not refer to each other: a review has a type, a
 * config has names and a link, and no field joins them. `reviews` is declared as a record over
 * `CompanyKey`, so the compiler demands an entry for each company. `reviewConfigs` has an inferred
 * type, so a forgotten company shows up only where code indexes it with such a key. Both imports
 * are types and leave nothing at runtime.
 */
import type { ReviewType } from '../../../src/model/review';
import type { CompanyKey } from './companies';

/**
 * `rating` has no fixed scale, its meaning depends on `type`. For 'GOOGLE' 5 is the best and 1 the
 * worst, while the 'JAMEDA' entry counts like a school grade, so its 1.3 is close to the best. An
 * average over mixed types would treat that praise as a bad review. The value may also have
 * decimals. `comment` must be given, whereas a missing `reply` means that the plan holds no
 * answer.
 */
type ReviewPlan = { type: ReviewType; author: string; rating: number; comment: string; reply?: string };

/**
 * The arrays keep the order in which they are written, and the entries carry neither a date nor an
 * id, so position is the only thing that sets similar reviews apart. The record type rejects
 * unknown company keys as well as missing ones, which means a new `CompanyKey` fails to compile
 * until it has a list here, even an empty one.
 */
export const reviews: Record<CompanyKey, ReviewPlan[]> = {
  tannhof: [
    {
      type: 'GOOGLE',
      author: 'Birgit Ahlers',
      rating: 5,
      comment: 'Tolle Beratung, niemand hat uns zu etwas gedrängt. Das Sofa ist ein Traum.',
    },
    {
      type: 'GOOGLE',
      author: 'Jörg M.',
      rating: 4,
      comment: 'Schöne Möbel, faire Preise. Ein Stern Abzug, weil die Parkplätze knapp sind.',
      reply: 'Danke, Jörg! Die Tiefgarage nebenan ist für unsere Kundschaft zwei Stunden frei.',
    },
    {
      type: 'GOOGLE',
      author: 'S. Kaminski',
      rating: 2,
      comment: 'Lieferung kam drei Wochen zu spät und keiner hat Bescheid gesagt.',
    },
    {
      type: 'INTERNAL',
      author: 'Familie Wendt',
      rating: 5,
      comment: 'Die Monteure haben sogar die Schuhe ausgezogen. So etwas erlebt man selten.',
      reply: 'Das geben wir gern weiter. Viel Freude mit dem Esstisch!',
    },
    {
      type: 'PROVENEXPERT',
      author: 'Architekturbüro Halden',
      rating: 5,
      comment: 'Seit drei Jahren unser fester Partner für Objekteinrichtungen.',
    },
    { type: 'GOOGLE', author: 'Mona', rating: 5, comment: '' },
    {
      type: 'INTERNAL',
      author: 'Herr Pawlak',
      rating: 3,
      comment: 'Tisch gut, Anleitung verwirrend. Schritt 7 bitte neu zeichnen!',
    },
    {
      type: 'SCRAPED_GOOGLE',
      author: 'Lennart B.',
      rating: 4,
      comment: 'Haus Leipzig ist klein, aber fein. Unbedingt den Kaffee probieren.',
    },
    // A school grade, of which 1 is the best.
    { type: 'JAMEDA', author: 'Anonym', rating: 1.3, comment: 'Sehr freundlich am Telefon, schnelle Terminvergabe.' },
    {
      type: 'GOOGLE',
      author: 'Thea Wolters',
      rating: 5,
      comment: 'Ich habe ein Ersatzteil für ein zwölf Jahre altes Regal bekommen. Kostenlos!',
      reply: 'So soll es sein 🙂 Bis in zwölf Jahren!',
    },
    {
      type: 'GOOGLE',
      author: 'Ender K.',
      rating: 1,
      comment: 'Am Telefon 25 Minuten Warteschleife. Danach war es immerhin schnell geklärt.',
    },
    {
      type: 'INTERNAL',
      author: 'Praxis Dr. Lührs',
      rating: 5,
      comment: 'Wartezimmer komplett neu, über Nacht aufgebaut. Unsere Patienten sind begeistert.',
    },
  ],
  living: [
    {
      type: 'GOOGLE',
      author: 'Harriet Lowe',
      rating: 5,
      comment: 'They matched the wood to my grandmother’s table. I may have cried a little.',
    },
    {
      type: 'GOOGLE',
      author: 'Dan',
      rating: 3,
      comment: 'Lovely chairs, but the delivery slot was missed twice.',
      reply: 'We are sorry, Dan. The refund for the delivery is on its way.',
    },
    {
      type: 'INTERNAL',
      author: 'Northside Library',
      rating: 5,
      comment: 'Our readers now come early to get the armchairs.',
    },
    { type: 'GOOGLE', author: 'P. Adair', rating: 4, comment: 'Great service, slightly wobbly parking.' },
  ],
  anders: [
    {
      type: 'GOOGLE',
      author: 'Regina T.',
      rating: 5,
      comment: 'Der Ohrensessel meines Vaters sieht wieder aus wie 1962.',
      reply: 'Die Federn waren auch noch von damals. Viel Freude damit!',
    },
    {
      type: 'GOOGLE',
      author: 'Matthis O.',
      rating: 4,
      comment: 'Zwölf Bänke neu bezogen, eine Woche später als geplant. Dafür sitzt jede Naht.',
    },
    {
      type: 'INTERNAL',
      author: 'Familie Hinrichs',
      rating: 5,
      comment: 'Ehrlich beraten: Der günstigere Stoff passt besser zu unseren Katzen.',
    },
  ],
};

/**
 * `staticReviewLink` is null for each company's own survey and a URL for the Google entries, so
 * readers must handle null before they build a link. One company can have several Google entries:
 * `tannhof` has one per house, both with their own link, so the source alone does not identify a
 * config. `name` repeats between companies ("Google" in `living` and `anders`), so it is unique
 * only within its list.
 */
export const reviewConfigs = {
  tannhof: [
    {
      name: 'Haus Hamburg',
      internalName: 'Google Haus Hamburg',
      staticReviewLink: 'https://reviews.example/tannhof-hamburg',
    },
    {
      name: 'Haus Leipzig',
      internalName: 'Google Haus Leipzig',
      staticReviewLink: 'https://reviews.example/tannhof-leipzig',
    },
    { name: 'Tannhof', internalName: 'Eigene Umfrage', staticReviewLink: null },
  ],
  living: [
    { name: 'Google', internalName: 'Google Showroom', staticReviewLink: 'https://reviews.example/living-showroom' },
    { name: 'Living', internalName: 'Our own survey', staticReviewLink: null },
  ],
  anders: [
    { name: 'Google', internalName: 'Google Werkstatt', staticReviewLink: 'https://reviews.example/polsterei-anders' },
    { name: 'Anders', internalName: 'Eigene Umfrage', staticReviewLink: null },
  ],
};
