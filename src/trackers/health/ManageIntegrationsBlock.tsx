import styled from 'styled-components/native';
import { withMembership } from '@/app/member/profile/withMembership';
import { tealium } from '@/core/telemetry/tealium';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { SmallBodyText } from '@/ui/text/textVariants';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { useAppIntegrationsShown } from './useAppIntegrationsShown';

const Line = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  justify-content: flex-end;
  margin: 16px 16px 0;
`;

/** Links a tracker's settings to the screen that connects the health app, if this phone is offered one. */
export function ManageIntegrationsBlock() {
  const { showAppIntegrationsBlock } = useAppIntegrationsShown();
  const { navigate } = useNavigation(true);

  const openSettings = () => {
    tealium.trackEvent(
      'CTA_Click',
      withMembership({
        cta_text: 'settings',
        cta_type: 'link',
        // Analytics reports know the link by this screen name, even in the weight log's settings.
        screen_name: 'motion_settings',
        target_location: 'apps_and_devices',
      }),
    );
    navigate(screens.AppsAndDevices);
  };

  if (!showAppIntegrationsBlock) return null;
  return (
    <Line>
      <SmallBodyText weight="regular">Manage integrations in </SmallBodyText>
      <InlineButton role="link" onPress={withSingleTap(openSettings)}>
        <SmallBodyText color="blueDenim">Settings</SmallBodyText>
      </InlineButton>
    </Line>
  );
}
