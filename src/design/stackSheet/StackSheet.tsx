import { FloatingSave } from './FloatingSave';
import { SearchBar } from './SearchBar';
import { StackSheetContainer } from './StackSheetContainer';
import { StackSheetHeader } from './StackSheetHeader';
import { StackSheetInfoHeader } from './StackSheetInfoHeader';
import { Back, Exit } from './sheetIcons';

/** The parts of every full-height sheet. */
export const StackSheet = {
  Container: StackSheetContainer,
  Header: StackSheetHeader,
  InfoHeader: StackSheetInfoHeader,
  SearchBar,
  FloatingSave,
  Back,
  Exit,
};
