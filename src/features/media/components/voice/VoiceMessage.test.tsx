/*
 * Renders a voice message inside a route and checks two things through what the user sees: that
 * speed belongs to one message, and that the remaining time falls back on the measured duration.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { store } from '@/core/store/store';
import { createSound } from '@/platform/audioPlayer';
import { renderRoutes } from '../../../../../test/renderRoutes';
import { addWaves } from '../../state/waves';
import { VoiceMessage } from './VoiceMessage';

// Without a return value set by a test, `createSound` gives undefined.
jest.mock('@/platform/audioPlayer', () => ({ createSound: jest.fn(), setAudioMode: async () => {} }));

/**
 * Set at each render of `Voice`, so a test can swap the attachment in the same mounted row.
 */
let show: (id: string) => void;
function Voice() {
  const [id, setId] = useState('first');
  show = setId;
  return <VoiceMessage attachment={{ id, absoluteFileUrl: 'https://files.test/voice.aac' }} />;
}

test('a row that the list reuses does not keep the speed of its last message', async () => {
  await renderRoutes({ Voice }).open('Voice');
  fireEvent.click(await screen.findByRole('button', { name: '1x' }));
  await screen.findByRole('button', { name: '1.5x' });
  act(() => show('second'));
  await screen.findByRole('button', { name: '1x' });
});

test('the measured duration is used when the player does not know it', async () => {
  const sound = { play: jest.fn(), pause: jest.fn(), seek: jest.fn(), setRate: jest.fn(), unload: jest.fn() };
  jest.mocked(createSound).mockReturnValue(sound);
  store.dispatch(addWaves({ attachmentID: 'first', waves: [1, 0, 1], duration: '0:09' }));
  await renderRoutes({ Voice }).open('Voice');
  await screen.findByText('0:09');
  fireEvent.click(screen.getByRole('button', { name: 'Play' }));
  await waitFor(() => expect(createSound).toHaveBeenCalled());
  // The second argument of `createSound` holds the callbacks; calling `onStatus` plays the part of
  // the device.
  const { onStatus } = jest.mocked(createSound).mock.calls[0]?.[1] ?? {};
  // With duration 0 the total comes from "0:09": 9 seconds less the 2000 ms played leaves "0:07".
  act(() => onStatus?.({ isLoaded: true, isPlaying: true, didJustFinish: false, position: 2000, duration: 0 }));
  await screen.findByText('0:07');
});
