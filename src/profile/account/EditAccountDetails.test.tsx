import { fireEvent, screen } from '@testing-library/react';
import { listenForEditAccountDetails } from '@/app/member/accountDetails/sagas';
import { ana, pretendMember } from '@/app/member/pretendMember';
import { button } from '@/ui/drawnControls';
import { drawScreens } from '@/ui/navigation/drawScreens';
import { press, pretendClock } from '@/ui/pretendClock';
import { EditAccountDetails } from './EditAccountDetails';

pretendClock();

const type = (title: string, value: string) =>
  fireEvent.change(screen.getByRole('textbox', { name: `${title} field-required` }), {
    target: { value },
  });

async function chooseCountry(name: RegExp) {
  await press(button('Select your country code'));
  await press(button(name));
}

test.each([
  {
    touched: 'last name',
    touch: () => type('Last name', 'Ross'),
    sent: { lastName: 'Ross' },
  },
  {
    touched: 'calling code',
    touch: () => chooseCountry(/Hong Kong/),
    sent: {
      phoneNumber: '852 6123 4567',
      phoneFormNumber: '+8526123 4567',
      phoneFormCountry: 'HK',
    },
  },
])('a new $touched is sent alone, also with the next attempt', async ({ touch, sent }) => {
  for (const level of ['error', 'log'] as const) jest.spyOn(console, level).mockImplementation();
  const { store, requests } = pretendMember({
    user: { ...ana, phoneNumber: '65 6123 4567' },
    workflows: [listenForEditAccountDetails],
    answers: { 'PUT /user': 'no connection', 'GET /user': 'no connection' },
  });
  drawScreens({ EditAccountDetails }, store);
  const save = async () => {
    await press(button('Save changes'));
    return requests.findLast(({ method }) => method === 'PUT')?.body;
  };

  await touch();
  expect(await save()).toEqual(sent);
  // Its answer may have been lost, and not the change.
  type('Email', 'new@kelvora.example');
  type('Email', ana.emailAddress);
  expect(await save()).toEqual({ ...sent, emailAddress: ana.emailAddress });
});
