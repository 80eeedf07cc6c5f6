/*
 * Lists the places where a member should look before a package counts as missing, and asks whether
 * it turned up. One table supplies the rows, and its keys also pick their texts. The first answer
 * leads to a closing step, the second to the phone number, from which a claim can be sent.
 */
import styled from 'styled-components/native';
import { isSwitchOn } from '@/core/configuration/environmentConfig';
import { i18nService } from '@/core/i18n/i18nService';
import { RegularButton } from '@/orders/details/sheets/stepButtons';
import { BoldText, ButtonsBlock, ScreenWrapper } from '@/orders/details/sheets/stepParts';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { Spacing } from '@/ui/theme/spacing';
import { BulletedText, BulletList, MissingPackageTitle, Paragraphs } from './reportParts';

const { main } = structuredScreens;
const steps = main.reportProblem.missingPackage;
const ids = testIDs.reportProblem;

/**
 * `place` is both the React key and the end of the translation key: 'porch' shows
 * `reportProblem.checkArea.porch`. A new row therefore needs a unique `place` and a text under
 * that name. Rows appear in the order given here, and `as const` keeps each `place` a literal type
 * instead of a plain string.
 */
const places = [
  { place: 'doors', testId: ids.doorsText },
  { place: 'porch', testId: ids.porchText },
  { place: 'patio', testId: ids.patioText },
  { place: 'garage', testId: ids.garageText },
  { place: 'weatherHazards', testId: ids.areaText },
  { place: 'anyoneRetrieved', testId: ids.retrievedText },
  { place: 'otherLocations', testId: ids.otherLocationsText },
] as const;

/**
 * In the footer, so that the buttons stay in sight: on a small phone the places fill the sheet, which would look
 * finished without them.
 */
const Answers = styled(ButtonsBlock)`
  margin: ${Spacing.Two}px ${Spacing.Four}px ${Spacing.Four}px;
`;

export function AreaCheck() {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation(true);
  // With the QA switch on, the flow leaves the sheet's own stack here and goes on under
  // `tabs.qaAutomation`. The rest of this step is the same in both builds.
  const phoneStep = isSwitchOn('QA_AUTOMATION_BUILD')
    ? main.tabs.qaAutomation.phoneNumber
    : steps.phoneNumber;

  return (
    <ScreenWrapper
      footer={
        <Answers>
          <RegularButton
            title={t('reportProblem.checkArea.foundPackage')}
            onPress={() => navigate(steps.foundPackage)}
            {...accessibilityProdOrQA({ testId: ids.foundPackageButton })}
          />
          <RegularButton
            title={t('reportProblem.checkArea.noPackage')}
            onPress={() => navigate(phoneStep)}
            {...accessibilityProdOrQA({ testId: ids.stillNoPackageButton })}
          />
        </Answers>
      }
    >
      <MissingPackageTitle />
      <Paragraphs>
        <BoldText {...accessibilityProdOrQA({ testId: ids.text })}>
          {t('reportProblem.checkArea.nextCheck')}
        </BoldText>
        <BulletList>
          {places.map(({ place, testId }) => (
            <BulletedText
              key={place}
              text={t(`reportProblem.checkArea.${place}`)}
              {...accessibilityProdOrQA({ testId })}
            />
          ))}
        </BulletList>
      </Paragraphs>
    </ScreenWrapper>
  );
}
