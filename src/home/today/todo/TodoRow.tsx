/*
 * Draws one row of the to-do list from its entry in `rows`, and handles its two endings. Settling
 * stores the row's flag and tells the parent to hide it. Closing always settles; a press does so
 * only if the row doesn't outlast it, and then opens the row's target.
 */
import { memo } from 'react';
import { useSelector } from 'react-redux';
import { getMembershipStatus } from '@/app/member/profile/selectors';
import { withMembership } from '@/app/member/profile/withMembership';
import { i18nService } from '@/core/i18n/i18nService';
import { Logger } from '@/core/telemetry/Logger';
import { tealium } from '@/core/telemetry/tealium';
import { HomeCTA } from '@/ui/controls/HomeCTA';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { rowFlags } from './rowFlags';
import { rows } from './rows';

interface TodoRowProps {
  name: keyof typeof rows;
  userId: string;
  /**
   * Has to keep its identity between renders, or `memo` sees a changed prop and renders the row
   * again.
   */
  onSettled: (name: TodoRowProps['name']) => void;
}

/** Memoised: Today re-renders with each response that comes in, but its rows needn't. */
export const TodoRow = memo(function TodoRow({ name, userId, onSettled }: TodoRowProps) {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation(true);
  const auralisStatus = useSelector(getMembershipStatus);
  const { title, testId, item, open, outlastsPress, isTerse } = rows[name];

  const report = (action: 'click' | 'dismiss') =>
    tealium.trackEvent(
      'today_action_item',
      withMembership({ action, action_item: item, ...(!isTerse && { screen_name: 'today' }) }),
    );

  // If the flag can't be stored, the member only sees the row again.
  const settle = () => {
    // Not awaited: the row goes at once, however slow the storage is.
    rowFlags[name].raise(userId).catch(Logger.error);
    onSettled(name);
  };

  const press = () => {
    if (!outlastsPress) settle();
    report('click');
    open({ navigate, userId, auralisStatus });
  };

  const close = () => {
    settle();
    if (!isTerse) report('dismiss');
  };

  return <HomeCTA title={t(title)} testId={testId} onPress={press} onClose={close} />;
});
