import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { DialogCard, DialogModal } from '@/ui/sheets/DialogModal';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { TextH3, TextH4 } from '@/ui/text/textVariants';
import { Radius } from '@/ui/theme/shape';
import { Spacing } from '@/ui/theme/spacing';

export interface ModalProps {
  isShown: boolean;
  setIsShown: (isShown: boolean) => void;
}

interface ReturnDialogProps {
  isShown: boolean;
  /** Without it, only the answers close the dialog. */
  onClose?: () => void;
  /** Above the title. */
  mark: ReactNode;
  title: string;
  bodyText: string;
  /** The buttons with the answers. */
  children: ReactNode;
}

const Card = styled(DialogCard)`
  border-radius: ${Radius.l}px;
`;

const Title = styled(TextH3).attrs({ role: 'heading' })`
  text-align: center;
`;

const Body = styled(TextH4).attrs({ weight: 'regular' })`
  margin: ${Spacing.Four}px 0 ${Spacing.Six}px;
  text-align: center;
`;

const ids = testIDs.authBaseModal;

export function ReturnDialog({
  isShown,
  onClose,
  mark,
  title,
  bodyText,
  children,
}: ReturnDialogProps) {
  return (
    <DialogModal visible={isShown} onClose={onClose}>
      <Card {...unspokenTestProps(ids.modalWrapper)}>
        {mark}
        <Title {...unspokenTestProps(ids.modalTitle)}>{title}</Title>
        <Body {...unspokenTestProps(ids.modalBodyText)}>{bodyText}</Body>
        {children}
      </Card>
    </DialogModal>
  );
}
