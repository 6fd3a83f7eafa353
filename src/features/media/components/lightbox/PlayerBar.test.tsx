import { render, screen } from '@testing-library/react';
import type { VideoPlayer } from 'expo-video';
import { PlayerBar } from './PlayerBar';

test('screen readers are told how much of a video has been played', () => {
  const player = { duration: 90.4, currentTime: 30.7, addListener: () => ({ remove() {} }) } as unknown as VideoPlayer;
  render(
    <PlayerBar player={player} paused onPausedChange={jest.fn()} onScrubStart={jest.fn()} onScrubEnd={jest.fn()} />,
  );
  const track = screen.getByRole('progressbar', { name: 'Playback position' });
  const values = ['min', 'max', 'now'].map((name) => track.getAttribute(`aria-value${name}`));
  expect(values).toEqual(['0', '90', '30']);
});
