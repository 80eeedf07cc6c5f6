import { StackActions } from '@react-navigation/native';
import { act } from '@testing-library/react';
import { leaveEntry } from './leaveEntry';
import { renderEntryForm } from './renderEntryForm';

const FORM = 'Weight Details';

test.each([
  { meanwhile: 'nothing else', steps: [], open: ['Tracker'] },
  {
    meanwhile: 'a link',
    steps: [StackActions.push('Link')],
    open: ['Tracker', 'Link'],
  },
  {
    meanwhile: 'the form of another entry',
    steps: [StackActions.pop(), StackActions.push(FORM, { entryDetails: { id: 6 } })],
    open: ['Tracker', FORM],
  },
  {
    meanwhile: 'the form of a new entry',
    steps: [StackActions.pop(), StackActions.push(FORM)],
    open: ['Tracker', FORM],
  },
])('a deleted entry whose member opened $meanwhile', ({ steps, open }) => {
  const { navigation, openScreens } = renderEntryForm(FORM, 5);
  for (const action of steps) act(() => navigation.dispatch(action));
  act(() => leaveEntry(FORM, '5'));
  expect(openScreens()).toEqual(open);
});
