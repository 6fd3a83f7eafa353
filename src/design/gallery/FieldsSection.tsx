/*
 * Shows the text, phone, date and switch fields, most of them editable through local state. Each
 * change goes through the state back into the field's value. Some fields have a fixed value or an
 * error instead, to show those looks.
 */
import { useState } from 'react';
import { DateInputField } from '../inputs/DateInputField';
import { InputFieldVariants } from '../inputs/InputFieldVariants';
import { TextInputField } from '../inputs/TextInputField';
import { PreferenceToggle } from '../shared/PreferenceToggle';
import { Sample } from './Sample';

const gap = { gap: 12 };

export function FieldsSection() {
  // The counter is derived from this value on each render: five letters give 5/40.
  const [name, setName] = useState('Marta');
  const [phone, setPhone] = useState('');
  // The calling code is kept apart from the number, so changing one leaves the other as it is.
  const [code, setCode] = useState('44');
  // Shared by the first two date fields, as an ISO string. Until a day is chosen, the first shows
  // its placeholder and the second a fixed date; a choice in either then appears in both.
  const [date, setDate] = useState<string>();
  // Both switches share this value, the second one inverted: turning it on passes true, stores
  // false and so turns the first one off.
  const [isOn, setIsOn] = useState(true);
  return (
    <>
      <Sample title="text" style={gap}>
        <TextInputField
          title="First name"
          helper="(needed)"
          description="As customers see it"
          value={name}
          onChangeText={setName}
          editable
          counter={`${name.length}/40`}
        />
        <TextInputField title="Company" origin="HUBSPOT" placeholder="Company" />
        <TextInputField title="E-mail address" value="marta@" error="This is no e-mail address" />
      </Sample>
      <Sample title="phone" style={gap}>
        <TextInputField
          variant={InputFieldVariants.PHONE}
          title="Phone"
          placeholder="Phone number"
          callingCode={code}
          onCallingCodeChange={setCode}
          value={phone}
          onChangeText={setPhone}
          keyboardType="phone-pad"
        />
      </Sample>
      <Sample title="date and time" style={gap}>
        <DateInputField
          title="Day"
          placeholder="DD.MM.YYYY"
          value={date}
          onDateChange={(value) => setDate(value.toISOString())}
        />
        <DateInputField
          variant="DATE_TIME"
          title="Day and time"
          value={date ?? '2027-03-01T09:30:00Z'}
          onDateChange={(value) => setDate(value.toISOString())}
        />
        <DateInputField variant="TIME" title="Time" value="no date" placeholder="HH:MM" error="Please choose a time" />
      </Sample>
      <Sample title="switches">
        <PreferenceToggle
          title="Show labels"
          description="Labels stand under each conversation in the list."
          value={isOn}
          onChange={setIsOn}
        />
        <PreferenceToggle title="Do not disturb" value={!isOn} onChange={(value) => setIsOn(!value)} />
      </Sample>
    </>
  );
}
