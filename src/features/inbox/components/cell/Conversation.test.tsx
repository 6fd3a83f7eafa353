/*
 * Renders two rows inside the context and the store they read, then looks for the name each
 * contact is listed under.
 */
import { render, screen } from '@testing-library/react';
import '@/app/slices';
import { GlobalAppContextProvider } from '@/core/session/GlobalAppContext';
import { withStore } from '../../../../../test/withStore';
import { Conversation } from './Conversation';

test('a customer without a display name is listed by another name', () => {
  render(
    <GlobalAppContextProvider>
      <Conversation id="1" contact={{ id: 'ada', firstName: 'Ada', email: 'ada@acme.test' }} />
      <Conversation id="2" contact={{ id: 'bob', displayName: null, email: 'bob@acme.test' }} />
    </GlobalAppContextProvider>,
    withStore,
  );
  // getByText throws unless exactly one element matches, so these calls are the assertions.
  screen.getByText('Ada');
  screen.getByText('bob@acme.test');
});
