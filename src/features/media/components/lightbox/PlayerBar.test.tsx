/*
 * Tests the player bar with a fake player that has a fixed time and fires no events. Jumps are
 * made by calling the callbacks that the bar passes to `Scrubber`, without a real gesture.
 */
import { act, render, screen } from '@testing-library/react';
import type { VideoPlayer } from 'expo-video';
import type { ComponentProps } from 'react';
import { PlayerBar } from './PlayerBar';
import { Scrubber } from './Scrubber';

// Still renders the real track, but records its props, so that `jump` can call the latest ones.
jest.mock('./Scrubber', () => ({ Scrubber: jest.fn(jest.requireActual('./Scrubber').Scrubber) }));

const makePlayer = () =>
  ({ duration: 90.4, currentTime: 30.7, addListener: () => ({ remove() {} }) }) as unknown as VideoPlayer;
const listeners = { onPausedChange: jest.fn(), onScrubStart: jest.fn(), onScrubEnd: jest.fn() };

test('screen readers are told how much of a video has been played', () => {
  render(<PlayerBar player={makePlayer()} paused {...listeners} />);
  const track = screen.getByRole('progressbar', { name: 'Playback position' });
  const values = ['min', 'max', 'now'].map((name) => track.getAttribute(`aria-value${name}`));
  expect(values).toEqual(['0', '90', '30']);
});

test('a video goes on after a jump, but the next one does not start if the user goes to it at once', () => {
  jest.useFakeTimers();
  const { rerender } = render(<PlayerBar player={makePlayer()} paused={false} {...listeners} />);
  const jump = () => {
    const [{ onStart, onEnd }] = jest.mocked(Scrubber).mock.lastCall as [ComponentProps<typeof Scrubber>];
    act(onStart);
    act(() => onEnd(0.5));
    // Forgets the pause made by `onStart`, so that only calls from the resume timer count.
    listeners.onPausedChange.mockClear();
  };
  jump();
  jest.runAllTimers();
  expect(listeners.onPausedChange).toHaveBeenCalledWith(false);
  jump();
  // A new player object makes the effect clean up, which cancels the timer before its 150 ms are
  // over.
  rerender(<PlayerBar player={makePlayer()} paused {...listeners} />);
  jest.runAllTimers();
  expect(listeners.onPausedChange).not.toHaveBeenCalled();
  jest.useRealTimers();
});
