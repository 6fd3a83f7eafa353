import { act, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/core/store/store';
import { renderRoutes } from '../../../../../test/renderRoutes';
import { VoiceMessage } from './VoiceMessage';

let show: (id: string) => void;
function Row() {
  const [id, setId] = useState('first');
  show = setId;
  return <VoiceMessage attachment={{ id, absoluteFileUrl: '' }} />;
}
const Voice = () => (
  <Provider store={store}>
    <Row />
  </Provider>
);

test('a row that a list uses again has forgotten the speed of its last message', async () => {
  await renderRoutes({ Voice }).open('Voice');
  fireEvent.click(await screen.findByRole('button', { name: '1x' }));
  await screen.findByRole('button', { name: '1.5x' });
  act(() => show('second'));
  await screen.findByRole('button', { name: '1x' });
});
