/** What leads from the lists that a contact is on to those it shall be on. */
export const getContactListOperations = ({ current, previous }: { current: string[]; previous: string[] }) => ({
  add: current.filter((id) => !previous.includes(id)),
  remove: previous.filter((id) => !current.includes(id)),
});
