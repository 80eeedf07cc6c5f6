import { expect, test } from './fixtures';

for (const phone of ['ios', 'android'] as const) {
  test.describe(phone, () => {
    test.use({ phone });

    test('the first screen shows', async ({ app, page }) => {
      const errors: Error[] = [];
      page.on('pageerror', (error) => errors.push(error));
      await app.open();
      await expect(page.locator('#root')).toHaveText(/\w/);
      expect(errors).toEqual([]);
    });
  });
}
