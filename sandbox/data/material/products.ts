/** Articles depend on the gender of the noun: a talk contains "{Der} ist da" and becomes "Das Sofa ist da". */
export const furniture: {
  /**
   * Each piece has exactly one kind, and tables come before material: a desk is 'table', not
   * 'wood'.
   */
  kind: 'soft' | 'wood' | 'table';
  /**
   * Follows the German noun, not the model name: "Kommode Linnea" is 'f', but "Sideboard Linnea"
   * is 'n'. A new entry therefore needs the gender of its first word.
   */
  gender: 'm' | 'f' | 'n';
  /**
   * Noun first, then the model, without an article, since the article is chosen by `gender`.
   */
  german: string;
  /**
   * Model first and the noun in lower case, so the name also fits inside a sentence.
   */
  english: string;
}[] = [
  { kind: 'soft', gender: 'n', german: 'Sofa Halden', english: 'Halden sofa' },
  { kind: 'table', gender: 'm', german: 'Esstisch Fjord', english: 'Fjord table' },
  { kind: 'wood', gender: 'f', german: 'Kommode Linnea', english: 'Linnea chest of drawers' },
  { kind: 'soft', gender: 'm', german: 'Sessel Mond', english: 'Mond armchair' },
  { kind: 'wood', gender: 'n', german: 'Regal Steg', english: 'Steg shelf' },
  { kind: 'wood', gender: 'n', german: 'Bett Insel', english: 'Insel bed' },
  { kind: 'wood', gender: 'm', german: 'Kleiderschrank Alma', english: 'Alma wardrobe' },
  { kind: 'soft', gender: 'n', german: 'Ecksofa Bucht', english: 'Bucht corner sofa' },
  { kind: 'table', gender: 'm', german: 'Schreibtisch Steg', english: 'Steg desk' },
  { kind: 'wood', gender: 'n', german: 'Sideboard Linnea', english: 'Linnea sideboard' },
  { kind: 'soft', gender: 'f', german: 'Polsterbank Kante', english: 'Kante bench' },
  { kind: 'wood', gender: 'f', german: 'Vitrine Alma', english: 'Alma cabinet' },
  { kind: 'table', gender: 'm', german: 'Couchtisch Kiesel', english: 'Kiesel coffee table' },
];

/**
 * Both lists have the same order, so an index means the same fabric in either language: index 2 is
 * "Cord in Rost" and "rust corduroy". Insert or remove entries in both at the same position to
 * keep this.
 */
export const fabrics = {
  de: [
    'Leinen in Petrol',
    'Bouclé in Sand',
    'Cord in Rost',
    'Wollfilz in Moosgrün',
    'Samt in Nachtblau',
    'Webstoff in Salbei',
    'Cord in Creme',
    'Leinen in Graublau',
  ],
  en: [
    'petrol linen',
    'sand bouclé',
    'rust corduroy',
    'moss wool felt',
    'midnight velvet',
    'sage weave',
    'cream corduroy',
    'slate linen',
  ],
};
