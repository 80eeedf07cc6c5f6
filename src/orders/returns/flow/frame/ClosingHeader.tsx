import type { InlineButtonProps } from '@/ui/buttons/InlineButton';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { HeaderWrapper } from './frameParts';
import { ScreenTitle } from './ScreenTitle';
import { WordButton } from './WordButton';

interface ClosingHeaderProps extends Omit<InlineButtonProps, 'children'> {
  title: string;
  spokenTitle?: string;
  /** The word on the button. */
  wayOut: string;
}

/** The header of the screens at which a return ends: there is no step to go back to. */
export function ClosingHeader({ title, spokenTitle, wayOut, ...button }: ClosingHeaderProps) {
  return (
    <HeaderWrapper>
      <ScreenTitle
        title={title}
        {...accessibilityProps(testIDs.screenTitle, { accessibilityLabel: spokenTitle })}
      />
      <WordButton {...button}>{wayOut}</WordButton>
    </HeaderWrapper>
  );
}
