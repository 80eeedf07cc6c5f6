import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { FormType, type TrackerDetailsData } from '@/trackers/entry/TrackerDetailsData';
import { FormField } from './FormField';

const details = { kind: FormType.Motion, regexp: /^\d{1,5}$/ } as TrackerDetailsData;

function Steps() {
  const [steps, setSteps] = useState('');
  return <FormField details={details} fieldValue={steps} onChange={setSteps} />;
}

test('steps are grouped while they are typed', () => {
  render(<Steps />);
  const field = screen.getByRole<HTMLInputElement>('textbox');
  const shown = ['123', '1234', '1,2345', '12,3456', '12,34', '1234x', ''].map((typed) => {
    fireEvent.change(field, { target: { value: typed } });
    return field.value;
  });
  expect(shown).toEqual(['123', '1,234', '12,345', '12,345', '1,234', '1,234', '']);
});
