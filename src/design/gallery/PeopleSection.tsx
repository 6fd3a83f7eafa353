/*
 * Shows how people and small marks look: avatars, member rows, check boxes, chips and badges. The
 * data is invented and the picture is built in code, so the section needs no request. State is
 * held for the selectable member and for the count of presses on the removable avatar; the rest is
 * fixed.
 */
import { useState } from 'react';
import { Badge } from '../badge/Badge';
import { Icon } from '../icons/Icon';
import { icons } from '../icons/icons';
import { Avatar } from '../people/Avatar';
import { Member } from '../people/Member';
import { Checkbox } from '../shared/Checkbox';
import { Chip } from '../shared/Chip';
import { colors } from '../theme/colors';
import { Sample } from './Sample';

/**
 * A picture as a data URI, which loads without a network. The markup has to be encoded, because
 * the "#" of a colour such as #D97706 would otherwise start a fragment and cut the image off
 * there.
 */
const face = `data:image/svg+xml;utf8,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 10 10"><rect width="10" height="10" fill="#D97706"/><circle cx="5" cy="4" r="2" fill="#fff"/><circle cx="5" cy="10" r="3.5" fill="#fff"/></svg>',
)}`;

/**
 * The ordinary case, used for the plain row and for the selectable one.
 */
const anna = { id: 'a', firstName: 'Anna', lastName: 'Lindqvist' };
/**
 * Two long hyphenated names, to show what a member row does when the name does not fit.
 */
const long = { id: 'b', firstName: 'Maximiliane-Charlotte', lastName: 'von Hohenfels-Wittgenbach' };

/**
 * The badges run from one digit to three, then a single space, then 120 in a box fixed at 24 by
 * 20. The long chip is held to a width of 140, so that its title has to be cut.
 */
export function PeopleSection() {
  // Tied to the selectable member row; the samples titled "check box" have fixed values and do not
  // follow it.
  const [isChecked, setIsChecked] = useState(true);
  // Appears in the title of the avatar sample, which proves that the press arrived, since the
  // avatar itself stays.
  const [removed, setRemoved] = useState(0);
  // Reads the value of the current render, which is enough for one change per press.
  const toggle = () => setIsChecked(!isChecked);
  return (
    <>
      <Sample title="avatar: initials, picture, icon, empty" row>
        <Avatar initials="AL" size={48} />
        <Avatar url={face} size={48} />
        <Avatar Icon={icons.users} size={48} style={{ backgroundColor: colors.lunar.dark500 }} />
        <Avatar size={48} />
      </Sample>
      <Sample title="avatar: online, offline" row>
        <Avatar initials="AL" size={48} withOnlineIndicator isOnline indicatorSize={16} />
        <Avatar initials="AL" size={48} withOnlineIndicator indicatorSize={16} />
        <Avatar initials="AL" withOnlineIndicator isOnline />
      </Sample>
      <Sample title={`avatar: to be removed, pressed ${removed} times`} row>
        <Avatar initials="AL" size={48} variant="delete" onPress={() => setRemoved(removed + 1)} />
      </Sample>
      <Sample title="member">
        <Member user={anna} />
        <Member user={long} />
        <Member user={anna} variant="select" onPress={toggle} checkbox={{ checked: isChecked }} />
      </Sample>
      <Sample title="check box" row>
        <Checkbox checked />
        <Checkbox variant="circle" checked />
        <Checkbox />
        <Checkbox size={28} checked />
      </Sample>
      <Sample title="chip" row>
        <Chip title="ADMIN" />
        <Chip title="+3" style={{ backgroundColor: colors.lunar.dark500 }} />
        <Chip
          title="Support"
          Icon={<Icon name="inbox" size={12} color={colors.text.primary} style={{ marginLeft: 5 }} />}
        />
        <Chip title="A very long name of an inbox that is cut at its end" style={{ maxWidth: 140 }} />
      </Sample>
      <Sample title="badge" row>
        <Badge count={1} />
        <Badge count={12} />
        <Badge count={250} />
        <Badge count=" " />
        <Badge count={120} style={{ width: 24, height: 20 }} />
      </Sample>
    </>
  );
}
