/** 7 gives "07". */
export function getTwoDigitsNumber(value: number): string {
  return String(value).padStart(2, '0');
}

/** "19:05:00" gives "7:05 PM". The letters are the same in every language. */
export function formatAMPM(time: string): string {
  const hour = Number(time.slice(0, 2));
  return `${hour % 12 || 12}:${time.slice(3, 5)} ${hour < 12 ? 'AM' : 'PM'}`;
}

/** "7:05 PM" gives "19:05:00". */
export function formatFromAMPM(text: string): string {
  const [clock = '', period] = text.split(' ');
  const [hour, minutes] = clock.split(':');
  const hours = (Number(hour) % 12) + (period === 'PM' ? 12 : 0);
  return `${getTwoDigitsNumber(hours)}:${minutes}:00`;
}
