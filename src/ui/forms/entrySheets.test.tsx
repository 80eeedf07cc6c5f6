/*
 * Drives the number sheet, the text sheet and the note block through their rendered field and
 * buttons, and compares what is shown, saved and passed to `onClose`. Both `describe` groups run
 * on a fake clock, so a test must let time pass itself before anything that waits for a timer
 * happens. The tests of the first group share two mocks, while in the last group each saved note
 * flows back into the block as a prop.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { announcements } from '@/platform/announcements/announcements';
import { fakeClock, pass } from '@/ui/fakeClock';
import { button, canSave, field, pressOutside, type } from '@/ui/renderedControls';
import { endAnimations, renderWithProviders } from '@/ui/renderWithProviders';
import { DailyNotesBlock } from './DailyNotesBlock';
import { EditModal } from './EditModal';
import { EditTextModal } from './EditTextModal';

/** A modal window reacts to keys only once its opening animation has ended. */
const pressEscape = () => {
  endAnimations(screen.getByTestId('sheet-backdrop'));
  fireEvent.keyUp(document, { key: 'Escape' });
};

describe('a number', () => {
  const onSave = jest.fn();
  const onClose = jest.fn();
  fakeClock();
  // The mocks are created once for the group. Without the reset, calls from an earlier test would
  // show up in the exact comparisons of `mock.calls`.
  beforeEach(() => jest.resetAllMocks());

  const open = (props: Partial<Parameters<typeof EditModal>[0]> = {}) =>
    renderWithProviders(
      <EditModal
        visible
        title="Height"
        buttonName="Save"
        inputText="cm"
        minValue={31}
        maxValue={1241}
        showError
        onSave={onSave}
        onClose={onClose}
        {...props}
      />,
    );

  test('with more decimals than the field takes can be corrected', () => {
    open({ value: '170.18' });
    // With a smaller `maxLength`, an iPhone would refuse to delete a single digit.
    expect(field().maxLength).toBe('170.18'.length);
    // Each text is the whole content of the field after one edit, and a refused edit leaves the
    // previous content. So '170.1' is taken as a shortening of '170.18', but '170.5' after '170.'
    // is refused and the field still shows '170.'.
    const shown = ['170.1', '170.1x', '170.', '170.5', '170', '170.'].map((text) => {
      type(text);
      return field().value;
    });
    expect(shown).toEqual(['170.1', '170.1', '170.', '170.', '170', '170']);
  });

  // Both limits are inclusive: 31 and 1241 can be saved, 5 and 1242 can't. A row without `error`
  // expects no alert at all, since `undefined` is then compared with `undefined`. The lone '.' is
  // such a row: it can't be saved, yet brings no message. Rows without `regexp` use the sheet's
  // default, which refuses '60.' after '60'.
  test.each([
    { typed: ['5'], shown: '5', saves: false, error: 'Invalid entry: minimum 31 cm' },
    { typed: ['31'], shown: '31', saves: true },
    { typed: ['1241'], shown: '1241', saves: true },
    { typed: ['1242'], shown: '1242', saves: false, error: 'Invalid entry: maximum 1,241 cm' },
    { typed: ['60', '60.', '-60'], shown: '60', saves: true },
    { typed: ['5', '5x'], shown: '5', saves: false, error: 'Invalid entry: minimum 31 cm' },
    { typed: ['60', ''], shown: '', saves: false, error: 'Invalid entry: minimum 31 cm' },
    { typed: ['.'], regexp: /^\d*\.?\d*$/, shown: '.', saves: false },
    { typed: ['31.5'], regexp: /^\d*\.?\d*$/, shown: '31.5', saves: true },
    { typed: ['060'], shown: '60', saves: true },
    { typed: ['31,5 '], regexp: /^\d*\.?\d*$/, shown: '31.5', saves: true },
    { typed: ['٣١٫٥'], regexp: /^\d*\.?\d*$/, shown: '31.5', saves: true },
  ])('typed as $typed can be saved: $saves', ({ typed, regexp, shown, saves, error }) => {
    const announce = jest.spyOn(announcements, 'announceAlert');
    open({ regexp });
    for (const text of typed) type(text);
    expect(field().value).toBe(shown);
    expect(screen.queryByRole('alert')?.textContent).toBe(error);
    // One announcement at most, however many texts were typed: the refused '5x' must not repeat
    // the message that '5' caused.
    expect(announce.mock.calls).toEqual(error ? [[error]] : []);

    fireEvent.click(button('Save'));
    expect(onSave.mock.calls).toEqual(saves ? [[Number(shown)]] : []);
  });

  // Going from '60' to '601' and back counts as a change here. The sheet for a note differs:
  // there, returning to the stored text disables Save again.
  test('that is stored can be saved only after a change', () => {
    open({ value: '60' });
    expect(canSave()).toBe(false);
    type('601');
    type('60');
    expect(canSave()).toBe(true);
  });

  // `abandoned` is the argument that `onClose` gets: true only for the tap outside. As `onClose`
  // is a mock, `visible` stays true, so the field has to be emptied by the sheet itself.
  test.each([
    { way: 'the cross', leave: () => fireEvent.click(button('Close')), abandoned: false },
    { way: 'Escape', leave: pressEscape, abandoned: false },
    { way: 'a tap above the sheet', leave: pressOutside, abandoned: true },
  ])('is forgotten when the member leaves by $way', async ({ leave, abandoned }) => {
    open();
    type('60');
    // Time must pass first, because a press outside soon after opening is ignored, as the next
    // test shows.
    await pass();
    leave();
    expect(onClose.mock.calls).toEqual([[abandoned]]);
    expect(field().value).toBe('');
    expect(canSave()).toBe(false);
  });

  test('is asked for although the sheet was opened by two quick taps', async () => {
    open();
    await pass(200);
    pressOutside();
    expect(onClose).not.toHaveBeenCalled();
  });

  test('that is the recommended amount of water needs no disclaimer', () => {
    // The stored '64' is worded as 1.89 liters because `isImperial` is false, but the typed text
    // is still compared as '64'.
    open({ showDisclaimer: true, disclaimerValue: '64', isImperial: false });
    expect(screen.getByText(/^We recommend drinking 1.89 liters of plain water/)).toBeTruthy();
    type('64');
    expect(screen.queryByText(/We recommend/)).toBeNull();
  });
});

test.each([
  ['a number', EditModal],
  ['a text', EditTextModal],
])('while the sheet for %s slides away, its buttons do nothing', (_entry, Sheet) => {
  const [onSave, onClose] = [jest.fn(), jest.fn()];
  const sheet = (visible: boolean) => (
    <Sheet visible={visible} title="" buttonName="Save" onSave={onSave} onClose={onClose} />
  );
  const { rerender } = renderWithProviders(sheet(true));
  // Gives Save an entry to pass on, so that the empty list of calls below is due to the closing.
  type('60');
  rerender(sheet(false));
  fireEvent.click(button('Save'));
  fireEvent.click(button('Close'));
  expect([onSave, onClose].flatMap(({ mock }) => mock.calls)).toEqual([]);
});

describe('the note of a day', () => {
  fakeClock();

  /** Renders the block, and stores a saved note as the trackers do. */
  function showNote(stored?: string) {
    const saved: string[] = [];
    const block = (notes?: string) => (
      <DailyNotesBlock
        trackerType="water"
        notes={notes}
        onSaveNote={(text) => {
          saved.push(text);
          // Runs only on a save, when `rerender` has long been assigned. The new prop is what the
          // next press on Edit starts from.
          rerender(block(text));
        }}
      />
    );
    const { rerender } = renderWithProviders(block(stored));
    return saved;
  }
  const press = (name: string) => {
    fireEvent.click(button(name));
    // Finishes whatever the press has scheduled, so that the next step meets a settled sheet.
    act(() => jest.runAllTimers());
  };

  test('is added, changed and cleared', () => {
    const saved = showNote();
    expect(screen.queryByText('Edit')).toBeNull();
    press('+ Add a note');
    expect(document.activeElement).toBe(field());
    expect(canSave()).toBe(false);
    type('Thirsty');
    expect(screen.getByText('characters: 7 / 128')).toBeTruthy();
    press('Save');

    press('Edit');
    expect(field().value).toBe('Thirsty');
    type('Thirsty!');
    expect(canSave()).toBe(true);
    type('Thirsty');
    expect(canSave()).toBe(false);
    // An empty text can be saved, and is how a note is removed: the block then offers to add one
    // again.
    type('');
    press('Save');
    expect(saved).toEqual(['Thirsty', '']);
    expect(button('+ Add a note')).toBeTruthy();
  });

  test('is continued at its end', () => {
    showNote('Thirsty');
    press('Edit');
    expect(field().selectionStart).toBe('Thirsty'.length);
  });

  test('that is longer than may be typed can be shortened', () => {
    showNote('Thirsty'.repeat(20));
    press('Edit');
    // The stored note has 7 × 20 = 140 characters, more than the usual 128, so the limit rises to
    // its length. It falls back once the text is short enough.
    expect(field().maxLength).toBe(140);
    type('Thirsty');
    expect(field().maxLength).toBe(128);
  });

  test('stays as it was when the member leaves', () => {
    const saved = showNote('Thirsty');
    press('Edit');
    type('Hungri');
    // Clicked directly instead of with `press`, which would run the timers and leave no moment for
    // the late text.
    fireEvent.click(button('Close'));
    // iOS autocorrects the last word only now.
    type('Hungry');
    act(() => jest.runAllTimers());
    press('Edit');
    expect(field().value).toBe('Thirsty');
    expect(saved).toEqual([]);
  });
});
