import { Suspense } from 'react';
import { GlobalLoadingOverlay } from '@/design/loading/GlobalLoadingOverlay';
import { lazyScreen } from '../navigation/lazyScreen';

const LoginScreen = lazyScreen(() => import('./LoginScreen'));

/** The screen of a person who is not signed in. Whoever is never loads it. */
export const Login = () => (
  <Suspense fallback={<GlobalLoadingOverlay />}>
    <LoginScreen />
  </Suspense>
);
