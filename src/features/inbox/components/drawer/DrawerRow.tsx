import { useAppSelector } from '@/core/store/store';
import { Drawer, type DrawerProps } from '@/design/lists/Drawer';
import { getIsSelectedInbox } from '../../state/inboxSelectors';

/** A row of the drawer, marked while the inbox shows its view. */
export function DrawerRow(props: DrawerProps) {
  const isSelected = useAppSelector((state) => getIsSelectedInbox(state, props.identifier));
  const textProps = isSelected ? { ...props.textProps, weight: 'semiBold' as const } : props.textProps;
  return <Drawer {...props} textProps={textProps} isSelected={isSelected} Row={DrawerRow} />;
}
