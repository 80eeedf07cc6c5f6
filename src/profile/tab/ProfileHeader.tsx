/*
 * Draws the top of the profile tab: a settings button, the member's avatar and greeting, and one
 * or two balance lines. The member comes in as `user` and the membership as `summary`, which may
 * still be undefined; together they decide the currency that the balance lines share. Balance
 * turns an amount and that currency into a labelled line, with the text made by balanceText.
 * Nothing here loads data, so a new balance shows once the parent passes new props.
 */
import styled from 'styled-components/native';
import type { AuralisSummary, CurrentUser } from '@/app/member/profile/accountRecords';
import { Market } from '@/core/configuration/Market';
import { i18nService } from '@/core/i18n/i18nService';
import { IconButton } from '@/ui/buttons/IconButton';
import { currencyFormatters } from '@/ui/format/currencyFormatters';
import { Icon } from '@/ui/icons/Icon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { CaptionText, TextH3 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { spacers } from '@/ui/theme/spacing';
import { Avatar } from './Avatar';

const Block = styled.View`
  padding: ${spacers.medium}px;
`;

const Gear = styled(IconButton)`
  align-self: flex-end;
`;

const Member = styled.View`
  flex-direction: row;
  column-gap: ${spacers.medium}px;
`;

const Column = styled.View`
  flex: 1;
  row-gap: ${spacers.xSmall}px;
`;

const Line = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  column-gap: ${spacers.small}px;
`;

const Caption = styled(CaptionText).attrs({ size: 'small', lineHeight: 'small' })``;

interface BalanceProps {
  label: string;
  amount: CurrentUser['bonapoints'];
  /**
   * Can hold a market code such as 'SG' instead of a currency code: the formatter takes both, and
   * 'SG' gives S$0.00.
   */
  currency: string | undefined;
  labelID: string;
  valueID: string;
}

/** Returns undefined while the balance loads, and a dash if that failed: $0.00 would look like the real balance. */
function balanceText(amount: CurrentUser['bonapoints'], currency: string | undefined) {
  // Compare with undefined, not by truthiness: a balance of 0 has loaded and must go on to the
  // formatter, which makes it $0.00.
  if (amount === undefined) return undefined;
  return amount === null ? '–' : currencyFormatters.formatCurrency(amount, currency);
}

/**
 * The amount is green above zero and dark otherwise. A missing or failed amount counts as 0 for
 * the colour, so the dash is dark, as is -$3.00.
 */
function Balance({ label, amount, currency, labelID, valueID }: BalanceProps) {
  return (
    <Line>
      <Caption weight="regular" color="blackDisabled" {...unspokenTestProps(labelID)}>
        {label}
      </Caption>
      <Caption
        numberOfLines={1}
        color={(amount ?? 0) > 0 ? 'textGreen' : 'blackDark'}
        {...unspokenTestProps(valueID)}
      >
        {balanceText(amount, currency)}
      </Caption>
    </Line>
  );
}

interface ProfileHeaderProps {
  user: CurrentUser;
  summary: AuralisSummary | undefined;
  onSettingsPress: () => void;
}

export function ProfileHeader({ user, summary, onSettingsPress }: ProfileHeaderProps) {
  const { t } = i18nService.useTranslation();
  const { firstName, lastName, marketCode } = user;
  // Only a membership has its own currency. Without one, use the market's.
  const currency = summary?.autoshipStatus === 'NON_AUTOSHIP' ? marketCode : summary?.currency;
  // A missing rewards balance becomes 0 before it reaches Balance, so that line reads $0.00 where
  // the Bonapoints line would stay blank. Bonapoints are passed on unchanged, because balanceText
  // must tell undefined from null.
  return (
    <Block>
      <Gear
        onPress={onSettingsPress}
        accessibilityLabel={t('profile.tiles.settings.settings')}
        {...unspokenTestProps(testIDs.profileTopSettings)}
      >
        <Icon name="Settings" color={colors.darkGray} />
      </Gear>
      <Member>
        <Avatar.CoachOrDefault
          user={user}
          size="small"
          {...unspokenTestProps(testIDs.profileClientAvatar)}
        />
        <Column>
          <TextH3 role="heading" {...unspokenTestProps(testIDs.profileClientName)}>
            {t('profile.header.hi', { firstName, lastName })}
          </TextH3>
          <Balance
            label={t('profile.header.auralis')}
            amount={user.rewardsBalance ?? 0}
            currency={currency}
            labelID={testIDs.profileRewardsBalanceLabel}
            valueID={testIDs.profileRewardsBalanceValue}
          />
          {marketCode === Market.US && (
            <Balance
              label={t('profile.header.wellness')}
              amount={user.bonapoints}
              currency={currency}
              labelID={testIDs.profileBonapointsLabel}
              valueID={testIDs.profileBonapointsValue}
            />
          )}
        </Column>
      </Member>
    </Block>
  );
}
