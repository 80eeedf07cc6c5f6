/*
 * Gives the presets of `Text` names of their own for use in screens and style templates, and adds
 * one styled variant, `TileHeader`.
 */
import styled from 'styled-components/native';
import type { ColorName } from '@/ui/theme/colors';
import { Text } from './Text';

// Screens render and style the variants under these names.
export const BodyText = Text;
export const TextH1 = Text.H1;
export const TextH2 = Text.H2;
export const TextH3 = Text.H3;
export const TextH4 = Text.H4;
export const SmallBodyText = Text.SmallBody;
export const CaptionText = Text.Caption;
export const PlainText = Text.Plain;
export const MainHeader = Text.MainHeader;

/**
 * Values from `attrs` win over the caller's props, so the passed `color` has to be read here;
 * `blackDisabled` applies only without one.
 */
export const TileHeader = styled(CaptionText).attrs<{ color?: ColorName }>(({ color }) => ({
  color: color ?? 'blackDisabled',
}))`
  font-weight: 600;
`;
