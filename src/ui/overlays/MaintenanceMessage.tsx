/*
 * Shows a notice over the app as soon as code outside React sends it a text. When mounted, the
 * component puts its state setter into `MaintenanceMessageContent`, so that calling `show` there
 * sets the text. A text that isn't empty makes `usePresence` bring in the card and is also
 * announced. The card has no button and nothing in here clears the text, so the notice doesn't
 * close by itself.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { Animated } from 'react-native';
import styled from 'styled-components/native';
import { MaintenanceMessageContent } from '@/core/overlays/MaintenanceMessageContent';
import { announcements } from '@/platform/announcements/announcements';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { mediumFont } from '@/ui/text/Text';
import { TextH2, TextH4 } from '@/ui/text/textVariants';
import { backdropColor, colors } from '@/ui/theme/colors';
import { shadows } from '@/ui/theme/shadows';
import { TopLayer } from './TopLayer';
import { cardEntrance, usePresence } from './usePresence';

/** The same in every language, as is the text that the back end sends. */
const TITLE = 'Apologies!';

const Dim = styled(Animated.View)`
  position: absolute;
  inset: 0;
  justify-content: center;
  background-color: ${backdropColor};
`;

const Card = styled(Animated.View)`
  min-height: 200px;
  margin: 0 ${({ theme }) => theme.spacer}px;
  padding: 24px 20px 16px;
  border-radius: 10px;
  background-color: ${colors.white};
`;

const Title = styled(TextH2).attrs({ role: 'heading' })`
  margin-bottom: 16px;
  text-align: center;
`;

/** Blocks the whole app while the back end is down. It stays until the app is restarted. */
export function MaintenanceMessage() {
  // Doubles as the open state: an empty string means that there is nothing to show.
  const [text, setText] = useState('');
  const { progress, isPresent } = usePresence(text !== '', { durationMs: 150 });

  // Layout effects run before the passive effects of the same commit, so a `show` that is called
  // from a `useEffect` at startup already finds the setter.
  useLayoutEffect(() => {
    MaintenanceMessageContent.myComponentInstance = { show: setText };
  }, []);

  // Depends on the text alone, so sending the same text again changes no state and isn't announced
  // a second time.
  useEffect(() => {
    if (text) announcements.announceAlert(text);
  }, [text]);

  if (!isPresent) return null;
  return (
    <TopLayer>
      <Dim style={{ opacity: progress }}>
        <Card
          {...unspokenTestProps(testIDs.maintenanceMessageWindow)}
          style={[shadows.subtle, { transform: cardEntrance(progress) }]}
        >
          <Title {...unspokenTestProps(testIDs.maintenanceMessageTitle)}>{TITLE}</Title>
          <TextH4
            {...unspokenTestProps(testIDs.maintenanceMessageContent)}
            role="alert"
            color="darkGray"
            style={mediumFont}
          >
            {text}
          </TextH4>
        </Card>
      </Dim>
    </TopLayer>
  );
}
