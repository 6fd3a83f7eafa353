import type { ReviewType } from '../../../src/model/review';

type ReviewPlan = { type: ReviewType; author: string; rating: number; comment: string; reply?: string };

export const reviews: Record<'de' | 'en', ReviewPlan[]> = {
  de: [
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
  en: [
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
};

export const reviewConfigs = {
  de: [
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
  en: [
    { name: 'Google', internalName: 'Google Showroom', staticReviewLink: 'https://reviews.example/living-showroom' },
    { name: 'Living', internalName: 'Our own survey', staticReviewLink: null },
  ],
};
