// By path: the package's main file brings along what only phones need.
import registerRootComponent from 'expo/build/launch/registerRootComponent.web';

export const registerRoot = registerRootComponent;
