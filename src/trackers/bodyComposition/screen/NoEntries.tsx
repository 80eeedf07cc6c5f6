/*
 * Takes the place of the list when a part has no entries yet: a box with a picture and a hint, and
 * below it a link to the apps and devices. Both the hint and the link depend on the platform, so
 * they must change together: a hint that mentions syncing needs the link under it.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import styled from 'styled-components/native';
import { isIos } from '@/core/configuration/operatingSystem';
import { i18nService } from '@/core/i18n/i18nService';
import type { BodyCompositionModel } from '@/trackers/bodyComposition/parts';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { spacers } from '@/ui/theme/spacing';
import { CenteredLink, LinkRow, PageText } from './pageParts';
import { pageTexts } from './pageTexts';

/**
 * The picture keeps its fixed size at the left, and the texts take the rest of the row.
 */
const Box = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: ${spacers.medium}px;
  padding: ${spacers.medium}px;
  border-radius: ${Radius.s}px;
  background-color: ${colors.lightGray2};
`;

/**
 * Without `flex: 1`, long translations would not wrap within the width that is left beside the
 * picture.
 */
const Texts = styled.View`
  flex: 1;
  row-gap: ${spacers.xSmall}px;
`;

/**
 * The view box is as large as the picture, so one unit of the coordinates is one point on the
 * screen. It is only decoration, hence hidden from screen readers.
 */
function BathroomScale() {
  return (
    <Svg width={80} height={80} viewBox="0 0 80 80" aria-hidden>
      <Rect x={6} y={6} width={68} height={68} rx={16} fill={colors.skyBlue} />
      <Path d="M22 22a28 28 0 0 1 36 0l-7 13H29z" fill={colors.white} />
      <Path d="M40 33l5-12" stroke={colors.blueDenim} strokeWidth={3} strokeLinecap="round" />
      <Circle cx={40} cy={34} r={3.5} fill={colors.blueDenim} />
      <Rect x={19} y={44} width={16} height={21} rx={8} fill={colors.selago} />
      <Rect x={45} y={44} width={16} height={21} rx={8} fill={colors.selago} />
    </Svg>
  );
}

export function NoEntries({ part }: { part: BodyCompositionModel }) {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation(true);
  const openApps = () => navigate(screens.AppsAndDevices);
  // `part` is the index into `pageTexts`, which holds translation keys, not finished texts.
  const { addHint, addOrSyncHint } = pageTexts[part];

  const renderLink = () => {
    // There is no link on Android: only Apple Health provides these values.
    if (!isIos()) return <LinkRow />;
    return <CenteredLink title={t('bodyComposition.syncWidth')} onPress={openApps} />;
  };

  return (
    <>
      <Box>
        <BathroomScale />
        <Texts>
          <Text>{t('bodyComposition.nothingToSeeHere')}</Text>
          <PageText>{t(isIos() ? addOrSyncHint : addHint)}</PageText>
        </Texts>
      </Box>
      {renderLink()}
    </>
  );
}
