import { fireEvent, screen } from '@testing-library/react';
import { listenForEditAccountDetails } from '@/app/member/accountDetails/sagas';
import { ana, fakeMember } from '@/app/member/fakeMember';
import { fakeClock, press } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { button } from '@/ui/renderedControls';
import { EditAccountDetails } from './EditAccountDetails';

fakeClock();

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
  const { store, requests } = fakeMember({
    user: { ...ana, phoneNumber: '65 6123 4567' },
    sagas: [listenForEditAccountDetails],
    answers: { 'PUT /user': 'no connection', 'GET /user': 'no connection' },
  });
  renderScreens({ EditAccountDetails }, store);
  const save = async () => {
    await press(button('Save changes'));
    return requests.findLast(({ method }) => method === 'PUT')?.body;
  };

  await touch();
  expect(await save()).toEqual(sent);
  // The back end may have processed the first save; only the response was lost. So what is typed back is sent too.
  type('Email', 'new@kelvora.example');
  type('Email', ana.emailAddress);
  expect(await save()).toEqual({ ...sent, emailAddress: ana.emailAddress });
});
