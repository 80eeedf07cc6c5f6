import { fireEvent } from '@testing-library/react';
import { FormType } from '@/trackers/entry/TrackerDetailsData';
import { fakeClock } from '@/ui/fakeClock';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { HealthyHabitsCard } from './HealthyHabitsCard';

const pounds = { kind: FormType.Weight, unitOfMeasure: 'lbs', isValueFirst: true };
const ounces = { kind: FormType.Water, unitOfMeasure: 'oz' };
const steps = { kind: FormType.Motion, unitOfMeasure: '' };
const CHECK = String.fromCodePoint(59655);
const CHEVRON = String.fromCodePoint(59658);

fakeClock();

test.each([
  {
    card: { details: pounds, value: 180.5, dateValue: '2024-03-05T23:30:00' },
    item: { difference: -1.24 },
    shown: ['180.5 lbs', '-1.2 lbs', 'Mar 5, 2024', CHEVRON],
  },
  {
    card: { details: pounds, value: 181, dateValue: '2024-03-05T00:30:00' },
    item: { difference: 0.96 },
    shown: ['181 lbs', '+1 lbs', 'Mar 5, 2024', CHEVRON],
  },
  {
    card: { details: pounds, value: 181, dateValue: '2024-03-05T00:30:00' },
    item: { difference: 0 },
    shown: ['181 lbs', 'Mar 5, 2024', CHEVRON],
  },
  {
    card: { details: pounds, value: 181, dateValue: '2024-03-05T00:30:00' },
    item: { difference: 0.04 },
    shown: ['181 lbs', 'Mar 5, 2024', CHEVRON],
  },
  {
    card: { details: pounds, value: 181, dateValue: '2024-03-05T00:30:00' },
    item: { difference: -0.04 },
    shown: ['181 lbs', 'Mar 5, 2024', CHEVRON],
  },
  {
    card: { details: { ...pounds, unitOfMeasure: 'kg' }, value: 100.1, dateValue: '2024-03-05' },
    item: { difference: 100.1 - 81.75 },
    shown: ['100.1 kg', '+18.4 kg', 'Mar 5, 2024', CHEVRON],
  },
  {
    card: { details: ounces, value: 1.2, unit: 'L', dateValue: '2024-03-05' },
    item: { status: 'complete' },
    shown: ['Mar 5, 2024', CHECK, '1.2 L', CHEVRON],
  },
  {
    card: { details: steps, value: '1,234  steps', dateValue: '2024-03-05' },
    item: { status: 'incomplete' },
    shown: ['Mar 5, 2024', '1,234  steps', CHEVRON],
  },
])('the card of $card.value shows $shown', ({ card, item, shown }) => {
  const open = jest.fn();
  const { container, getByRole } = renderWithProviders(
    <HealthyHabitsCard {...card} item={item} onCardPress={open} />,
  );
  expect(container.textContent).toBe(shown.join(''));
  fireEvent.click(getByRole('button'));
  expect(open.mock.calls).toEqual([[item]]);
});
