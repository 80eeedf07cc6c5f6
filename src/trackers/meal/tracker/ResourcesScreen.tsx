import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import {
  getCondimentAndHealthyFatListLink,
  getDiningOutGuideLink,
  getTrimoraPlanGuideLink,
  getVegetarianChartLink,
  getVegetarianInformationLink,
  getVerdaloGuideLink,
} from '@/app/member/links';
import { getMarketCode } from '@/app/member/profile/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { TrackerPage } from '@/trackers/trackerScreen/TrackerPage';
import { InformationBoxList } from '@/ui/lists/InformationBoxList';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { KelvoraTextLogo } from '@/ui/text/KelvoraTextLogo';
import { SmallBodyText } from '@/ui/text/textVariants';
import { FadingButton } from '@/ui/touch/FadingButton';
import { withSingleTap } from '@/ui/touch/withSingleTap';

const ids = testIDs.mealTracker.resources;

const benefits = ['optimal', 'hunger', 'balanced'] as const;

const guides = [
  { row: 'trimoraPlanGuide', title: 'trimora', getAddress: getTrimoraPlanGuideLink },
  { row: 'vdoGuide', title: 'verdaloGuide', getAddress: getVerdaloGuideLink },
  { row: 'diningOutGuide', title: 'dining', getAddress: getDiningOutGuideLink },
  { row: 'healthyFatGuide', title: 'fats', getAddress: getCondimentAndHealthyFatListLink },
  { row: 'condimentList', title: 'condimentList', getAddress: getCondimentAndHealthyFatListLink },
  { row: 'vegInfo', title: 'vegInfo', getAddress: getVegetarianInformationLink },
  { row: 'vegChart', title: 'vegChart', getAddress: getVegetarianChartLink },
] as const;

const Content = styled.View`
  margin: 0 ${({ theme }) => theme.spacer * 2}px;
`;

const Description = styled(SmallBodyText).attrs({ weight: 'regular', lineHeight: 'medium' })`
  margin-top: ${({ theme }) => theme.spacer}px;
`;

const BoldDescription = styled(SmallBodyText)`
  margin-top: ${({ theme }) => theme.spacer * 1.5}px;
`;

const CardWrapper = styled.View`
  margin: ${({ theme }) => theme.spacer * 1.5}px 0 -8px;
`;

const GuidesTitle = styled(BoldDescription).attrs({ role: 'heading', size: 'regular' })`
  margin-bottom: ${({ theme }) => theme.spacer / 2}px;
`;

const GuideRow = styled(FadingButton).attrs({ role: 'link' })`
  justify-content: center;
  min-height: 44px;
`;

/** Explains why to eat six small meals, with links to the guides that say what to eat. */
export function ResourcesScreen() {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation();
  const market = useSelector(getMarketCode);

  const open = ({ title, getAddress }: (typeof guides)[number]) => {
    const url = getAddress(market);
    if (url) navigate(structuredScreens.main.webView, { url, title: t(`webView.${title}`) });
  };

  return (
    <TrackerPage bottomSpace={70}>
      <Content>
        <Description {...accessibilityProps(ids.description)}>
          {t('trackers.meal.onAll')} <KelvoraTextLogo /> {t('trackers.meal.plans')}
        </Description>
        <BoldDescription {...accessibilityProps(ids.boldDescription)}>
          {t('trackers.meal.try')}
        </BoldDescription>
        <CardWrapper>
          <InformationBoxList
            header={t('trackers.meal.resources.infoBlockHeader')}
            items={benefits.map((benefit) => t(`trackers.meal.resources.${benefit}`))}
          />
        </CardWrapper>
        <Description {...accessibilityProps(ids.description)}>
          {t('trackers.meal.resources.use')}
        </Description>
        <GuidesTitle>{t('trackers.meal.resources.additional')}</GuidesTitle>
        {guides.map((guide) => (
          <GuideRow key={guide.row} onPress={withSingleTap(() => open(guide))}>
            <SmallBodyText color="blueDenim">
              {t(`trackers.meal.resources.${guide.row}`)}
            </SmallBodyText>
          </GuideRow>
        ))}
      </Content>
    </TrackerPage>
  );
}
