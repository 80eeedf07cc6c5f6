import styled, { css } from 'styled-components/native';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';
import { SmallBodyText, TextH3 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { statusBarHeight } from '@/ui/theme/screenMetrics';
import { FadingButton } from '@/ui/touch/FadingButton';

const greyRow = css`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  margin: 8px 16px;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${colors.lightGray2};
`;

/** A row that calls the member to do something, and can be dismissed. */
export const CTAWrapper = styled.View`
  ${greyRow}
  height: 56px;
  padding-right: 16px;
`;

/** Lies beside the close button, not around it: a screen reader doesn't reach a button inside another. */
export const CTAContentWrapper = styled(FadingButton)`
  flex: 1;
  flex-direction: row;
  align-items: center;
  align-self: stretch;
  padding: 0 16px;
`;

export const CTANewWrapper = styled.View`
  align-items: center;
  justify-content: center;
  width: 44px;
  height: 23px;
  margin-right: 4px;
  border: 1px solid ${colors.blueDenim};
  border-radius: 11px;
`;

export const CTANewText = styled(Text).attrs({
  size: 'xSmall',
  lineHeight: 'xSmall',
  color: 'blueDenim',
})``;

export const CTAText = styled(Text).attrs({
  size: 'small',
  lineHeight: 'small',
  color: 'blueDenim',
})`
  flex-shrink: 1;
  margin-left: 4px;
`;

export const CloseIcon = styled(Icon).attrs({
  name: 'Close',
  size: 20,
  color: colors.iconGray,
  accessible: false,
})``;

/** The tile that leads to the tracker's guides. */
export const ResourcesWrapper = styled(FadingButton)`
  ${greyRow}
  height: 82px;
  padding: 16px;
`;

export const ResourcesText = styled(TextH3)`
  margin-left: 8px;
`;

export const ResourcesSmallText = styled(Text).attrs({
  weight: 'regular',
  size: 'xSmall',
  lineHeight: 'xSmall',
  color: 'charcoal',
})`
  margin: 4px 0 0 8px;
`;

export const SettingsIcon = styled(Icon).attrs({
  name: 'Settings',
  size: 24,
  color: colors.lightGrey,
  accessible: false,
})`
  margin-right: 4px;
  transform: rotate(90deg);
`;

export const Container = styled.View`
  flex: 1;
  background-color: ${colors.white};
`;

export const ScrollView = styled.ScrollView`
  flex: 1;
  background-color: ${colors.white};
`;

/** On a page without a header, it keeps the content from scrolling under the status bar. */
export const StatusBarRoom = styled.View`
  height: ${statusBarHeight}px;
`;

/** The grey panel behind the tracker's tile, on a page that begins with `StatusBarRoom`. */
export const Content = styled.View`
  margin: ${64 - statusBarHeight}px 16px 0;
  padding: 16px;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${colors.lightGray2};
`;

export const Description = styled(SmallBodyText).attrs({
  weight: 'regular',
  size: 'regular',
  lineHeight: 'regular',
})``;

export const BoldDescription = styled(SmallBodyText).attrs({
  size: 'regular',
  lineHeight: 'regular',
})`
  margin-top: 24px;
`;

export const InformationWrapper = styled.View`
  margin: 0 24px;
`;

export const JournalBlockWrapper = styled.View`
  margin: 16px 16px 0;
`;
