import { colors } from './colors';
import { borderRadius } from './shape';
import { spacers } from './spacing';

/** What style templates read as `theme`. Gaps are multiples of `spacer`. */
export const styledTheme = {
  colors: {
    opal: colors.opal,
    disabledOpal: '#D1D1D1',
    primaryBlue: colors.blueDenim,
    primaryDark: colors.blackLogo,
    primaryLight: colors.white,
    primaryBorder: '#EBEBEB',
    blackMineShaft: colors.blackMineShaft,
    error: colors.error,
    whiteIce: colors.whiteIce,
    greenPea: colors.greenPea,
    blackDark: colors.blackDark,
    darkBlue: colors.darkBlue,
    selago: colors.selago,
    white: colors.white,
  },
  spacer: spacers.medium,
  borderRadius: { large: borderRadius.large },
} as const;
