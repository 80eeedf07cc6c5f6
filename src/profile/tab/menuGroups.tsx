/*
 * Makes up the menu of the Account tab in four bordered groups: account, programs, support and
 * logout. Each group turns a press on one of its rows into a navigation, a page outside the app, a
 * survey, a text message or a logout, mostly by way of helpers from neighbouring modules. The
 * groups keep no state of their own: the user comes in as a prop, and the membership status and
 * the logout's progress come from hooks.
 */
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getHelpAndSupportLink } from '@/app/member/links';
import type { CurrentUser } from '@/app/member/profile/accountRecords';
import { getMembershipStatus } from '@/app/member/profile/selectors';
import { Market } from '@/core/configuration/Market';
import { i18nService } from '@/core/i18n/i18nService';
import { crashlytics } from '@/core/telemetry/crashlytics';
import { qualtrics } from '@/core/telemetry/qualtrics';
import { SHARE_FEEDBACK_ID } from '@/core/telemetry/surveyIds';
import { openPage } from '@/ui/leaveApp/openPage';
import { testIDs } from '@/ui/testIDs/testIDs';
import { BrandWordmark } from '@/ui/text/BrandWordmark';
import { colors } from '@/ui/theme/colors';
import { singleTapHandler, withSingleTap } from '@/ui/touch/withSingleTap';
import { dashboardClick } from './dashboardClick';
import { onSendSMSMessage, openProgramGuides, openPrograms } from './exits';
import { MessageUs } from './MessageUs';
import { ProfileItem } from './ProfileItem';
import { useLogout } from './useLogout';
import { useOpenScreen } from './useOpenScreen';

/**
 * The group draws the outer lines, which is why the last ProfileItem of a group sets noUnderline:
 * two lines would meet there otherwise.
 */
const Group = styled.View`
  margin-bottom: ${({ theme }) => theme.spacer * 2}px;
  border-top-width: 1px;
  border-bottom-width: 1px;
  border-color: ${colors.underline};
`;

interface GroupProps {
  user: CurrentUser;
}

/**
 * The account details stay open to a member without a kit; the other three rows are disabled, so a
 * press on them neither navigates nor reports anything.
 */
export function AccountGroup({ user }: GroupProps) {
  const { t } = i18nService.useTranslation();
  const open = useOpenScreen();
  // Members have no cards, addresses or orders before they buy their first kit.
  const hasNoKit = !user.hasPurchasedKit;
  return (
    <Group>
      <ProfileItem
        icon="Profile-Circle"
        label={t('profile.tiles.accountDetails.editAccountDetails')}
        testID={testIDs.profileMyAccount}
        onPress={() => open('account')}
      />
      <ProfileItem
        icon="Payment"
        label={t('profile.tiles.paymentMethods.paymentMethods')}
        testID={testIDs.profilePayment}
        disabled={hasNoKit}
        onPress={() => open('payment')}
      />
      <ProfileItem
        icon="ShippingAddress"
        label={t('profile.tiles.shippingAddresses.shippingAddresses')}
        testID={testIDs.profileShipping}
        disabled={hasNoKit}
        onPress={() => open('shipping')}
      />
      <ProfileItem
        noUnderline
        useMaterialIcon
        icon="history"
        label={t('profile.tiles.orderHistory.orderHistory')}
        testID={testIDs.profileOrderHistory}
        disabled={hasNoKit}
        onPress={() => open('orderHistory')}
      />
    </Group>
  );
}

/**
 * Passes the member's market on as it is. If it is undefined, openProgramGuides and openPrograms
 * fall back to the US.
 */
export function ProgramGroup({ user: { marketCode } }: GroupProps) {
  const { t } = i18nService.useTranslation();
  // The guides are opened first, so analytics receive the exit_links event before
  // program_guides_dashboard_click. The plans row below sends exit_links alone.
  const openGuides = () => {
    openProgramGuides(marketCode);
    singleTapHandler(() => dashboardClick('program_guides'));
  };
  return (
    <Group>
      <ProfileItem
        icon="ProgramGuides"
        label={t('profile.tiles.programGuides')}
        testID={testIDs.profileProgramGuide}
        onPress={openGuides}
      />
      <ProfileItem
        noUnderline
        icon="Habit-awareness"
        label={
          <>
            <BrandWordmark /> {t('profile.tiles.plans')}
          </>
        }
        testID={testIDs.profilePlans}
        onPress={() => openPrograms(marketCode)}
      />
    </Group>
  );
}

/**
 * Help and "Message us" have no US fallback, unlike the program pages: a member without a market
 * sees no "Message us" row, and a press on help opens no page.
 */
export function SupportGroup({ user: { userId, marketCode } }: GroupProps) {
  const { t } = i18nService.useTranslation();
  const open = useOpenScreen();
  // The survey gets the status from the store, because the user prop doesn't supply it here.
  const auralisStatus = useSelector(getMembershipStatus);

  const shareFeedback = () => {
    qualtrics.showFeedbackWebview(userId, auralisStatus, SHARE_FEEDBACK_ID);
    dashboardClick('share_feedback');
    crashlytics.log('Feedback has been clicked');
  };

  // The press is reported before the link is looked up, so it is counted even in a market that has
  // no help page.
  const openHelp = () => {
    dashboardClick('help');
    crashlytics.log('Help and Support was pressed');
    openPage(getHelpAndSupportLink(marketCode));
  };

  return (
    <Group>
      <ProfileItem
        icon="Settings"
        label={t('profile.tiles.settings.settings')}
        testID={testIDs.profileSettings}
        onPress={() => open('settings')}
      />
      <ProfileItem
        icon="Feedback"
        label={t('profile.tiles.shareFeedback')}
        testID={testIDs.profileShareFeedback}
        onPress={withSingleTap(shareFeedback)}
      />
      <ProfileItem
        noUnderline
        icon="Support"
        label={t('profile.tiles.helpSupport')}
        testID={testIDs.profileHelpSupport}
        onPress={withSingleTap(openHelp)}
      />
      {marketCode === Market.US && <MessageUs onPress={withSingleTap(onSendSMSMessage)} />}
    </Group>
  );
}

/**
 * While a logout runs, isLoggingOut disables the row, which turns it grey and blocks a second
 * logout. withSingleTap covers the moment before that state has been rendered.
 */
export function LogoutGroup() {
  const { t } = i18nService.useTranslation();
  const { isLoggingOut, onLogout } = useLogout();
  // The translation is trimmed because the JSX puts its own space before the wordmark; a space at
  // the end of the text would double it.
  return (
    <Group>
      <ProfileItem
        noUnderline
        icon="Exit"
        label={
          <>
            {t('profile.tiles.logOut').trim()} <BrandWordmark />
          </>
        }
        labelColor="blueDenim"
        testID={testIDs.profileLogout}
        disabled={isLoggingOut}
        onPress={withSingleTap(onLogout)}
      />
    </Group>
  );
}
