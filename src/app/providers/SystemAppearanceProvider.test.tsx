import { act, render } from '@testing-library/react';
import { Appearance } from 'react-native';
import { useThemeStore } from '@/design/theme/themeStore';
import * as themeSwitch from '@/platform/themeSwitch';
import { SystemAppearanceProvider } from './SystemAppearanceProvider';

test('the app fades only if the system changes its colours', () => {
  jest.useFakeTimers();
  const fade = jest.spyOn(themeSwitch, 'switchThemeWithFade');
  const listen = jest.spyOn(Appearance, 'addChangeListener');
  const system = jest.spyOn(Appearance, 'getColorScheme').mockReturnValue('light');
  const changeTo = (colorScheme: 'light' | 'dark') => {
    system.mockReturnValue(colorScheme);
    act(() => {
      for (const [report] of listen.mock.calls) report({ colorScheme });
      jest.runAllTimers();
    });
    return useThemeStore.getState().key;
  };
  useThemeStore.getState().setTheme('SYSTEM', 'light');
  render(<SystemAppearanceProvider />);

  expect(changeTo('dark')).toBe('DARK');
  expect(changeTo('dark')).toBe('DARK');
  expect(fade).toHaveBeenCalledTimes(1);

  act(() => useThemeStore.getState().setTheme('LIGHT', 'dark'));
  expect(changeTo('light')).toBe('LIGHT');
  expect(changeTo('dark')).toBe('LIGHT');
  expect(fade).toHaveBeenCalledTimes(1);
});
