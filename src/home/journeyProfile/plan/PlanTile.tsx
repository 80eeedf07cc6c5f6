/*
 * Shows the stored plan choice on a tile that opens the MyPlan screen. Until the store has a
 * choice object, MissingBlock stands in its place and covers both waiting and failure. The tile
 * doesn't request the plan when it mounts; it dispatches GET_MY_PLAN only when the member retries,
 * so the first load has to be started elsewhere.
 */
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { GET_MY_PLAN } from '@/app/member/journeyProfile/actions';
import { getHasPlanLoadFailed, getPlanChoice } from '@/app/member/journeyProfile/selectors';
import { getLanguage } from '@/app/member/links';
import { i18nService } from '@/core/i18n/i18nService';
import {
  HorizontalContainer,
  MediumText,
  RoundedContainer,
} from '@/home/journeyProfile/journeyParts';
import { MissingBlock } from '@/trackers/tile/MissingBlock';
import { Icon } from '@/ui/icons/Icon';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { colors } from '@/ui/theme/colors';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { PlanDescription, planName } from './planTexts';

const ids = testIDs.journey.myPlan;
/**
 * Shared by the placeholder and the card's minimum height, so that the page doesn't jump when the
 * plan arrives. A long description can still make the card taller.
 */
const TILE_HEIGHT = 100;

const Card = styled(RoundedContainer)`
  justify-content: center;
  row-gap: ${({ theme }) => theme.spacer / 2}px;
  min-height: ${TILE_HEIGHT}px;
`;

/** The member's meal plan, or the invitation to choose one. */
export function PlanTile() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useNavigation(true);
  const plan = useSelector(getPlanChoice);
  const hasFailed = useSelector(getHasPlanLoadFailed);

  // No object means that the choice is not loaded. A member without a plan is a different case:
  // the object is there, but its name is empty.
  if (!plan) {
    const retry = () => dispatch(GET_MY_PLAN.TRIGGER(getLanguage()));
    return (
      <MissingBlock
        title={t('journey.myPlan')}
        height={TILE_HEIGHT}
        hasFailed={hasFailed}
        onRetry={retry}
      />
    );
  }
  // The fallbacks use || and not ??, so that an empty name or description also gives way to the
  // invitation.
  return (
    <Card
      role="button"
      onPress={withSingleTap(() => navigate(screens.MyPlan))}
      {...accessibilityProdOrQA({ testId: '', accessible: false })}
    >
      <HorizontalContainer>
        <MediumText color="blueDenim" {...accessibilityProdOrQA({ testId: ids.planName })}>
          {planName(plan.name) || t('journey.selectYourPlan')}
        </MediumText>
        <Icon
          name="Chevron-Right"
          color={colors.textGray}
          {...accessibilityProdOrQA({ testId: ids.chevronRight })}
        />
      </HorizontalContainer>
      <PlanDescription
        text={plan.shortDescription || t('journey.chooseBestPlan')}
        {...accessibilityProdOrQA({ testId: ids.planDescription })}
      />
    </Card>
  );
}
