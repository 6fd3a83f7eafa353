/*
 * Gathers the parts of a sheet in one object, so that a screen needs a single import and can write
 * StackSheet.Header inside StackSheet.Container.
 */
import { FloatingSave } from './FloatingSave';
import { NestedHeader } from './NestedHeader';
import { SearchBar } from './SearchBar';
import { StackSheetContainer } from './StackSheetContainer';
import { StackSheetHeader } from './StackSheetHeader';
import { StackSheetInfoHeader } from './StackSheetInfoHeader';
import { Back, Exit } from './sheetIcons';

export const StackSheet = {
  Container: StackSheetContainer,
  Header: StackSheetHeader,
  InfoHeader: StackSheetInfoHeader,
  NestedHeader,
  SearchBar,
  FloatingSave,
  Back,
  Exit,
};
