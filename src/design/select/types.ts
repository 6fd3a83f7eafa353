export type SelectOption = { id: string; name: string };

/** What a picker of members or channels reports: the names in the order of the ids. */
export type PickerResult<Id extends string = string> = { ids: Id[]; names: string[] };

export type SingleSelectParams = {
  data?: SelectOption[];
  selectedId?: string;
  /** Called without an id when the choice was cleared. */
  onSelect: (id: string | undefined) => void;
  title?: string;
};

export type MultiSelectParams = {
  data?: SelectOption[];
  selectedIds: string[];
  onSelect: (ids: string[]) => void;
  title?: string;
};

export type CountryEntry = {
  /** Two letters, as "DE". */
  cca2: string;
  name: string;
  /** Digits without "+"; the first is the one in use. */
  callingCode: string[];
};
