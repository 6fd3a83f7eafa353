export type SelectOption = { id: string; name: string };

/** The result of pickers for members and channels. The names are in the order of the ids. */
export type PickerResult<Id extends string = string> = { ids: Id[]; names: string[] };

export type SingleSelectParams = {
  data?: SelectOption[];
  selectedId?: string;
  /** Called with undefined if the choice was cleared. */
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
  /** The country code, such as "DE". */
  cca2: string;
  name: string;
  /** Digits without "+". The first one is used. */
  callingCode: string[];
};
