/*
 * Renders small forms and checks how `useFormHelpers`, the text fields and the dropdown work
 * together: validity, error messages, focus and the place of the text. `Form` stores the result of
 * the hook in a variable outside itself on each render, which lets the tests read the state and
 * call its methods directly. Calls that update the state from a test are wrapped in `act`, so that
 * the new render is done before the next check.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { useRef } from 'react';
import { Text } from 'react-native';
import { announcements } from '@/platform/announcements/announcements';
import { renderWithProviders } from '@/ui/renderWithProviders';
import { FormDropdown, type FormDropdownHandle } from './FormDropdown';
import { type FormFieldHandle, FormTextInput } from './FormTextInput';
import { normalizeUSPostalCode } from './normalizers';
import { useFormHelpers } from './useFormHelpers';

const STATES = ['Alabama', 'Alaska'];
/**
 * Replaced on each render. Read it afresh after every step, since a copy taken earlier would keep
 * the old `isValid` and `isEmpty`.
 */
let form: ReturnType<typeof useFormHelpers>;

/** Two required names, an optional state, and an optional three-digit code that has no error message. */
function Form() {
  const first = useRef<FormFieldHandle>(null);
  const last = useRef<FormFieldHandle>(null);
  const state = useRef<FormDropdownHandle<string>>(null);
  const code = useRef<FormFieldHandle>(null);
  // A validator returns true, or the message to show. It may also return plain false, as the one
  // for the code does: the form is then invalid without any text under the field.
  const needed = (value: string) => value !== '' || 'Required';
  // The order matters to `focusOn`, which takes a position in this list. The flags differ between
  // the names and the other two fields: the form becomes valid with state and code untouched, and
  // counts as empty even while the code holds '123'.
  form = useFormHelpers([
    [first, needed, false, true],
    [last, needed, false, true],
    [state, () => true, true, false],
    [code, (value: string) => /^(\d{3})?$/.test(value), true, false],
  ]);
  const text = (title: string, field: typeof first) => (
    <FormTextInput
      ref={field}
      title={title}
      onFocus={() => form.onFocus(field)}
      onChangeText={(value) => form.validateSingle(field, value, title)}
    />
  );
  return (
    <>
      {text('First name', first)}
      {text('Last name', last)}
      <FormDropdown
        ref={state}
        data={STATES}
        selectedElement={(item) => <Text>{item ?? 'Choose a state'}</Text>}
        renderItem={(item) => <Text>{item}</Text>}
        onFocus={() => form.onFocus(state)}
        onSelectionChange={(item) => form.validateSingle(state, item)}
      />
      {text('Code', code)}
    </>
  );
}

const field = (title: string) => screen.getByLabelText<HTMLInputElement>(`${title} field`);
const type = (title: string, value: string) =>
  fireEvent.change(field(title), { target: { value } });
/**
 * The message also occurs in a live region for screen readers. Leaving that out counts just the
 * lines shown with the fields.
 */
const errors = () =>
  screen.queryAllByText('Required').filter((line) => !line.closest('[aria-live]'));

test('a form is valid once every field is, and empty while no counted field holds a text', () => {
  renderWithProviders(<Form />);
  expect(form).toMatchObject({ isValid: false, isEmpty: true, isButtonShown: false });
  expect(errors()).toHaveLength(0);

  type('First name', 'Kim ');
  expect(field('First name').value).toBe('Kim ');
  expect(form).toMatchObject({ isValid: false, isEmpty: false, isButtonShown: true });
  type('Last name', 'Lee');
  expect(form.isValid).toBe(true);

  // Two digits fail the pattern for the code, which accepts none or exactly three, so the form
  // turns invalid although both names are filled.
  type('Code', '12');
  expect(form.isValid).toBe(false);
  type('Code', '123');
  type('First name', '');
  type('Last name', '');
  expect(form).toMatchObject({ isValid: false, isEmpty: true });
  // Only the two cleared names bring a message. Refilling one of them below removes its own and
  // leaves the other.
  expect(errors()).toHaveLength(2);
  expect(screen.getByText('Error in Last name: Required')).toBeTruthy();

  type('First name', 'Kim');
  expect(errors()).toHaveLength(1);
});

test('what is wrong in every field is shown and spoken as a form is sent, not as it opens', () => {
  const announce = jest.spyOn(announcements, 'announceInTurn');
  renderWithProviders(<Form />);
  expect(announce).not.toHaveBeenCalled();

  // Starts as true, so that the false expected below can only come from `validate()`.
  let isSendable = true;
  act(() => {
    isSendable = form.validate();
  });
  expect(isSendable).toBe(false);
  expect(errors()).toHaveLength(2);
  expect(announce.mock.calls).toEqual([['Required'], ['Required']]);
  // Finds the fields by their accessible description, which proves that each message is linked to
  // its field and not merely displayed near it.
  expect(screen.getAllByRole('textbox', { description: 'Required' })).toEqual([
    field('First name'),
    field('Last name'),
  ]);
});

test('a postal code can be typed in the digits of any language', () => {
  renderWithProviders(<FormTextInput title="ZIP code" normalizer={normalizeUSPostalCode} />);
  // Mixes digits of three scripts. `normalizeUSPostalCode` drops everything but 0 to 9, so they
  // have to be converted before it runs, or nothing would be left.
  type('ZIP code', '١٠٠۰१');
  expect(field('ZIP code').value).toBe('10001');
});

test('only one field of a form is active, and a dropdown closes with its choice or the back button', () => {
  renderWithProviders(<Form />);
  const dropdown = () => screen.getByRole('button');
  // Works only until Alaska is chosen, because the closed dropdown then shows that name too. The
  // last check therefore looks for Alabama.
  const isOpen = () => screen.queryByText('Alaska') !== null;

  act(() => form.focusOn(0));
  expect(document.activeElement).toBe(field('First name'));
  fireEvent.click(dropdown());
  expect(isOpen()).toBe(true);
  // `fireEvent.click` doesn't move the focus by itself, so it is the opening dropdown that takes
  // it from the text field.
  expect(document.activeElement).toBe(document.body);

  act(() => field('Last name').focus());
  expect(isOpen()).toBe(false);

  fireEvent.click(dropdown());
  fireEvent.keyUp(document, { key: 'Escape' });
  expect(isOpen()).toBe(false);
  expect(document.activeElement).toBe(dropdown());

  fireEvent.click(dropdown());
  fireEvent.click(screen.getByText('Alaska'));
  expect(dropdown().textContent).toContain('Alaska');
  expect(document.activeElement).toBe(dropdown());
  expect(screen.queryByText('Alabama')).toBeNull();
});

test('the text in a field stays in its place as the field is tapped, or found wrong', () => {
  renderWithProviders(<Form />);
  // Border and padding together decide where the text begins. In `fieldFrame` they add up to the
  // spacer plus 1 at either width: a 1px border with the full spacer, or a 2px border with 1px
  // less.
  const inset = (element: Element) => {
    const { borderLeftWidth, paddingLeft } = getComputedStyle(element);
    return Number.parseFloat(borderLeftWidth) + Number.parseFloat(paddingLeft);
  };
  const dropdown = screen.getByRole('button');
  const atRest = inset(dropdown);
  expect(inset(field('First name'))).toBe(atRest);

  act(() => field('First name').focus());
  expect(inset(field('First name'))).toBe(atRest);
  fireEvent.click(dropdown);
  expect(inset(dropdown)).toBe(atRest);
  // Last name is still empty, so this gives it the thicker border of an error without its being
  // focused.
  act(() => void form.validate());
  expect(inset(field('Last name'))).toBe(atRest);
});

test('a dropdown says its title until it has a choice to say', () => {
  // Renders an empty text for null, so before a choice the button's name can come only from
  // `title`.
  const show = (item: string | null) => <Text>{item}</Text>;
  renderWithProviders(
    <FormDropdown title="State" data={STATES} selectedElement={show} renderItem={show} />,
  );
  fireEvent.click(screen.getByRole('button', { name: 'State' }));
  fireEvent.click(screen.getByText('Alaska'));
  expect(screen.getByRole('button', { name: 'Alaska' })).toBeTruthy();
});
