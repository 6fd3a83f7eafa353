/** The lists to which a contact has to be added, and those from which it has to be removed. */
export const getContactListOperations = ({ current, previous }: { current: string[]; previous: string[] }) => ({
  add: current.filter((id) => !previous.includes(id)),
  remove: previous.filter((id) => !current.includes(id)),
});
