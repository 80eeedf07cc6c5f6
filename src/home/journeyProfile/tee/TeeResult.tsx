/*
 * Shows the calculated daily calories and offers three ways on: the plan guides, a new
 * calculation, or back out of the calculator. The number is taken from the route parameter and not
 * from the store, so the screen shows what it was opened with. Recalculating can put more
 * calculator screens on the stack, which is why leaving works out how many to remove and doesn't
 * use a fixed number.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import styled from 'styled-components/native';
import { programGuidesArticle } from '@/app/member/linkAddresses';
import { i18nService } from '@/core/i18n/i18nService';
import { ActiveButton, BUTTON_HEIGHT } from '@/home/journeyProfile/ActiveButton';
import { BlueText } from '@/home/journeyProfile/journeyParts';
import { openArticle } from '@/home/journeyProfile/openArticle';
import { transformSubstringStyle } from '@/home/journeyProfile/transformSubstringStyle';
import { OutlinedButton } from '@/ui/buttons/OutlinedButton';
import { Header } from '@/ui/headers/Header';
import { SafeScreenContainer } from '@/ui/headers/SafeScreenContainer';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { screens } from '@/ui/navigation/screens';
import { TextH1, TextH3 } from '@/ui/text/textVariants';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { Gap, GrowingPage } from './teeParts';
import { useOpenCalculator } from './useOpenCalculator';

interface TeeResultParams {
  /** The calories that the member spends in a day. */
  tee: number;
}

/**
 * Declaration merging adds the parameters under the screen's name, so that both navigate and
 * ScreenProps can check them.
 */
declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'TEE Result': TeeResultParams;
  }
}

/**
 * leave goes back past the screens named here. A new step has to be added to the list, or leaving
 * would stop at it. The string[] type lets includes take any route name.
 */
const CALCULATOR: string[] = [screens.TeeDetails, screens.TeeActivityLevel, screens.TeeResult];

const Outcome = styled.View`
  row-gap: ${({ theme }) => theme.spacer}px;
`;

const CaloriesContainer = styled.View`
  padding: ${({ theme }) => theme.spacer * 1.5}px ${({ theme }) => theme.spacer / 2}px;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${({ theme }) => theme.colors.opal};
`;

const CaloriesText = styled(TextH1).attrs({ color: 'blueDenim' })`
  font-size: 40px;
  line-height: 48px;
  text-align: center;
`;

/**
 * Takes its minimum height from ActiveButton's constant, so that the two buttons below each other
 * match.
 */
const RecalculateButton = styled(OutlinedButton)`
  min-height: ${BUTTON_HEIGHT}px;
  margin-bottom: ${({ theme }) => theme.spacer / 2}px;
  border-color: ${({ theme }) => theme.colors.disabledOpal};
`;

const openPlanGuides = () =>
  openArticle(programGuidesArticle, {
    screen_name: 'tee_calculator',
    cta_text: 'KELVORA_plan_guides',
  });

export function TeeResult({ route }: ScreenProps<'TEE Result'>) {
  const { t } = i18nService.useTranslation();
  // React Navigation's own hook supplies the dispatch that takes a function of the current state,
  // which leave needs. For the stack Home, details, level, result, index is 3 and the last route
  // outside the calculator is at 0, so 3 screens are popped. After a second round on top of the
  // first, index is 6 and 6 are popped.
  const navigation = useNavigation();
  // The second argument tells the hook that a result already exists. TeeTile derives it from its
  // prop, but on this screen it holds by definition.
  const recalculate = useOpenCalculator('tee_calculator', true);

  /** Closes the calculator's screens, however many are open, and so goes back to where the member came from. */
  const leave = () =>
    navigation.dispatch(({ routes, index }) =>
      StackActions.pop(index - routes.findLastIndex(({ name }) => !CALCULATOR.includes(name))),
    );

  // The link is made from the part of the checkPlans sentence that matches kelvoraPlanGuides, so
  // in each language the two translations have to agree exactly.
  return (
    <SafeScreenContainer>
      <Header title={t('journey.tee.header')} />
      <GrowingPage>
        <Outcome>
          <TextH1 role="heading" color="blueDenim">
            {t('journey.tee.yourTeeIs')}
          </TextH1>
          <CaloriesContainer>
            <CaloriesText>
              {t('journey.tee.caloriesCount', { count: route.params.tee })}
            </CaloriesText>
          </CaloriesContainer>
          <TextH3 weight="regular">{t('journey.tee.yourTeeIsDefinition')}</TextH3>
          {transformSubstringStyle(
            t('journey.tee.checkPlans'),
            t('journey.tee.kelvoraPlanGuides'),
            (plain) => (
              <TextH3 weight="regular">{plain}</TextH3>
            ),
            (guides) => (
              <TextH3 role="link" color="blueDenim" onPress={openPlanGuides}>
                {guides}
              </TextH3>
            ),
          )}
        </Outcome>
        <Gap />
        <RecalculateButton onPress={recalculate}>
          <BlueText>{t('journey.tee.recalculate')}</BlueText>
        </RecalculateButton>
        <ActiveButton title={t('journey.tee.gotIt')} onPress={withSingleTap(leave)} />
      </GrowingPage>
    </SafeScreenContainer>
  );
}
