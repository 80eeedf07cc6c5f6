/*
 * Draws one menu row: a ListRow with an icon in front, a label that fills the free width, and a
 * chevron at the end. Props that ProfileItem doesn't take out for itself, such as onPress and
 * noUnderline, go on to ListRow unchanged.
 */
import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Icon } from '@/ui/icons/Icon';
import { ListRow } from '@/ui/lists/ListRow';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { CaptionText } from '@/ui/text/textVariants';
import { type ColorName, colors } from '@/ui/theme/colors';
import { spacers } from '@/ui/theme/spacing';

const Content = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: ${spacers.small}px;
  padding: ${spacers.medium}px ${spacers.medium}px ${spacers.medium}px 0;
`;

const Label = styled(CaptionText).attrs({ size: 'small', lineHeight: 'small', weight: 'regular' })`
  flex: 1;
`;

interface ProfileItemProps {
  icon: string;
  useMaterialIcon?: boolean;
  label: ReactNode;
  labelColor?: ColorName;
  testID: string;
  onPress: () => void;
  noUnderline?: boolean;
  /**
   * Stays among the rest props, because it is needed twice: ListRow receives it, and inColor reads
   * it.
   */
  disabled?: boolean;
}

/** A row of the Account tab's menu. */
export function ProfileItem({
  icon,
  useMaterialIcon,
  label,
  labelColor = 'darkGray',
  testID,
  ...row
}: ProfileItemProps) {
  // Icon, label and chevron all get their colour here, so a disabled row turns grey as a whole,
  // even if it has its own labelColor.
  const inColor = (color: ColorName) => (row.disabled ? 'disabled' : color);
  return (
    <ListRow
      white
      spacing="small"
      before={
        <Icon
          name={icon}
          useMaterialIcon={useMaterialIcon}
          size={20}
          testID="PI0"
          color={colors[inColor('textGray')]}
        />
      }
      {...row}
      {...unspokenTestProps(testID)}
    >
      <Content>
        <Label color={inColor(labelColor)} testID="PI2">
          {label}
        </Label>
        <Icon name="Chevron-Right" color={colors[inColor('slategray')]} />
      </Content>
    </ListRow>
  );
}
