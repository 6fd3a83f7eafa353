import { OutlinedButton, type OutlinedButtonProps } from './OutlinedButton';

/** The button to choose a picture for the profile. */
export const ProfilePicture = (props: Omit<OutlinedButtonProps, 'icon'>) => <OutlinedButton icon="camera" {...props} />;
