/*
 * Supplies the layout and title parts that the report steps share. The title reads the package
 * last chosen for a report from the store, so steps can show it without passing any package data
 * along.
 */
import type { ViewProps } from 'react-native';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { RegularText, StepTitle } from '@/orders/details/sheets/stepParts';
import { NO_BREAK_SPACE } from '@/ui/format/texts';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { Spacing } from '@/ui/theme/spacing';
import { getMissingPackageDetails } from './selectors';

/** Texts one under the other, with room between them. */
export const Paragraphs = styled.View`
  gap: ${Spacing.Four}px;
`;

export const BulletList = styled.View.attrs({ role: 'list' })`
  gap: ${Spacing.One}px;
`;

const BulletRow = styled.View`
  flex-direction: row;
`;

/**
 * Takes the width left beside the bullet, so that long texts wrap there and their further lines do
 * not run under the bullet.
 */
const AfterBullet = styled(RegularText)`
  flex: 1;
`;

/**
 * The bullet is hidden from screen readers, which would otherwise read it out before the text.
 */
export function BulletedText({ text, ...rest }: { text: string } & ViewProps) {
  return (
    <BulletRow role="listitem" {...rest}>
      <RegularText aria-hidden>{' • '}</RegularText>
      <AfterBullet>{text}</AfterBullet>
    </BulletRow>
  );
}

/**
 * Lets a line break fall before the bracket but not inside it: in "Missing package (1 of 3)" only
 * the two spaces within the brackets are replaced.
 */
const keepBracketsTogether = (text: string) =>
  text.replace(/\(.*\)/, (words) => words.replaceAll(' ', NO_BREAK_SPACE));

/** Includes the package's number if the order has several packages, unless `isPlain` is set. */
export function MissingPackageTitle({ isPlain = false }: { isPlain?: boolean }) {
  const { t } = i18nService.useTranslation();
  // Null until a package has been chosen, which gives the title without a number, as does an order
  // with one package.
  const missing = useSelector(getMissingPackageDetails);
  return (
    <StepTitle {...accessibilityProdOrQA({ testId: testIDs.reportProblem.mainText })}>
      {!isPlain && missing && missing.numberOfPackages > 1
        ? keepBracketsTogether(
            t('reportProblem.missingPackageWithNumber', {
              index: missing.packageIndex,
              number: missing.numberOfPackages,
            }),
          )
        : t('reportProblem.missingPackage')}
    </StepTitle>
  );
}
