import { dailyTotals } from './dailyTotals';

test('a day ends although the clocks skip its midnight, which a phone then takes for 11 pm', async () => {
  const saturday = new Date(2026, 8, 5);
  const sunday = new Date(2026, 8, 6);
  const monday = new Date(2026, 8, 7);
  const BrowserDate = Date;
  jest.spyOn(globalThis, 'Date').mockImplementation((...parts: unknown[]) => {
    const date = new BrowserDate(...(parts as [number]));
    if (parts.length === 3 && date.getTime() === sunday.getTime()) date.setHours(-1);
    return date;
  });

  let days = 0;
  const totals = dailyTotals({ start: saturday, end: monday }, () => {
    days += 1;
    if (days > 2) throw new Error('The day never ends');
    return days;
  });

  expect(await totals).toEqual([
    { value: 1, start: saturday, end: sunday },
    { value: 2, start: sunday, end: monday },
  ]);
});
