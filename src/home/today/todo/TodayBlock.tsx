import { type ReactNode, useEffect, useState } from 'react';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { SyncWithHealthAppsHomeCTA } from '@/trackers/health/SyncWithHealthAppsHomeCTA';
import { SkeletonLoading } from '@/ui/loading/SkeletonLoading';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { SmallBodyText, TextH3 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { type RowName, rowNames } from './rowFlags';
import { TodoRow } from './TodoRow';
import { useNeeds } from './useNeeds';
import { useRowFlags } from './useRowFlags';

/** How long a slow back end may keep the member from the trackers. */
const PATIENCE_MS = 2000;
const CARD_HEIGHT = 104;

const { youAreCaughtUpHeader, youAreCaughtUpText } = testIDs.todayBlock;

const Block = styled.View`
  margin: ${({ theme }) => theme.spacer}px ${({ theme }) => theme.spacer}px 0;
`;

const Card = styled.View`
  justify-content: center;
  row-gap: ${({ theme }) => theme.spacer / 4}px;
  min-height: ${CARD_HEIGHT}px;
  margin-bottom: ${({ theme }) => theme.spacer}px;
  padding: ${({ theme }) => theme.spacer}px;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${colors.selago};
`;

const Placeholder = styled(SkeletonLoading)`
  height: ${CARD_HEIGHT}px;
  margin-bottom: ${({ theme }) => theme.spacer}px;
`;

/** A constant element, so that it doesn't re-render with each response that comes in. */
const placeholder = <Placeholder />;

interface TodayBlockProps {
  userId: string;
  /** The content below the rows. It waits for them, because they would push it away under the member's finger. */
  children: ReactNode;
  /**
   * True while the children's own data loads. They wait for that too, because their parts would grow and push each
   * other.
   */
  areChildrenLoading?: boolean;
}

/** Lists what the member has yet to do, or says that there is nothing. */
export function TodayBlock({ userId, children, areChildrenLoading = false }: TodayBlockProps) {
  const needs = useNeeds();
  const { flags, hide } = useRowFlags(userId);
  const open = rowNames.filter((name) => flags?.[name] === false);
  // Stays true while a failed load is retried.
  const isLoaded = useHasEver(
    flags !== undefined && open.every((name) => needs[name] !== 'loading'),
  );
  const isCaughtUp = isLoaded && open.every((name) => needs[name] === false);
  const isPatienceOver = useIsPatienceOver();
  const areChildrenShown = useHasEver(isPatienceOver || (isLoaded && !areChildrenLoading));
  const due = isLoaded || isPatienceOver ? open.filter((name) => needs[name] === true) : [];

  const renderRow = (name: RowName) =>
    name === 'healthAppsCTA' ? (
      <SyncWithHealthAppsHomeCTA key={name} closeCallback={() => hide(name)} />
    ) : (
      <TodoRow key={name} name={name} userId={userId} onSettled={hide} />
    );

  return (
    <>
      <Block>
        {due.map(renderRow)}
        {!isLoaded && due.length === 0 && placeholder}
        {isCaughtUp && <CaughtUp />}
      </Block>
      {areChildrenShown && children}
    </>
  );
}

/** Stays true once the condition has been true. */
function useHasEver(condition: boolean): boolean {
  const [hasHeld, setHasHeld] = useState(condition);
  if (condition && !hasHeld) setHasHeld(true);
  return hasHeld;
}

function useIsPatienceOver(): boolean {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return isOver;
}

function CaughtUp() {
  const { t } = i18nService.useTranslation();
  return (
    <Card>
      <TextH3 role="heading" {...accessibilityProdOrQA({ testId: youAreCaughtUpHeader })}>
        {t('today.youAreCaughtUp')}
      </TextH3>
      <SmallBodyText weight="regular" {...accessibilityProdOrQA({ testId: youAreCaughtUpText })}>
        {t('today.itemsToDoToday')}
      </SmallBodyText>
    </Card>
  );
}
