/*
 * Draws two links in one row, settings at the left and history at the right. Each takes its title,
 * test ID and handler from the caller, and each handler is wrapped in `withSingleTap`.
 */
import styled from 'styled-components/native';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { SettingsIcon } from '@/ui/trackerForm/trackerDetailsParts';

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: 16px;
  margin: 16px 16px 8px;
`;

/**
 * The link and the text in it can both shrink, so a long title wraps instead of pushing its
 * neighbour off the screen.
 */
const Link = styled(InlineButton).attrs({ role: 'link', hitSlopSize: 8 })`
  flex-direction: row;
  flex-shrink: 1;
  align-items: center;
  min-height: 28px;
`;

const LinkText = styled(Text).attrs({ size: 'small', lineHeight: 'small', color: 'blueDenim' })`
  flex-shrink: 1;
`;

/**
 * Keeps the lines at the row's right edge once the text wraps.
 */
const HistoryText = styled(LinkText)`
  text-align: right;
`;

/**
 * Nested inside `HistoryText`, so that the lead and the title flow as one text and wrap together.
 */
const Lead = styled(Text).attrs({ size: 'small', lineHeight: 'small', weight: 'regular' })``;

interface TrackerLink {
  title: string;
  testId: string;
  onPress: () => void;
}

interface TrackerLinksProps {
  settings: TrackerLink;
  /** `lead` is the plain word before the title. */
  history: TrackerLink & { lead: string };
}

/** The links to a tracker's settings and its history, below its tile. */
export function TrackerLinks({ settings, history }: TrackerLinksProps) {
  return (
    <Row>
      <Link onPress={withSingleTap(settings.onPress)} {...accessibilityProps(settings.testId)}>
        <SettingsIcon />
        <LinkText>{settings.title}</LinkText>
      </Link>
      <Link onPress={withSingleTap(history.onPress)} {...accessibilityProps(history.testId)}>
        <HistoryText>
          <Lead>{history.lead}</Lead> {history.title}
        </HistoryText>
      </Link>
    </Row>
  );
}
