import { render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import '@/app/slices';
import { GlobalAppContextProvider } from '@/core/session/GlobalAppContext';
import { store } from '@/core/store/store';
import { Conversation } from './Conversation';

test('a customer without a display name is listed by another name', () => {
  render(
    <Provider store={store}>
      <GlobalAppContextProvider>
        <Conversation id="1" contact={{ id: 'ada', firstName: 'Ada', email: 'ada@acme.test' }} />
        <Conversation id="2" contact={{ id: 'bob', displayName: null, email: 'bob@acme.test' }} />
      </GlobalAppContextProvider>
    </Provider>,
  );
  expect(screen.getByText('Ada')).toBeTruthy();
  expect(screen.getByText('bob@acme.test')).toBeTruthy();
});
