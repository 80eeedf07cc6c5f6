/*
 * Shows the coach's own page: avatar, name, and rows to call, text or send an e-mail. useCoach
 * asks for the record again when the page opens and supplies `reload`, which serves both the retry
 * button and pull-to-refresh. A stored record is shown at once, so the loading indicator and the
 * failure page appear only when there is none.
 */
import styled from 'styled-components/native';
import { TealiumAnalyticsAction, useTealiumAnalytics } from '@/core/telemetry/tealium';
import { Avatar } from '@/profile/tab/Avatar';
import { PageNotLoaded } from '@/ui/failure/NotLoaded';
import { phoneFormatters } from '@/ui/format/phoneFormatters';
import { fullName } from '@/ui/format/texts';
import { Icon } from '@/ui/icons/Icon';
import { ListRow } from '@/ui/lists/ListRow';
import { ScrollViewWithRefresh } from '@/ui/lists/ScrollViewWithRefresh';
import { LoadingIndicator } from '@/ui/loading/LoadingIndicator';
import { screens } from '@/ui/navigation/screens';
import { Page } from '@/ui/screen/pages';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { SmallBodyText, TextH2 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { spacers } from '@/ui/theme/spacing';
import { callOrText, phoneOf, writeTo } from './contact';
import { useCoach } from './useCoach';

const TEALIUM_SCREEN_EVENT_NAME = 'my_coach_screen';
const TEALIUM_SCREEN_NAME = 'navigation_my_coach_screen';

const Person = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: ${spacers.medium}px;
  padding: ${spacers.large}px ${spacers.medium}px ${spacers.medium}px;
`;

/**
 * In CSS a flex item doesn't shrink below its content's width unless min-width is 0. With it, a
 * long name wraps beside the avatar.
 */
const Name = styled(TextH2)`
  flex: 1;
  min-width: 0;
`;

const Row = styled(ListRow)`
  flex-grow: 0;
`;

const Label = styled(SmallBodyText)`
  padding: ${spacers.medium}px ${spacers.medium}px ${spacers.medium}px 0;
`;

interface DetailsRowProps {
  icon: string;
  label: string;
  accessibilityLabel: string;
  testID: string;
  onPress: () => void;
}

/**
 * testID is taken out of the rest props because it must go through unspokenTestProps. The label to
 * be spoken and the press handler reach the row through `rest`.
 */
function DetailsRow({ icon, label, testID, ...rest }: DetailsRowProps) {
  return (
    <Row
      role="link"
      spacing="large"
      before={<Icon name={icon} color={colors.dove} />}
      {...rest}
      {...unspokenTestProps(testID)}
    >
      <Label testID="DR1">{label}</Label>
    </Row>
  );
}

export function MyCoach() {
  const { coach, hasFailed, reload } = useCoach();
  // Must stay above the early return below: React needs the same hooks in the same order at each
  // render, whether or not the coach has loaded.
  useTealiumAnalytics({
    type: TealiumAnalyticsAction.TRACK_SCREEN,
    name: TEALIUM_SCREEN_EVENT_NAME,
    params: { event_name: TEALIUM_SCREEN_NAME, screen_name: screens.MyCoach },
  });

  // The coach is tested before the failure, so a failed refresh leaves the last known details on
  // the page instead of replacing them with an error.
  if (!coach) {
    return (
      <Page>{hasFailed ? <PageNotLoaded onRetry={reload} /> : <LoadingIndicator.Grow />}</Page>
    );
  }

  // The raw number decides whether there is a phone row, so one that can't be formatted still
  // shows as it was entered; pressing it does nothing, as callOrText finds no address to call. The
  // default keeps the word "undefined" out of the e-mail row and its spoken label.
  const { phoneNumber, emailAddress = '' } = coach;
  return (
    <Page>
      <ScrollViewWithRefresh onRefresh={reload}>
        <Person>
          <Avatar
            uri={coach.avatarUrl}
            size="small"
            {...unspokenTestProps(testIDs.myCoachAvatar)}
          />
          <Name role="heading" {...unspokenTestProps(testIDs.myCoachName)}>
            {fullName(coach)}
          </Name>
        </Person>
        {phoneNumber ? (
          <DetailsRow
            icon="Call"
            label={phoneFormatters.formatPhone(phoneNumber) ?? phoneNumber}
            accessibilityLabel={`dial, phone number ${phoneOf(coach)}`}
            testID={testIDs.myCoachPhone}
            onPress={() => callOrText(coach)}
          />
        ) : null}
        <DetailsRow
          icon="Mail"
          label={emailAddress}
          accessibilityLabel={`send email, email ${emailAddress}`}
          testID={testIDs.myCoachEmail}
          onPress={() => writeTo(coach)}
        />
      </ScrollViewWithRefresh>
    </Page>
  );
}
