import { useEffect, useState } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { getFlagEmoji } from '@/model/getFlagEmoji';
import { Press } from '../buttons/Press';
import { getCountry, peekCountry } from '../inputs/countries';
import { Checkbox, type CheckboxProps } from '../shared/Checkbox';
import { Text } from '../text/Text';
import { deepMemo } from '../theme/deepMemo';
import { useColours } from '../theme/useColours';
import { Label } from './Label';
import { getLanguageNameByCountryCode } from './languageNames';

type Props = {
  /** The country code, such as "de". */
  countryCode?: string;
  title?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** What is shown after the title: the language's own name, or the calling code. */
  type?: 'language' | 'phone';
  /** "select" shows a round check box at the end. */
  variant?: 'select';
  checkbox?: CheckboxProps;
};

/** A row with a flag, for languages and calling codes. */
export const Country = deepMemo(function Country({
  countryCode = 'de',
  title = '',
  onPress,
  style,
  type = 'language',
  variant,
  checkbox,
}: Props) {
  const { faint, ink: color } = useColours();
  const flag = getFlagEmoji(countryCode);
  const ownName = type === 'language' && getLanguageNameByCountryCode(countryCode);
  const isSelect = variant === 'select';
  return (
    <Press
      role={isSelect ? 'radio' : 'button'}
      checked={isSelect ? !!checkbox?.checked : undefined}
      onPress={onPress}
      testID={flag}
      feedback="dim"
      style={[$row, style]}
    >
      <Text text={flag} style={$flag} />
      <Text text={title} preset="Body mb" numberOfLines={1} color={color} style={$title} />
      {ownName && <Text text={`(${ownName})`} preset="Body mb" weight="regular" color={faint} />}
      {type === 'phone' && <CallingCodeLabel key={countryCode} countryCode={countryCode} />}
      {isSelect && (
        <View style={$box}>
          <Checkbox size={16} {...checkbox} variant="circle" style={[$round, checkbox?.style]} />
        </View>
      )}
    </Press>
  );
});

/** Appears when the list of countries has loaded. */
function CallingCodeLabel({ countryCode }: { countryCode: string }) {
  const code = countryCode.toUpperCase();
  const [country, setCountry] = useState(() => peekCountry(code));
  useEffect(() => {
    if (country) return;
    getCountry(code).then(setCountry, () => {}); // Without the code, the row still shows the country's name.
  }, [country, code]);
  return country ? <Label label={`+${country.callingCode[0] ?? ''}`} /> : null;
}

const $row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 8, height: 48 };
const $flag: TextStyle = { width: 20, lineHeight: 24, fontSize: 17 };
const $title: TextStyle = { flexShrink: 1 };
const $box: ViewStyle = { flex: 1, alignItems: 'flex-end' };
const $round: ViewStyle = { borderRadius: 8 };
