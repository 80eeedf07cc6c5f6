import { operations } from './operations';

/** All values are strings, as in the remote configuration service that phones use. */
const parameters = {
  build_number: '0',
  last_forced_build_number: '0',
  update_type: '',
  update_notes: JSON.stringify([
    {
      title: 'Welcome',
      message: 'Your habits, day by day',
      items: ['Log your weight in seconds', 'Keep a journal of your journey'],
    },
  ]),
  ratings: JSON.stringify({ minimum_rate_launch_times: 10, time_spent_on_app: 10 }),
  // Empty: the app has the list of states built in.
  states: '',
  new_feature_message: '',
  create_account_link: 'https://test-shop.kelvora.example/us/en/register',
  ff_missing_package: 'true',
  ff_cancel_order_case: 'true',
  ff_legacy_meal_tracker: 'false',
  ff_meal_tracker: 'true',
  // From here on, each value is the first app version with the feature, or a word such as "off" for "not yet".
  ff_apple_health: '1.0.0',
  ff_google_fit: '1.0.0',
  ff_tee: '1.0.0',
  ff_push_notifications: '1.0.0',
  ff_push_notifications_meal: '1.0.0',
  ff_push_notifications_for_coach_only: 'off',
  // This is the app's own version, so a build that reports a lower one hides the journal.
  ff_journaling: '1.11.3',
  ff_journaling_phase_2: '1.0.0',
  ff_nutrition_tracking_tee: '1.0.0',
};

export function remoteConfigurationOperations() {
  return operations().get('/', (context) => context.json(parameters));
}
