import { operations } from './operations';

/** Takes every record; GET /control/requests shows what came in. */
export function logCollectorOperations() {
  return operations().post('/services/collector/event', (context) =>
    context.json({ text: 'Success', code: 0 }),
  );
}
