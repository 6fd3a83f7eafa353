/** Spares the type checker the whole list. */
declare module 'world-countries/countries.json' {
  const countries: import('world-countries').Country[];
  export default countries;
}
