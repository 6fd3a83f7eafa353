/*
 * Shows menu rows, quick actions, tiles, counts, a banner and the floating button with fixed
 * props. The values are picked for their edges: a long title, a row with no props at all, and
 * counts on both sides of the step from two digits to three. A single state lets the selectable
 * row be ticked and cleared.
 */
import { useState } from 'react';
import { Banner } from '../banner/Banner';
import { FAB } from '../buttons/FAB';
import { icons } from '../icons/icons';
import { Box } from '../quickActions/Box';
import { Count } from '../quickActions/Count';
import { ListMenuVariants } from '../quickActions/ListMenuVariants';
import { Menu } from '../quickActions/Menu';
import { QuickAction } from '../quickActions/QuickAction';
import { colors } from '../theme/colors';
import { Sample } from './Sample';

/**
 * Count is given 1, 99, 100 and the string "12", so both number and string input stay covered;
 * dropping the string would lose that case. The floating button has an empty handler, because it
 * is here for its look, and its sample has a fixed height of 130.
 */
export function MenusSection() {
  // The "Newsletter" row does not hold its own tick: it gets the value through checkbox and
  // reports a press, which flips the value here. Without the handler it would stay ticked.
  const [isChecked, setIsChecked] = useState(true);
  return (
    <>
      <Sample title="menu rows">
        <Menu title="Labels" Icon={icons.tag} count={3} variant={ListMenuVariants.SUBMENU} />
        <Menu title="Assigned colleagues, with a long title" Icon={icons.users} count={120} />
        <Menu title="Inbox" Icon={icons.inbox} chip={{ title: 'No access' }} />
        <Menu
          title="Newsletter"
          variant={ListMenuVariants.SELECT}
          checkbox={{ checked: isChecked }}
          onPress={() => setIsChecked(!isChecked)}
        />
        <Menu />
      </Sample>
      <Sample title="quick actions">
        <QuickAction title="Snooze" Icon={icons.alarmClock} />
        <QuickAction title="Move" Icon={icons.folder} variant={ListMenuVariants.SUBMENU} />
        <QuickAction
          title="Delete"
          Icon={icons.trash2}
          iconStyle={{ color: colors.lunar.alert }}
          titleStyle={{ color: colors.lunar.alert }}
        />
      </Sample>
      <Sample title="tiles" row>
        <Box title="Note" Icon={icons.stickyNote} />
        <Box title="Assign" Icon={icons.userPlus} />
        <Box title="Done" Icon={icons.check} />
      </Sample>
      <Sample title="counts" row>
        <Count count={1} />
        <Count count={99} />
        <Count count={100} />
        <Count count="12" />
      </Sample>
      <Sample title="banner">
        <Banner
          title="This chat is closed"
          description="Send a template to open it again. The customer can then answer."
        />
      </Sample>
      <Sample title="floating button" style={{ height: 130 }}>
        <FAB label="New chat" testID="WRITE" onPress={() => {}} />
      </Sample>
    </>
  );
}
