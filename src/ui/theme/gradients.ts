/*
 * Names the color lists for linear gradients, mostly built from the theme's palette. The order
 * within a list sets the direction of the gradient, so swapping two colors turns it round.
 */
import { colors } from './colors';

/**
 * Shared by `primaryShort` and `primaryLong`: a change here shows in both.
 */
const primaryPair = [colors.primary, '#2EB597'] as const;

/** Colours of linear gradients, the one at the start point first. */
export const gradients = {
  blackMask: ['#00000000', '#0000007f'],
  primaryShort: primaryPair,
  primaryLong: primaryPair,
  blueLong: colors.blueLong,
  pinkMask: [colors.pink, colors.purple],
  purpleToBlue: [colors.purple, colors.primary3],
  pinkToBlue: [colors.pink, colors.primary3],
  purpleDarkToBlue: [colors.purpleDark, colors.primary3],
  lightPinkToBlue: [colors.lightPink, colors.selago],
  blueToPurple: [colors.blueDenim, colors.lightPurple],
} as const;
