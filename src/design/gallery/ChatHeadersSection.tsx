/*
 * Renders the headers with fixed sample data and without any state, to compare them at a glance.
 * Several appear twice with different values, so that both forms of a text or layout can be seen.
 */
import { View } from 'react-native';
import { CommonBlurredHeader } from '../headers/CommonBlurredHeader';
import { DrawerHeader } from '../headers/DrawerHeader';
import { LightboxHeader } from '../headers/LightboxHeader';
import { MultiSelectionHeader } from '../headers/MultiSelectionHeader';
import { ProfileHeader } from '../headers/ProfileHeader';
import { TeamchatHeader } from '../headers/TeamchatHeader';
import { ThreadHeader } from '../headers/ThreadHeader';
import { icons } from '../icons/icons';
import { Sample } from './Sample';

/**
 * The selection headers need a cancel handler, but there is no selection to cancel here.
 */
const nothing = () => {};

/**
 * The values are chosen for their extremes: counts of 1 and 3 show singular and plural, 150 a
 * number with three digits, and the long group name what happens when a title does not fit.
 */
export const ChatHeadersSection = () => (
  <>
    <Sample title="drawer">
      <DrawerHeader />
    </Sample>
    <Sample title="profile">
      <ProfileHeader />
    </Sample>
    <Sample title="lightbox">
      <LightboxHeader filename="offer.pdf" timestamp="2027-03-01T09:30:00Z" />
    </Sample>
    <Sample title="selected conversations">
      <MultiSelectionHeader count={1} onCancel={nothing} />
      <View style={{ height: 16 }} />
      <MultiSelectionHeader count={3} onCancel={nothing} />
    </Sample>
    <Sample title="team chat">
      <TeamchatHeader type="direct" name="Marta Kowalska" member={{ firstName: 'Marta', lastName: 'Kowalska' }} />
      <TeamchatHeader type="group" name="A group with a rather long name that does not fit" />
    </Sample>
    <Sample title="thread">
      <ThreadHeader repliesCount={1} />
      <ThreadHeader repliesCount={150} />
    </Sample>
    <Sample title="over a list">
      <CommonBlurredHeader title="Direct messages" />
      <CommonBlurredHeader title="All threads" ExitIcon={<icons.ellipsis size={22} />} />
    </Sample>
  </>
);
