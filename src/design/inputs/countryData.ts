import countries from 'world-countries/countries.json';

/** Heavy: import it only when it is needed, with `import()`. */
export const countryData = countries;
