import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import type { TranslationKey } from '@/core/i18n/TranslationKey';
import { CancelButton } from '@/ui/headers/CancelButton';
import { HeaderTitle } from '@/ui/headers/HeaderTitle';
import { boundedCard } from '@/ui/navigation/stackOptions';

const HEIGHT = 50;

const Bar = styled.View<{ $inset: number }>`
  flex-direction: row;
  align-items: center;
  height: ${({ $inset }) => $inset + HEIGHT}px;
  padding-top: ${({ $inset }) => $inset}px;
  background-color: ${({ theme }) => theme.colors.primaryLight};
`;

/**
 * Equal widths centre the title. If a centred title would wrap, the side without "Cancel" becomes narrower than the
 * other.
 */
const Side = styled.View<{ $isRight?: boolean; $withText: boolean }>`
  flex: 1;
  min-width: ${({ $isRight, $withText }) => ($isRight && $withText ? 100 : 56)}px;
  padding-left: ${({ theme, $withText }) => ($withText ? 0 : theme.spacer)}px;
  align-items: ${({ $isRight }) => ($isRight ? 'flex-end' : 'flex-start')};
`;

const Title = styled(HeaderTitle)`
  flex-shrink: 1;
  text-align: center;
`;

interface FormHeaderProps {
  title: TranslationKey;
  /** The word "Cancel" at the right takes the place of the cross. */
  withCancelText?: boolean;
}

function FormHeader({ title, withCancelText = false }: FormHeaderProps) {
  const { t } = i18nService.useTranslation();
  const { top } = useSafeAreaInsets();
  return (
    <Bar $inset={top}>
      <Side $withText={withCancelText}>{!withCancelText && <CancelButton />}</Side>
      <Title title={t(title)} numberOfLines={2} lineHeight="small" />
      <Side $isRight $withText={withCancelText}>
        {withCancelText && <CancelButton withText />}
      </Side>
    </Bar>
  );
}

/** The options of a form that slides up from the bottom. */
export function formHeader(props: FormHeaderProps): StackNavigationOptions {
  return {
    ...TransitionPresets.ModalSlideFromBottomIOS,
    headerMode: 'screen',
    headerShown: true,
    cardStyle: boundedCard,
    header: () => <FormHeader {...props} />,
  };
}
