import { act, createEvent, fireEvent, screen } from '@testing-library/react';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { Calendar } from './Calendar';
import { weeksOfMonth } from './calendarDays';
import { WheelPicker } from './WheelPicker';
import { WheelSheet } from './WheelSheet';
import { FEET, INCH, itemHeight } from './wheelOptions';

const click = (text: string) => () => fireEvent.click(screen.getByText(text));
const clickLabel = (label: string) => () => fireEvent.click(screen.getByLabelText(label));
const press = (key: string) => () => fireEvent.keyDown(screen.getByTestId('card'), { key });
const turn = (title: string, key: string) => () => {
  fireEvent.keyDown(screen.getByRole('slider', { value: { text: title } }), { key });
};

function roll(title: string, row: number) {
  const wheel = screen.getByRole('slider', { value: { text: title } });
  const scroller = wheel.firstElementChild as HTMLElement;
  scroller.scrollTop = row * itemHeight;
  fireEvent.scroll(scroller);
}

function pick(steps: (() => void)[], props: Partial<Parameters<typeof Calendar>[0]>) {
  const onConfirm = jest.fn();
  renderWithProviders(
    <Calendar
      isVisible
      testID="card"
      date={new Date('2024-03-31T10:15:00')}
      onConfirm={onConfirm}
      onCancel={() => {}}
      {...props}
    />,
  );
  for (const step of steps) step();
  return onConfirm.mock.calls.map(([date]) => timeProcessing.format(date, 'YYYY-MM-DD HH:mm'));
}

const spinner = { display: 'spinner' } as const;
const confirm = click('Confirm');

test.each([
  { way: 'at once', steps: [confirm], picked: '2024-03-31 10:15' },
  {
    way: 'in another month',
    steps: [clickLabel('February 2024'), click('29'), confirm],
    picked: '2024-02-29 10:15',
  },
  {
    way: 'and confirmed on a phone too busy to draw it first',
    steps: [
      () =>
        act(() => {
          click('29')();
          confirm();
        }),
    ],
    picked: '2024-03-29 10:15',
  },
  {
    way: 'with the keys',
    steps: [press('ArrowLeft'), press('ArrowUp'), press('Enter')],
    picked: '2024-03-23 10:15',
  },
  { way: 'a month back', steps: [press('PageUp'), press('Enter')], picked: '2024-02-29 10:15' },
  {
    way: 'beyond the last moment',
    steps: [press('PageDown'), press('Enter')],
    picked: '2024-04-12 08:00',
  },
  {
    way: 'that is closed',
    steps: [clickLabel('April 2024'), click('13'), confirm],
    picked: '2024-03-31 10:15',
  },
  {
    way: 'on wheels, in a shorter month',
    props: spinner,
    steps: [turn('March', 'ArrowUp'), turn('2024', 'ArrowUp'), confirm],
    picked: '2023-02-28 10:15',
  },
  {
    way: 'on two wheels that roll on at the same time',
    props: spinner,
    steps: [
      () =>
        act(() => {
          for (const [wheel, row] of [
            ['March', 0],
            ['2024', 100],
          ] as const)
            roll(wheel, row);
        }),
      confirm,
    ],
    picked: '2000-01-31 10:15',
  },
  {
    way: 'and a time on wheels',
    props: { mode: 'time' } as const,
    steps: [turn('AM', 'ArrowDown'), turn('15', 'ArrowUp'), confirm],
    picked: '2024-03-31 22:14',
  },
])('a day is picked $way', ({ steps, props, picked }) => {
  const maximumDate = new Date('2024-04-12T08:00:00');
  expect(pick(steps, { maximumDate, ...props })).toEqual([picked]);
});

test('a day can be picked although the clocks skip its midnight, which a phone takes for 11 pm', () => {
  const skipped = new Date('2027-04-30T00:00:00').getTime();
  class PhoneDate extends Date {
    constructor(...parts: unknown[]) {
      super(...(parts as [number]));
      if (parts.length > 1) this.leaveSkippedHour();
    }
    override setFullYear(...parts: [number]) {
      super.setFullYear(...parts);
      return this.leaveSkippedHour();
    }
    private leaveSkippedHour() {
      return this.getTime() === skipped ? this.setHours(-1) : this.getTime();
    }
  }
  jest.spyOn(globalThis, 'Date').mockImplementation((...parts) => new PhoneDate(...parts));
  const date = new Date('2027-04-01T00:00:00');
  expect(pick([click('30'), confirm], { date })).toEqual(['2027-04-30 00:00']);
});

test('each wheel of the date picker has the date for its name', () => {
  pick([turn('2024', 'ArrowUp')], spinner);
  expect(screen.getAllByRole('slider', { name: 'Friday, March 31, 2023' })).toHaveLength(3);
});

test.each([
  {
    month: 'September 2024',
    at: [2024, 8],
    firstWeekday: 0,
    first: [1, 2, 3, 4, 5, 6, 7],
    rows: 5,
  },
  {
    month: 'September 2024',
    at: [2024, 8],
    firstWeekday: 1,
    first: [0, 0, 0, 0, 0, 0, 1],
    rows: 6,
  },
  { month: 'February 2026', at: [2026, 1], firstWeekday: 0, first: [1, 2, 3, 4, 5, 6, 7], rows: 4 },
] as const)('$month in weeks from weekday $firstWeekday', ({ at, firstWeekday, first, rows }) => {
  const weeks = weeksOfMonth(at[0], at[1], firstWeekday);
  expect(weeks[0]).toEqual(first);
  expect(weeks).toHaveLength(rows);
});

test('a wheel tells each item that arrives in its middle, and stops at its ends', () => {
  const arrived: string[] = [];
  renderWithProviders(
    <WheelPicker
      items={FEET()}
      initialIndex={4}
      onItemChange={({ title }) => arrived.push(title)}
    />,
  );
  const wheel = screen.getByRole('slider');
  const scroller = wheel.firstElementChild as HTMLElement;
  expect(scroller.scrollTop).toBe(120);

  scroller.scrollTop = 62;
  fireEvent.scroll(scroller);
  for (const key of ['ArrowUp', 'ArrowUp', 'ArrowUp', 'ArrowDown'])
    fireEvent.keyDown(wheel, { key });
  expect(arrived).toEqual(['3 ft', '2 ft', '1 ft', '2 ft']);
});

test('after a drag with the mouse, a finger can still tap a row', () => {
  renderWithProviders(<WheelPicker items={FEET()} onItemChange={() => {}} />);
  const wheel = screen.getByRole('slider');
  const scroller = wheel.firstElementChild as HTMLElement;
  const point = (type: 'pointerDown' | 'pointerMove', details: object) =>
    fireEvent(wheel, Object.assign(createEvent[type](wheel), details));

  point('pointerDown', { pointerType: 'mouse', clientY: 100 });
  point('pointerMove', { buttons: 1, clientY: 40 });
  expect(scroller.scrollTop).toBe(60);
  click('3 ft')();
  expect(scroller.scrollTop).toBe(60);

  point('pointerDown', { pointerType: 'touch' });
  click('5 ft')();
  expect(scroller.scrollTop).toBe(120);
});

test('of two wheels that roll on at the same time, both count, also for a Save right after them', () => {
  const [onTurn, onSave] = [jest.fn(), jest.fn()];
  renderWithProviders(
    <WheelSheet
      visible
      title=""
      wheels={[
        { name: 'feet', items: FEET() },
        { name: 'inches', items: INCH() },
      ]}
      values={{ feet: 1, inches: 0 }}
      onTurn={onTurn}
      onSave={onSave}
      onClose={() => {}}
    />,
  );
  act(() => {
    for (const wheel of screen.getAllByRole('slider')) {
      const scroller = wheel.firstElementChild as HTMLElement;
      scroller.scrollTop = 60;
      fireEvent.scroll(scroller);
    }
    click('Save')();
  });
  expect(onTurn).toHaveBeenLastCalledWith({ feet: 3, inches: 2 });
  expect(onSave).toHaveBeenCalledWith({ feet: 3, inches: 2 });
});

test('while a sheet of wheels slides away, its buttons do nothing', () => {
  const [onSave, onClose] = [jest.fn(), jest.fn()];
  const wheels = [{ name: 'feet', items: FEET() }] as const;
  const sheet = (visible: boolean) => (
    <WheelSheet
      visible={visible}
      title=""
      wheels={wheels}
      values={{ feet: 5 }}
      onSave={onSave}
      onClose={onClose}
    />
  );
  const { rerender } = renderWithProviders(sheet(true));
  rerender(sheet(false));
  click('Save')();
  clickLabel('Close')();
  expect([onSave, onClose].flatMap(({ mock }) => mock.calls)).toEqual([]);
});

test('height options follow the language', async () => {
  const ends = () => [FEET(), INCH()].flatMap((items) => [items[0]?.title, items.at(-1)?.title]);
  expect(ends()).toEqual(['1 ft', '7 ft', '0 in', '11 in']);
  await i18nService.changeLanguage('es');
  expect(ends()).toEqual(['1 pies', '7 pies', '0 pulgadas', '11 pulgadas']);
  await i18nService.changeLanguage('en');
});
