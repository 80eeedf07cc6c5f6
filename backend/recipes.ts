import { bodyFields, operations, readText, signedInMember } from './operations';
import { perMember } from './state';

export function recipeOperations() {
  const recipeUserOf = perMember(({ account }) => ({
    id: Number(account.userId) + 8_000_000,
    email: account.emailAddress,
  }));
  return operations()
    .get('/api/v3/user', (context) => context.json(recipeUserOf(signedInMember(context))))
    .put('/api/v3/user', (context) => {
      const recipeUser = recipeUserOf(signedInMember(context));
      recipeUser.email = readText(bodyFields(context), 'email');
      return context.json(recipeUser);
    });
}
