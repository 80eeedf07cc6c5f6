/*
 * Answers requests for a member's account, coach, contact ID and language preferences. The
 * handlers first resolve the signed-in member from the request, then read or change that member's
 * own objects. Changes are made in place, so later requests see them.
 */
import { type Member, NO_COACH_ID } from './members';
import {
  bodyFields,
  type Fields,
  operations,
  Refusal,
  readText,
  signedInMember,
} from './operations';
import { perMember, type State } from './state';
import { findMember } from './tokens';

const coach = {
  coachId: '2000456',
  firstName: 'Carla',
  lastName: 'Reyes',
  phoneNumber: '1 (212) 555-0199',
  emailAddress: 'carla.reyes@example.com',
  isCoach: true,
  avatarUrl: null,
};

/** Stands in as the coach of members who have none. */
const clientSupport = {
  coachId: NO_COACH_ID,
  firstName: 'Kelvora',
  lastName: 'Client Support',
  phoneNumber: '1 (800) 555-0100',
  emailAddress: 'support@example.com',
  isCoach: false,
  avatarUrl: null,
};

const changeable = [
  'firstName',
  'lastName',
  'emailAddress',
  'phoneNumber',
  'birthDate',
  'gender',
] as const;

/**
 * The address may already belong to the member who sends it, so saving a form with an unchanged
 * e-mail address passes. The check comes before the assignment, so a refused request changes
 * nothing.
 */
function updateAccount(state: State, member: Member, changes: Fields) {
  const owner = findMember(state, String(changes.emailAddress));
  if (owner && owner !== member)
    throw new Refusal(400, 'DuplicateUid: the e-mail address is taken');
  // Ignore the other fields: members can't change them.
  const sent = changeable.filter((name) => name in changes);
  // Copies just the names present in the request, so fields left out keep their values.
  Object.assign(member.account, Object.fromEntries(sent.map((name) => [name, changes[name]])));
}

export function accountOperations(state: State) {
  const preferencesOf = perMember(() => ({ language: 'EN' }));
  return operations()
    .get('/user', (context) => context.json(signedInMember(context).account))
    .put('/user', (context) => {
      const member = signedInMember(context);
      updateAccount(state, member, bodyFields(context));
      return context.json(member.account);
    })
    .get('/user/coach', (context) => {
      const { coachId } = signedInMember(context).account;
      // Any ID other than NO_COACH_ID gets the same sample coach.
      return context.json(coachId === NO_COACH_ID ? clientSupport : coach);
    })
    .get('/user/crm/contactId', (context) => {
      const { account } = signedInMember(context);
      return context.json({ crmContactId: `0031x${account.userId}` });
    })
    .get('/user/preferences', (context) => context.json(preferencesOf(signedInMember(context))))
    .put('/user/preferences', (context) => {
      const preferences = preferencesOf(signedInMember(context));
      const language = readText(bodyFields(context), 'language');
      // The comparison is exact: "es" in lower case is refused, and the stored language stays as
      // it was.
      if (language !== 'EN' && language !== 'ES') throw new Refusal(400, 'Unknown language');
      preferences.language = language;
      return context.json(preferences);
    });
}
