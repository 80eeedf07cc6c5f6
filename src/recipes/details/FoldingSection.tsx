import { type ReactNode, useState } from 'react';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { ExpandIcon } from '@/ui/icons/ExpandIcon';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { Spacing } from '@/ui/theme/spacing';
import { FadingButton } from '@/ui/touch/FadingButton';

const TitleRow = styled(FadingButton)`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  margin-top: ${Spacing.Two}px;
  padding: ${Spacing.Three}px 0;
`;

const Rows = styled.View`
  row-gap: ${Spacing.Two}px;
`;

interface FoldingSectionProps {
  title: string;
  titleId: string;
  iconId: string;
  children: ReactNode;
}

/** Open at first. A press on its title hides or shows its rows. */
export function FoldingSection({ title, titleId, iconId, children }: FoldingSectionProps) {
  const { t } = i18nService.useTranslation();
  const [isOpen, setIsOpen] = useState(true);
  return (
    <>
      <TitleRow
        accessibilityLabel={`${t(isOpen ? 'verdalo.hide' : 'verdalo.show')} ${title}`}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text size="preLarge" {...accessibilityProps(titleId)}>
          {title}
        </Text>
        <ExpandIcon points={isOpen ? 'down' : 'up'} testID={iconId} />
      </TitleRow>
      {isOpen && <Rows>{children}</Rows>}
    </>
  );
}
