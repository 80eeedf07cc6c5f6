/*
 * Shows the member's coach as a card in one of three forms: placeholders while there is no record,
 * an offer to find a coach if the record names nobody, or the coach's name, avatar and contact
 * pills. CoachTile picks the form from its props; loading and retrying are left to the parent. The
 * pills get their number from phoneOf and hand a press to callOrText or writeTo, so the tile and
 * the My Coach page reach a coach in the same way.
 */
import { View } from 'react-native';
import styled from 'styled-components/native';
import { type Coach, NO_COACH_ID } from '@/app/member/profile/accountRecords';
import { i18nService } from '@/core/i18n/i18nService';
import { Avatar, SIZES } from '@/profile/tab/Avatar';
import { NotLoaded } from '@/ui/failure/NotLoaded';
import { fullName } from '@/ui/format/texts';
import { Icon } from '@/ui/icons/Icon';
import { SkeletonLoading } from '@/ui/loading/SkeletonLoading';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { BodyText, CaptionText, TextH4, TileHeader } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { shadows } from '@/ui/theme/shadows';
import { borderRadius } from '@/ui/theme/shape';
import { spacers } from '@/ui/theme/spacing';
import { lineHeights } from '@/ui/theme/typeScale';
import { Touchable } from '@/ui/touch/Touchable';
import { callOrText, phoneOf, writeTo } from './contact';

/**
 * Shared by the pills and their placeholders. If the two heights differed, the menu below would
 * move when the coach arrives.
 */
const PILL_HEIGHT = 56;

const Card = styled.View`
  margin: 0 ${spacers.medium}px ${spacers.xLarge}px;
  border-radius: ${borderRadius.large}px;
  background-color: ${colors.white};
`;

const Top = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: ${spacers.medium}px;
  padding: ${spacers.medium}px;
`;

const Column = styled.View`
  flex: 1;
`;

const FindCoach = styled(TextH4)`
  text-decoration-line: underline;
`;

const Contacts = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  gap: ${spacers.small}px;
  padding: 0 ${spacers.medium}px ${spacers.medium}px;
`;

/**
 * Pills grow to share a row and wrap if they don't fit. The maximum width keeps a long e-mail
 * address inside the card, where its single line is cut off.
 */
const Pill = styled(Touchable)`
  flex-grow: 1;
  justify-content: center;
  row-gap: ${spacers.xSmall}px;
  max-width: 100%;
  height: ${PILL_HEIGHT}px;
  padding: 0 ${spacers.small}px;
  border: 1px solid ${colors.underline};
  border-radius: ${borderRadius.large}px;
`;

const PillTitle = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: ${spacers.xSmall}px;
`;

/**
 * The margin gives back what the height leaves out, so the placeholder takes up one regular line.
 * With a line height of 24 and a gap of 4, that would be 20 + 4 = 24.
 */
const NamePlaceholder = styled(SkeletonLoading)`
  width: 60%;
  height: ${lineHeights.regular - spacers.xSmall}px;
  margin-top: ${spacers.xSmall}px;
`;

/**
 * Half the side as the radius makes a circle of the avatar's size.
 */
const AvatarPlaceholder = styled(SkeletonLoading)`
  width: ${SIZES.small}px;
  height: ${SIZES.small}px;
  border-radius: ${SIZES.small / 2}px;
`;

/** The placeholders wrap on a narrow phone as the pills will, to avoid a layout shift when the coach has loaded. */
const PillPlaceholder = styled(SkeletonLoading)`
  flex-grow: 1;
  width: 140px;
  height: ${PILL_HEIGHT}px;
`;

/**
 * Lies over the blank placeholders instead of below them, so the message adds no height to the
 * card. It starts lower than the card's top edge to leave room for the caption.
 */
const Failure = styled(NotLoaded)`
  position: absolute;
  top: ${spacers.large}px;
  right: 0;
  bottom: 0;
  left: 0;
`;

interface CoachTileProps {
  /**
   * Null as long as no record is stored. A record that names nobody is not null, and leads to the
   * offer to find a coach.
   */
  coach: Coach | null;
  /**
   * Matters only without a coach: after a failed reload, the record that is already stored stays
   * on show.
   */
  hasFailed: boolean;
  onPress: () => void;
  onRetry: () => void;
}

export function CoachTile({ coach, hasFailed, onPress, onRetry }: CoachTileProps) {
  const { t } = i18nService.useTranslation();
  const caption = <TileHeader>{t('profile.tiles.coach.myCoach')}</TileHeader>;

  if (!coach) {
    // After a failure the placeholders are blank, but stay: without them, the menu below would shift.
    const look = hasFailed ? View : SkeletonLoading;
    // `as` swaps the component but keeps the styles, so the blank View has the same size as the
    // skeleton it replaces.
    return (
      <Card style={shadows.subtle}>
        <Top>
          <Column>
            {caption}
            <NamePlaceholder as={look} />
          </Column>
          <AvatarPlaceholder as={look} />
        </Top>
        <Contacts>
          <PillPlaceholder as={look} />
          <PillPlaceholder as={look} />
        </Contacts>
        {hasFailed && <Failure onRetry={onRetry} />}
      </Card>
    );
  }

  // Both tests are needed. A record can carry the id that stands for no coach, or a real id
  // without a name: { coachId: '12' } alone would otherwise give an empty name.
  const isNamed = coach.coachId !== NO_COACH_ID && coach.firstName !== undefined;
  // Keep the pills outside the button: inside it, a screen reader couldn't reach them.
  return (
    <Card style={shadows.subtle}>
      <Touchable role="button" onPress={onPress} {...unspokenTestProps(testIDs.profileMyCoach)}>
        <Top>
          <Column>
            {caption}
            {isNamed ? (
              <BodyText>{fullName(coach)}</BodyText>
            ) : (
              <FindCoach testID="FC0">{t('profile.tiles.coach.findCoach')}</FindCoach>
            )}
          </Column>
          {isNamed && (
            <Avatar.CoachOrDefault
              user={coach}
              size="small"
              {...unspokenTestProps(testIDs.myCoachAvatar)}
            />
          )}
        </Top>
      </Touchable>
      {isNamed && <ContactPills coach={coach} />}
    </Card>
  );
}

/**
 * Shows a pill for each contact detail the coach has. With neither, it returns null, since an
 * empty Contacts would still add its bottom padding to the card.
 */
function ContactPills({ coach }: { coach: Coach }) {
  const { t } = i18nService.useTranslation();
  // Already formatted for reading, or the raw text if it can't be read as a number. The press
  // handler gets the whole coach instead, because callOrText builds its address from the raw
  // number.
  const number = phoneOf(coach);
  const email = coach.emailAddress;
  if (!number && !email) return null;
  return (
    <Contacts>
      {number ? (
        <ContactPill
          icon="Phone"
          label={t('profile.tiles.coach.phone')}
          text={number}
          spoken={t('profile.tiles.coach.accessibility.phone', { number })}
          onPress={() => callOrText(coach)}
        />
      ) : null}
      {email ? (
        <ContactPill
          icon="Email"
          label={t('profile.tiles.coach.email')}
          text={email}
          spoken={t('profile.tiles.coach.accessibility.email', { email })}
          onPress={() => writeTo(coach)}
        />
      ) : null}
    </Contacts>
  );
}

interface ContactPillProps {
  icon: string;
  label: string;
  text: string;
  /**
   * What a screen reader says in place of the label and text, which it would otherwise read
   * without the purpose of the press.
   */
  spoken: string;
  onPress: () => void;
}

function ContactPill({ icon, label, text, spoken, onPress }: ContactPillProps) {
  return (
    <Pill
      role="link"
      accessibilityLabel={spoken}
      onPress={onPress}
      {...unspokenTestProps(`${testIDs.profileMyCoach}-${label}`)}
    >
      <PillTitle>
        <Icon name={icon} size={18} color={colors.textGray} />
        <CaptionText color="darkGray">{label}</CaptionText>
      </PillTitle>
      <CaptionText numberOfLines={1} weight="regular" color="slategray" letterSpacing={0}>
        {text}
      </CaptionText>
    </Pill>
  );
}
