import { AppNavigator } from './navigation/AppNavigator';

export const AppInner = () => <AppNavigator />;
