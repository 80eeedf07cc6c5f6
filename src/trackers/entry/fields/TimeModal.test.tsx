/*
 * Opens the time dialog from a small form, saves or closes it, and checks the selections that come
 * out. The form owns both the visibility and the shown time. A saved title goes back in as
 * `updatedTime`, so the next opening starts from the last saved time. Between two openings, the
 * tests end the closing animation themselves.
 */
import { fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { turn } from '@/ui/renderedControls';
import { endAnimations, renderWithProviders } from '@/ui/renderWithProviders';
import { TimeModal, type TimeSelection } from './TimeModal';

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const slideOut = () => endAnimations(screen.getByTestId('sheet-backdrop'));

interface FormProps {
  time?: string;
  minutesInterval?: 1 | 5;
  onSaved: (selection: TimeSelection) => void;
}

/** Shows the saved time, as all forms do. */
function Form({ time = '', minutesInterval = 1, onSaved }: FormProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [shown, setShown] = useState(time);
  return (
    <>
      <button type="button" onClick={() => setIsOpen(true)}>
        Time
      </button>
      <TimeModal
        visible={isOpen}
        minutesInterval={minutesInterval}
        updatedTime={shown}
        onClose={() => setIsOpen(false)}
        onSave={(selection) => {
          onSaved(selection);
          setShown(selection.title);
          setIsOpen(false);
        }}
      />
    </>
  );
}

/**
 * The array is returned while it is still empty, and each later press of Save adds a selection to
 * it.
 */
function openForm(props: Omit<FormProps, 'onSaved'>) {
  const saved: TimeSelection[] = [];
  renderWithProviders(<Form {...props} onSaved={(selection) => saved.push(selection)} />);
  press('Time');
  return saved;
}

// An empty time opens at 1:00 AM. In steps of 5 minutes, 7:43 goes down to 7:40, although 7:45 is
// nearer; in steps of 1 it keeps its minutes.
test.each([
  { time: '', saved: { value: '01:00:00', title: '1:00 AM' } },
  { time: '12:00 AM', saved: { value: '00:00:00', title: '12:00 AM' } },
  { time: '12:30 PM', saved: { value: '12:30:00', title: '12:30 PM' } },
  { time: '7:05 PM', saved: { value: '19:05:00', title: '7:05 PM' } },
  { time: '7:43 AM', saved: { value: '07:43:00', title: '7:43 AM' } },
  { time: '7:43 AM', minutesInterval: 5 as const, saved: { value: '07:40:00', title: '7:40 AM' } },
])('opened at "$time" and saved at once gives $saved.value', ({ saved, ...form }) => {
  const selections = openForm(form);
  press('Save');
  expect(selections).toEqual([saved]);
});

test('wheels that were turned count when they are saved, and not when the dialog is closed', () => {
  // One step down on each wheel turns 9:00 AM into 10:01 PM, which is saved as "22:01:00".
  const saved = openForm({ time: '9:00 AM' });
  turn('9', 'ArrowDown');
  turn('00', 'ArrowDown');
  turn('AM', 'ArrowDown');
  press('Save');
  slideOut();

  press('Time');
  turn('10', 'ArrowDown');
  press('Close');
  slideOut();

  // The hour that was turned before Close must be forgotten: this opening starts at 10:01 PM
  // again, so saving at once repeats "22:01:00".
  press('Time');
  press('Save');
  expect(saved.map(({ value }) => value)).toEqual(['22:01:00', '22:01:00']);
});
