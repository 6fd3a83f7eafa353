/*
 * Holds the headings and the empty-result text of an emoji list in six languages and hands out one
 * set as a hook. The choice of the language is left to `useOwnTexts`, which reads the current
 * locale and falls back to German. The sets are part of the code, so they need no loading.
 */
import { useOwnTexts } from './ownTexts';

const de = {
  frequent: 'Häufig verwendet',
  people: 'Smileys & Personen',
  nature: 'Tiere & Natur',
  food: 'Essen & Trinken',
  activities: 'Aktivitäten',
  travel: 'Reisen & Orte',
  objects: 'Objekte',
  symbols: 'Symbole',
  flags: 'Flaggen',
  nothingFound: 'Keine Suchergebnisse.',
};

/**
 * Taken from the German set, so a key added there becomes required in the other languages too.
 */
type EmojiTexts = typeof de;

/**
 * Has no type of its own; the check happens where it is passed to `useOwnTexts`, which wants one
 * entry for each member of `Language`.
 */
const texts = {
  de,
  en: {
    frequent: 'Frequently used',
    people: 'Smileys & people',
    nature: 'Animals & nature',
    food: 'Food & drink',
    activities: 'Activities',
    travel: 'Travel & places',
    objects: 'Objects',
    symbols: 'Symbols',
    flags: 'Flags',
    nothingFound: 'No search results.',
  },
  fr: {
    frequent: 'Utilisés fréquemment',
    people: 'Smileys et personnes',
    nature: 'Animaux et nature',
    food: 'Nourriture et boissons',
    activities: 'Activités',
    travel: 'Voyages et lieux',
    objects: 'Objets',
    symbols: 'Symboles',
    flags: 'Drapeaux',
    nothingFound: 'Aucun résultat.',
  },
  es: {
    frequent: 'Usados con frecuencia',
    people: 'Emoticonos y personas',
    nature: 'Animales y naturaleza',
    food: 'Comida y bebida',
    activities: 'Actividades',
    travel: 'Viajes y lugares',
    objects: 'Objetos',
    symbols: 'Símbolos',
    flags: 'Banderas',
    nothingFound: 'No hay resultados.',
  },
  it: {
    frequent: 'Usati di frequente',
    people: 'Faccine e persone',
    nature: 'Animali e natura',
    food: 'Cibo e bevande',
    activities: 'Attività',
    travel: 'Viaggi e luoghi',
    objects: 'Oggetti',
    symbols: 'Simboli',
    flags: 'Bandiere',
    nothingFound: 'Nessun risultato.',
  },
  pt: {
    frequent: 'Usados com frequência',
    people: 'Smileys e pessoas',
    nature: 'Animais e natureza',
    food: 'Comida e bebida',
    activities: 'Atividades',
    travel: 'Viagens e lugares',
    objects: 'Objetos',
    symbols: 'Símbolos',
    flags: 'Bandeiras',
    nothingFound: 'Nenhum resultado.',
  },
};

/**
 * A locale such as "en-US" is reduced to "en" before the lookup. As this calls a hook, it must
 * itself be called by the rules of hooks.
 */
export const useEmojiTexts = (): EmojiTexts => useOwnTexts(texts);
