/*
 * Holds the shared styled building blocks of the journey profile: page frame, texts, icons, the
 * medication card and the meal plan choice. Spacing and some colours and radii come from the theme
 * of the styled-components provider, others from constants imported directly. The text variants
 * set their look through attrs, and a caller can change a prop set there only if the attrs
 * function reads it first.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps } from 'react';
import styled from 'styled-components/native';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icon } from '@/ui/icons/Icon';
import { CaptionText, MainHeader, SmallBodyText, TextH3, TextH4 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { gradients } from '@/ui/theme/gradients';
import { Radius } from '@/ui/theme/shape';
import { Pressable } from '@/ui/touch/Pressable';

/**
 * The props that the text variants below may read from their caller. They are taken from
 * CaptionText's own props, so the allowed values follow that component.
 */
type TextLook = Pick<ComponentProps<typeof CaptionText>, 'color' | 'weight' | 'lineHeight'>;

// The page

export const Wrapper = styled.View`
  flex: 1;
  background-color: ${colors.white};
`;

export const ContentScroll = styled.ScrollView.attrs({
  showsVerticalScrollIndicator: false,
  // Otherwise the first press on a sheet's Save would only close the soft keyboard.
  keyboardShouldPersistTaps: 'handled',
})``;

export const ContentContainer = styled.View`
  margin: 0 ${({ theme }) => theme.spacer}px;
`;

export const SectionTitle = styled(MainHeader).attrs({ role: 'heading' })`
  margin: ${({ theme }) => theme.spacer}px 0;
`;

/**
 * With a spacer of 16, for example, neighbouring children stay at least 8 px apart.
 */
export const HorizontalContainer = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  column-gap: ${({ theme }) => theme.spacer / 2}px;
  width: 100%;
`;

/** A card that can be pressed. */
export const RoundedContainer = styled(Pressable)`
  margin-bottom: ${({ theme }) => theme.spacer}px;
  padding: ${({ theme }) => theme.spacer}px;
  border: 1px solid ${({ theme }) => theme.colors.disabledOpal};
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
`;

/**
 * The minimum height keeps the row at 30 when its content is lower, yet lets it grow with larger
 * text.
 */
export const StartDateContainer = styled.View`
  justify-content: center;
  min-height: 30px;
  margin-bottom: ${({ theme }) => theme.spacer}px;
`;

// Texts

export const MediumText = styled(TextH3)`
  flex: 1;
`;

/**
 * Values returned from attrs win over the props passed in, so each default must first look at the
 * caller's prop. A fixed colour here would make one passed by the caller ineffective.
 */
export const SmallText = styled(SmallBodyText).attrs<TextLook>(({ color, weight }) => ({
  color: color ?? 'blackMineShaft',
  weight: weight ?? 'regular',
}))``;

/**
 * The size is fixed, whereas colour, weight and line height are only defaults.
 */
export const XSmallText = styled(CaptionText).attrs<TextLook>(({ color, weight, lineHeight }) => ({
  size: 'small',
  color: color ?? 'blackLogo',
  weight: weight ?? 'regular',
  lineHeight: lineHeight ?? 'xlSmall',
}))``;

/** For text that can be pressed. */
export const BlueText = styled(SmallBodyText).attrs<TextLook>(({ color, lineHeight }) => ({
  color: color ?? 'blueDenim',
  lineHeight: lineHeight ?? 'medium',
}))``;

export const GrayText = styled(TextH4).attrs<TextLook>(({ color }) => ({
  size: 'regular',
  color: color ?? 'charcoal',
}))``;

// Icons

export const PressableIcon = styled(IconButton)`
  padding: 4px;
`;

/**
 * Hidden from screen readers, so the button around it must carry the label, as the one in
 * MedicationInfo does.
 */
export function InfoIcon() {
  return <Icon name="InfoBold" size={14} color={colors.darkGray} accessible={false} aria-hidden />;
}

// Weight-loss medication, and the partner's offer

export const WeightLossWrapper = styled.View`
  margin-bottom: ${({ theme }) => theme.spacer}px;
  padding: ${({ theme }) => theme.spacer}px;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${colors.selago};
`;

/**
 * React Native views don't shrink by default. Inside MedBlockWrapper this one must, so that a long
 * label gives way to the answer beside it.
 */
export const MedicationWrapper = styled.View`
  flex-shrink: 1;
  flex-direction: row;
  align-items: center;
`;

export const MedBlockWrapper = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  column-gap: ${({ theme }) => theme.spacer}px;
`;

export const ClinovelaText = styled(SmallBodyText).attrs({ weight: 'regular' })`
  text-align: center;
`;

export const ClinovelaButton = styled(Pressable)`
  width: 100%;
  margin-top: ${({ theme }) => theme.spacer / 2}px;
`;

/**
 * The gradient runs straight from left to right: x goes from 0 to 1 while y stays 0. A minimum
 * height rather than a fixed one leaves room for enlarged text.
 */
export const LinearGradientButton = styled(LinearGradient).attrs({
  colors: gradients.blueToPurple,
  start: { x: 0, y: 0 },
  end: { x: 1, y: 0 },
})`
  align-items: center;
  justify-content: center;
  min-height: 48px;
  padding: 8px ${({ theme }) => theme.spacer}px;
  border-radius: ${Radius.xl}px;
`;

export const ClinovelaButtonText = styled(SmallBodyText).attrs({ color: 'white' })`
  text-align: center;
`;

// The choice of a meal plan

export const SpecialtyPlansContainer = styled.Pressable`
  flex-direction: row;
  align-items: center;
  justify-content: center;
`;

export const SpecialtyPlansText = styled(TextH3).attrs({ size: 'regular', color: 'blueDenim' })``;
