/*
 * Gives `NoteArea` a note of 160 characters, above its default limit of 128, and expects the input
 * to allow all 160.
 */
import { field } from '@/ui/renderedControls';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { NoteArea } from './NoteArea';

test('a note from elsewhere that is longer than may be typed has room', () => {
  const note = 'Soup and bread. '.repeat(10);
  renderWithProviders(<NoteArea label="Note" counter="" fieldValue={note} onChange={jest.fn()} />);
  expect(field().maxLength).toBe(160);
});
