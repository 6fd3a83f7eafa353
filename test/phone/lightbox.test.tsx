import { act, renderHook } from '@testing-library/react-native';
import { useIsArrived } from '@/features/media/components/lightbox/useIsArrived';

jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ addListener: () => () => {} }) }));

test('a file is shown although its screen has loaded after the opening animation, which then is not reported', () => {
  jest.useFakeTimers();
  const onArrived = jest.fn();
  const { result } = renderHook(() => useIsArrived(onArrived));
  expect(result.current).toBe(false);
  act(() => jest.runAllTimers());
  expect(result.current).toBe(true);
  expect(onArrived).toHaveBeenCalledTimes(1);
});
