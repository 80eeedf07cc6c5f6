/*
 * Shows the member's daily calories on a tile, and a press on it opens the calculator in either
 * state. The number comes from the parent, while the store tells whether the profile has been
 * loaded at all. Until then MissingBlock takes the tile's place, with a retry that requests the
 * profile again.
 */
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { GET_USER_PROFILE } from '@/app/member/journeyProfile/actions';
import { getUserProfile } from '@/app/member/journeyProfile/selectors';
import { getHasUserProfileFailed } from '@/app/member/units/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import {
  BlueText,
  HorizontalContainer,
  MediumText,
  RoundedContainer,
  XSmallText,
} from '@/home/journeyProfile/journeyParts';
import { MissingBlock } from '@/trackers/tile/MissingBlock';
import { Icon } from '@/ui/icons/Icon';
import { TextH3 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { useOpenCalculator } from './useOpenCalculator';

/**
 * Used for the placeholder and for the tile's minimum height, so that the layout keeps its place
 * when the profile arrives.
 */
const TILE_HEIGHT = 120;

const Tile = styled(RoundedContainer)`
  justify-content: center;
  row-gap: ${({ theme }) => theme.spacer / 2}px;
  min-height: ${TILE_HEIGHT}px;
`;

/** The calories that the member spends in a day, or the invitation to work them out. */
export function TeeTile({ teeResult }: { teeResult: number | undefined }) {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const hasFailed = useSelector(getHasUserProfileFailed);
  // teeResult alone can't tell a profile that is still loading from a member who has never
  // calculated, as it is undefined in both cases.
  const isLoaded = useSelector(getUserProfile) !== undefined;
  // Has to stay above the early return, since React needs the same hooks in the same order on each
  // render. The flag says whether there is an earlier result.
  const open = useOpenCalculator('journey_profile', Boolean(teeResult));

  if (!isLoaded) {
    const retry = () => dispatch(GET_USER_PROFILE.TRIGGER());
    return (
      <MissingBlock
        title={t('journey.tee.header')}
        height={TILE_HEIGHT}
        hasFailed={hasFailed}
        onRetry={retry}
      />
    );
  }
  // The check is on truthiness, so a result of 0 shows the invitation just as undefined does, in
  // line with the flag given to useOpenCalculator.
  return (
    <Tile role="button" onPress={open}>
      {teeResult ? (
        <>
          <XSmallText>{t('journey.yourTee')}</XSmallText>
          <TextH3>{t('journey.teeValue', { amount: teeResult })}</TextH3>
          <HorizontalContainer>
            <BlueText>{t('journey.recalculateTee')}</BlueText>
            <Icon name="Chevron-Right" color={colors.textGray} />
          </HorizontalContainer>
        </>
      ) : (
        <>
          <HorizontalContainer>
            <MediumText color="blueDenim">{t('journey.calculateTee')}</MediumText>
            <Icon name="Chevron-Right" color={colors.textGray} />
          </HorizontalContainer>
          <XSmallText>{t('journey.teeDefenition')}</XSmallText>
        </>
      )}
    </Tile>
  );
}
