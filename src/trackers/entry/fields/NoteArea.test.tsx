import { draw } from '@/ui/draw';
import { field } from '@/ui/drawnControls';
import { NoteArea } from './NoteArea';

test('a note from elsewhere that is longer than may be typed has room', () => {
  const note = 'Soup and bread. '.repeat(10);
  draw(<NoteArea label="Note" counter="" fieldValue={note} onChange={jest.fn()} />);
  expect(field().maxLength).toBe(160);
});
