import { useState } from 'react';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { getWeightEntriesSortedData } from '@/trackers/weight/selectors';
import { ExpandedChevron } from '@/ui/lists/ExpandedChevron';
import { InformationBoxList } from '@/ui/lists/InformationBoxList';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { KelvoraTextLogo } from '@/ui/text/KelvoraTextLogo';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

const Block = styled.View`
  margin: ${({ theme }) => theme.spacer}px;
  border: 1px solid ${colors.lightGray};
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
`;

const Header = styled.Pressable.attrs({ role: 'button' })`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: ${({ theme }) => theme.spacer}px;
`;

const HeaderText = styled(Text).attrs({ size: 'small', weight: 'medium' })`
  flex-shrink: 1;
`;

const Body = styled.View`
  margin: ${({ theme }) => `${theme.spacer / 2}px ${theme.spacer}px ${theme.spacer}px`};
`;

const Paragraph = styled(Text).attrs({ size: 'small', weight: 'regular' })`
  margin-bottom: ${({ theme }) => theme.spacer}px;
`;

const boxStyle = { backgroundColor: colors.selago, color: colors.darkBlue };
const boxHeaderStyle = { color: colors.black };

/** What a member should know about weighing. By default, it is expanded only while there are no entries. */
export function WeightInfoBlock() {
  const { t } = i18nService.useTranslation();
  const entries = useSelector(getWeightEntriesSortedData);
  const [choice, setChoice] = useState({ entries, isExpanded: entries.length === 0 });
  // A choice holds until the entries change.
  const isExpanded = choice.entries === entries ? choice.isExpanded : entries.length === 0;

  return (
    <Block>
      <Header
        onPress={() => setChoice({ entries, isExpanded: !isExpanded })}
        {...accessibilityProdOrQA({
          testId: `${isExpanded ? 'expanded' : 'collapsed'}-chevron`,
        })}
      >
        <HeaderText>{t('trackers.weight.info.learnMore')}</HeaderText>
        <ExpandedChevron isExpanded={isExpanded} />
      </Header>
      {isExpanded && (
        <Body>
          <Paragraph>{t('trackers.weight.info.important')}</Paragraph>
          <InformationBoxList
            header={t('trackers.weight.info.keepInMind')}
            items={[
              t('trackers.weight.info.sometimesWeightChange'),
              t('trackers.weight.info.somePeopleLoseWeight'),
            ]}
            style={boxStyle}
            headerStyle={boxHeaderStyle}
          />
          <Paragraph>{t('trackers.weight.info.considerWeightLoss')}</Paragraph>
          <Paragraph>
            {t('trackers.weight.info.talkToCoach1')} <KelvoraTextLogo />{' '}
            {t('trackers.weight.info.talkToCoach2')}
          </Paragraph>
        </Body>
      )}
    </Block>
  );
}
