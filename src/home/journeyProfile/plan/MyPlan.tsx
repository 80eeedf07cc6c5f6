/*
 * Shows the meal plans as a group of radio cards and stores the member's pick when the screen
 * closes. The plans come from the store once load has asked for them. A tap changes only local
 * state: pickedId overrides the stored choice for display, and newestPick holds the same pick for
 * leave to read. The beforeRemove listener runs leave, which tracks the outcome and dispatches
 * ADD_MY_PLAN only if the pick differs from the stored plan.
 */
import { useCallback, useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import styled from 'styled-components/native';
import { ADD_MY_PLAN, GET_PLANS } from '@/app/member/journeyProfile/actions';
import { MY_PLAN_IDS, PLAN_LETTERS } from '@/app/member/journeyProfile/planIds';
import {
  getHasPlansLoadFailed,
  getPlanChoice,
  getPlans,
} from '@/app/member/journeyProfile/selectors';
import { programGuidesArticle } from '@/app/member/linkAddresses';
import { getLanguage } from '@/app/member/links';
import type { ProfileSlice } from '@/app/member/profile/reducer';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { withMembership } from '@/app/member/profile/withMembership';
import { i18nService } from '@/core/i18n/i18nService';
import { useLanguageChange } from '@/core/i18n/useLanguageChange';
import { tealium } from '@/core/telemetry/tealium';
import {
  BlueText,
  ContentContainer,
  ContentScroll,
  SpecialtyPlansContainer,
  SpecialtyPlansText,
} from '@/home/journeyProfile/journeyParts';
import { openArticle } from '@/home/journeyProfile/openArticle';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { PageNotLoaded } from '@/ui/failure/NotLoaded';
import { Header } from '@/ui/headers/Header';
import { SafeScreenContainer } from '@/ui/headers/SafeScreenContainer';
import { useStateWithRef } from '@/ui/hooks/useStateWithRef';
import { ExpandedChevron } from '@/ui/lists/ExpandedChevron';
import { LoadingIndicator } from '@/ui/loading/LoadingIndicator';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { Plan } from './Plan';

const Cards = styled.View.attrs({ role: 'radiogroup' })`
  row-gap: ${({ theme }) => theme.spacer}px;
  margin-top: ${({ theme }) => theme.spacer / 2}px;
`;

const Toggle = styled(SpecialtyPlansContainer)`
  column-gap: ${({ theme }) => theme.spacer / 4}px;
  padding: ${({ theme }) => theme.spacer * 1.5}px 0;
`;

const learnMore = () =>
  openArticle(programGuidesArticle, { screen_name: 'my_plan', cta_text: 'learn_more' });

/** The choice of a meal plan. It is saved when the member leaves, by whatever way. */
export function MyPlan() {
  const { t } = i18nService.useTranslation();
  // Taking the store itself lets leave check the user at the moment of closing, not as of the last
  // render.
  const { dispatch, getState } = useStore<ProfileSlice>();
  const { addListener } = useNavigation(true);
  const plans = useSelector(getPlans);
  const hasFailed = useSelector(getHasPlansLoadFailed);
  const currentId = useSelector(getPlanChoice)?.id;
  const [pickedId, setPickedId, newestPick] = useStateWithRef<string | undefined>(undefined);
  const [isExpanded, setIsExpanded] = useState(false);

  // The body is a block so that nothing is returned: React would take a returned value for the
  // effect's cleanup. The language is read at each call, so a reload after a language change asks
  // for the new one.
  const load = useCallback(() => {
    dispatch(GET_PLANS.TRIGGER(getLanguage()));
  }, [dispatch]);
  useEffect(load, [load]);
  useLanguageChange(load);

  const leave = useLatestHandler(() => {
    // The end of the session closes the screen too. Then there is no member for whom to save the plan.
    if (!getCurrentUser(getState())) return;
    const pick = newestPick.current;
    // Picking another plan and then the current one again counts as no change. With currentId 'a'
    // and taps on 'b' and then 'a', newId is undefined, the event says 'abandon' and nothing is
    // dispatched.
    const newId = pick === currentId ? undefined : pick;
    const change = currentId ? 'edit' : 'add';
    tealium.trackEvent(
      'user_data',
      withMembership({
        screen_name: 'my_plan',
        data_type: 'my_plan',
        action: newId ? change : 'abandon',
        original_value: currentId === '' ? null : currentId,
        set_value: newId ?? null,
      }),
    );
    if (newId) dispatch(ADD_MY_PLAN.TRIGGER({ language: getLanguage(), mealPlanId: newId }));
  });
  // leave is not a dependency, so a new render doesn't add the listener again. This counts on
  // useLatestHandler to run the latest render's closure, with its currentId. The returned remove
  // is the effect's cleanup.
  useEffect(() => addListener('beforeRemove', leave).remove, [addListener]);

  // The order is that of MY_PLAN_IDS, not of the response. An id without a loaded plan gives an
  // empty array, which flatMap drops, and a loaded plan whose id is not listed is left out.
  const offered = MY_PLAN_IDS.flatMap((id) => plans?.find((plan) => plan.id === id) ?? []);
  // Plans with the letters in their name appear only after expanding. Collapsing again hides such
  // a card but keeps it picked, since pickedId is separate.
  const shown = isExpanded ? offered : offered.filter(({ name }) => !name.includes(PLAN_LETTERS));

  // A failed reload doesn't replace plans that are already there: the error page needs both a
  // failure and no plans.
  return (
    <SafeScreenContainer>
      <Header
        title={t('journey.myPlan')}
        right={
          <InlineButton role="link" onPress={learnMore}>
            <BlueText>{t('links.learnMore')}</BlueText>
          </InlineButton>
        }
      />
      {!plans && hasFailed ? (
        <PageNotLoaded onRetry={load} />
      ) : (
        <ContentScroll>
          <ContentContainer>
            {!plans && <LoadingIndicator.Inline />}
            <Cards aria-label={t('journey.myPlan')}>
              {shown.map(({ id, name, description }) => (
                <Plan
                  key={id}
                  title={name}
                  description={description}
                  isSelected={id === (pickedId ?? currentId)}
                  onSelect={() => setPickedId(id)}
                />
              ))}
            </Cards>
            {offered.length > 0 && (
              <Toggle
                role="button"
                aria-label={t('journey.specialtyPlans')}
                aria-expanded={isExpanded}
                onPress={() => setIsExpanded(!isExpanded)}
              >
                <SpecialtyPlansText>{t('journey.specialtyPlans')}</SpecialtyPlansText>
                <ExpandedChevron isExpanded={isExpanded} section={t('journey.specialtyPlans')} />
              </Toggle>
            )}
          </ContentContainer>
        </ContentScroll>
      )}
    </SafeScreenContainer>
  );
}
