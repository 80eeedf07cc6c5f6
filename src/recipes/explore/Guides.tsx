import type { ReactNode } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { guides } from '@/app/member/linkAddresses';
import { VerdaloGuideDrawing } from '@/assets/drawings/VerdaloGuideDrawing';
import { i18nService } from '@/core/i18n/i18nService';
import { Icon } from '@/ui/icons/Icon';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA, accessibilityProps } from '@/ui/testIDs/testProps';
import { CaptionText, TextH3 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { Touchable } from '@/ui/touch/Touchable';

const PICTURE_SIZE = 40;

const Blocks = styled.View`
  row-gap: ${({ theme }) => theme.spacer * 0.75}px;
  margin: 0 ${({ theme }) => theme.spacer}px ${({ theme }) => theme.spacer * 2}px;
`;

const Block = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  column-gap: ${({ theme }) => theme.spacer}px;
  padding: ${({ theme }) => theme.spacer}px;
  border: 1px solid ${({ theme }) => theme.colors.primaryBorder};
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${({ theme }) => theme.colors.opal};
`;

const Words = styled.View`
  flex: 1;
`;

const pictureStyle = { width: PICTURE_SIZE, alignItems: 'center' } as const;

const verdaloIDs = {
  block: testIDs.verdalo.whatIsVdo,
  title: testIDs.learnMoreTitle,
  text: testIDs.learnMoreText,
  icon: testIDs.learnMoreIcon,
};

const condimentsIDs = {
  block: testIDs.verdalo.needCondiments,
  title: testIDs.condimentsTitle,
  text: testIDs.condimentsText,
  icon: testIDs.condimentsIcon,
};

interface GuideProps {
  title: string;
  text: string;
  page: { url: string; title: string };
  ids: typeof verdaloIDs | typeof condimentsIDs;
  /** The picture at the right. */
  children: ReactNode;
}

function Guide({ title, text, page, ids, children }: GuideProps) {
  const { navigate } = useNavigation();
  return (
    <Block
      role="button"
      {...accessibilityProdOrQA(
        { testId: ids.block, accessible: false },
        { accessibilityLabel: `${title} ${text}` },
      )}
      onPress={() => navigate(structuredScreens.main.webView, page)}
    >
      <Words>
        <TextH3 {...accessibilityProps(ids.title)}>{title}</TextH3>
        <CaptionText weight="regular" color="charcoal" {...accessibilityProps(ids.text)}>
          {text}
        </CaptionText>
      </Words>
      <View style={pictureStyle} {...accessibilityProps(ids.icon)}>
        {children}
      </View>
    </Block>
  );
}

/** The same two documents in every market and language. */
export function Guides() {
  const { t } = i18nService.useTranslation();
  return (
    <Blocks>
      <Guide
        title={t('verdalo.what')}
        text={t('verdalo.learnMore')}
        page={{ url: guides.verdalo.US.en, title: t('webView.what') }}
        ids={verdaloIDs}
      >
        <VerdaloGuideDrawing width={PICTURE_SIZE} height={PICTURE_SIZE} />
      </Guide>
      <Guide
        title={t('verdalo.needCondiments')}
        text={t('verdalo.check')}
        page={{ url: guides.condiments.US.en, title: t('webView.need') }}
        ids={condimentsIDs}
      >
        <Icon name="ProgramGuides" size={22} color={colors.charcoal} />
      </Guide>
    </Blocks>
  );
}
