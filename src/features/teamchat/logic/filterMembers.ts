type Named = { firstName?: string | null; lastName?: string | null };

const formatText = (text: string) => text.toLowerCase().replaceAll(' ', '');

/** Searches by name, ignoring case and spaces: "annab" finds Anna Berger. */
export const filterMembers = <Member extends Named>(members: readonly Member[], query: string) =>
  members.filter(({ firstName, lastName }) =>
    formatText(`${firstName ?? ''} ${lastName ?? ''}`).includes(formatText(query)),
  );
