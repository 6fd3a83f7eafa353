import { render } from '@testing-library/react-native';
import { Press } from '@/design/buttons/Press';

test('screen readers reach the play button inside a message that only reacts to long presses', () => {
  const screen = render(
    <Press role="none" testID="MESSAGE" onLongPress={jest.fn()}>
      <Press label="Play" onPress={jest.fn()} />
    </Press>,
  );
  // iOS hides everything inside an accessible element.
  expect(screen.getByTestId('MESSAGE').props.accessible).toBe(false);
  expect(screen.getByLabelText('Play').props.accessible).toBe(true);
});
