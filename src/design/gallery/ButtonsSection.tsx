/*
 * Shows the button in its variants and states, with one press counter for all of them. The count
 * stands in the title of the first sample, so a press further down is visible there too.
 */
import { useState } from 'react';
import { CorvalineButton, CorvalineButtonStyle } from '../buttons/CorvalineButton';
import { colors } from '../theme/colors';
import { Sample } from './Sample';

/**
 * The disabled button and the first loading one get the same handler as the others: if such a
 * press came through, the count would rise. The last sample shows that a caller can replace both
 * the background and the label's style.
 */
export function ButtonsSection() {
  const [count, setCount] = useState(0);
  const press = () => setCount(count + 1);
  return (
    <>
      <Sample title={`default, pressed ${count} times`}>
        <CorvalineButton label="Send campaign" onPressed={press} />
      </Sample>
      <Sample title="red">
        <CorvalineButton label="Log out" styled={CorvalineButtonStyle.RED} onPressed={press} />
      </Sample>
      <Sample title="grey">
        <CorvalineButton label="Later" styled={CorvalineButtonStyle.GRAY} onPressed={press} />
      </Sample>
      <Sample title="disabled">
        <CorvalineButton label="Send campaign" disabled onPressed={press} />
      </Sample>
      <Sample title="loading">
        <CorvalineButton label="Send campaign" isLoading onPressed={press} />
      </Sample>
      <Sample title="loading, red and grey">
        <CorvalineButton isLoading styled={CorvalineButtonStyle.RED} style={{ marginBottom: 8 }} />
        <CorvalineButton isLoading styled={CorvalineButtonStyle.GRAY} />
      </Sample>
      <Sample title="container and label of the caller">
        <CorvalineButton
          label="Write a message"
          onPressed={press}
          customContainerStyle={{ backgroundColor: colors.common.transparent }}
          customTextStyle={{ color: colors.primary.blue480, fontWeight: '600' }}
        />
      </Sample>
    </>
  );
}
