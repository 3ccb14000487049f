import { useState } from 'react';
import { DoorToDoorDatePicker } from './door_to_door_date_picker';

export function Journey() {
  const [mode, setMode] = useState(() => {
    const today = Temporal.Now.zonedDateTimeISO();
    return { today, selectedDate: today, departureMode: true };
  });
  return <DoorToDoorDatePicker pickerMode={mode} onPickerModeUpdated={setMode} onApply={() => {}} />;
}
