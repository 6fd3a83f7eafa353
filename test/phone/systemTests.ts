/** Tests that run only on this system. The other one skips them. */
export const onAndroid = process.env.EXPO_OS === 'android' ? test : test.skip;
export const onIOS = process.env.EXPO_OS === 'ios' ? test : test.skip;
