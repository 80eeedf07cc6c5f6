import { useState } from 'react';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getRemoteConfigVariables } from '@/app/member/remoteConfig/selectors';
import { GenericButton } from '@/ui/buttons/GenericButton';
import { useCloseScreen } from '@/ui/navigation/useCloseScreen';
import { useOpeningFocus } from '@/ui/overlays/useOpeningFocus';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { TextH2 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { paddings } from '@/ui/theme/spacing';
import { ChangesViewer } from './ChangesViewer';
import { infoPopupWidth } from './infoPopupWidth';

/** Not translated: the release notes are in English for every member too. */
const HEADING = "What's new";

const Box = styled.View`
  width: ${infoPopupWidth}px;
  height: 400px;
  max-height: 95%;
  padding: ${paddings.large}px 0;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${colors.white};
`;

const Heading = styled(TextH2)`
  margin: 0 ${paddings.large}px ${paddings.screen}px;
`;

const ProgressDots = styled.View`
  flex-direction: row;
  justify-content: center;
  gap: 8px;
  margin: ${paddings.screen}px 0;
`;

const Dot = styled.View<{ $isCurrent: boolean }>`
  width: 8px;
  height: 8px;
  border-radius: 4px;
  background-color: ${colors.blueDenim};
  opacity: ${({ $isCurrent }) => ($isCurrent ? 1 : 0.5)};
`;

const ButtonBox = styled.View`
  width: 120px;
  margin-right: ${paddings.large}px;
  align-self: flex-end;
`;

export function InfoPopup() {
  const notes = useSelector(getRemoteConfigVariables)?.updateNotes ?? [];
  const [page, setPage] = useState(0);
  const close = useCloseScreen();
  const box = useOpeningFocus();

  return (
    <Box ref={box}>
      <Heading role="heading">{HEADING}</Heading>
      <ChangesViewer notes={notes} onPageChange={setPage} />
      <ProgressDots {...unspokenTestProps(testIDs.whatsNew.progressDots)}>
        {notes.map(({ title }, index) => (
          <Dot key={title} $isCurrent={index === page} />
        ))}
      </ProgressDots>
      <ButtonBox>
        <GenericButton
          title="Got it"
          onPress={close}
          {...unspokenTestProps(testIDs.whatsNew.gotItButton)}
        />
      </ButtonBox>
    </Box>
  );
}
