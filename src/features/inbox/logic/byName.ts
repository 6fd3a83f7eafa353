/** Sorts by character codes: capital letters come before small ones. */
export const byName = (a: { name: string }, b: { name: string }) => (a.name < b.name ? -1 : Number(a.name > b.name));
