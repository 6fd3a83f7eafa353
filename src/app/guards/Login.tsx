import { Suspense } from 'react';
import { GlobalLoadingOverlay } from '@/design/loading/GlobalLoadingOverlay';
import { lazyScreen } from '../navigation/lazyScreen';

const LoginScreen = lazyScreen(() => import('@/features/login/LoginScreen'));

/** The login screen. The app's start does not wait for its code if somebody is signed in. */
export const Login = () => (
  <Suspense fallback={<GlobalLoadingOverlay />}>
    <LoginScreen />
  </Suspense>
);
