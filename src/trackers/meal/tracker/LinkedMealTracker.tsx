import styled from 'styled-components/native';
import { BackButton } from '@/ui/headers/backHeader';
import { SafeScreenContainer } from '@/ui/headers/SafeScreenContainer';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { useCloseScreen } from '@/ui/navigation/useCloseScreen';
import { EnableMealTracker } from './EnableMealTracker';

const Bar = styled.View`
  flex-direction: row;
  padding-top: ${({ theme }) => theme.spacer}px;
`;

/** The tracker as opened by a deep link. It has no header there, so it needs its own safe area and back button. */
export function LinkedMealTracker(props: ScreenProps<'Meal Tracker'>) {
  const close = useCloseScreen();
  return (
    <SafeScreenContainer edges={['top']}>
      <Bar>
        <BackButton onPress={close} />
      </Bar>
      <EnableMealTracker {...props} />
    </SafeScreenContainer>
  );
}
