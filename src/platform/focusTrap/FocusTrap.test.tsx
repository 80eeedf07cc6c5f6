import { render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Modal } from 'react-native';
import { announcements } from '@/platform/announcements/announcements';
import { FocusTrap } from './FocusTrap';

const Sheet = ({ name }: { name: string }) => (
  <div>
    <FocusTrap />
    {/* biome-ignore lint/a11y/noAutofocus: a sheet that takes the focus before any effect has run */}
    <input aria-label={name} autoFocus />
  </div>
);

const Page = ({ open }: { open: string[] }) => (
  <>
    <input aria-label="screen" />
    {open.includes('sheet') && <Sheet name="sheet" />}
    {open.includes('window') && (
      <Modal>
        <Sheet name="window" />
      </Modal>
    )}
  </>
);

const reachable = () =>
  [...document.querySelectorAll('input')]
    .filter((field) => !field.closest('[inert]'))
    .map((field) => field.getAttribute('aria-label'));

test.each([
  { first: 'window', left: 'sheet' },
  { first: 'sheet', left: 'window' },
])('only the foremost takes the keyboard, and the $first closes first', ({ left }) => {
  const { rerender } = render(<Page open={[]} />);
  screen.getByLabelText('screen').focus();

  for (const [open, foremost] of [
    [['sheet'], 'sheet'],
    [['sheet', 'window'], 'window'],
    [[left], left],
    [[], 'screen'],
  ] as const) {
    rerender(<Page open={[...open]} />);
    expect(reachable()).toEqual([foremost]);
    expect(document.activeElement).toBe(screen.getByLabelText(foremost));
  }
});

test('a button that has made room for what was typed leaves the focus to its place', () => {
  const page = (content: ReactNode, isOpen: boolean) => (
    <>
      <div>{content}</div>
      {isOpen && <Sheet name="sheet" />}
    </>
  );
  const { rerender } = render(page(<button type="button">Add a note</button>, false));
  screen.getByRole('button').focus();
  rerender(page(<button type="button">Add a note</button>, true));
  rerender(page('Along the river', true));
  rerender(page('Along the river', false));
  expect(document.activeElement).toBe(screen.getByText('Along the river'));
});

test('a question that opens while a window slides away has the focus afterwards', () => {
  const page = (hasWindow: boolean) => (
    <>
      {hasWindow && <Sheet name="window" />}
      <div>
        <FocusTrap />
        Sure?
      </div>
    </>
  );
  const { rerender } = render(page(true));
  rerender(page(false));
  expect(document.activeElement).toBe(screen.getByText('Sure?'));
});

test('announcements are still heard behind a window', () => {
  announcements.announce('Saved');
  render(<Page open={['window']} />);
  expect(screen.getByText('Saved').closest('[inert]')).toBeNull();
});
