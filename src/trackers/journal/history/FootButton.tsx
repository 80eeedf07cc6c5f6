import { Button } from '@/ui/buttons/Button';
import { testID } from '@/ui/testIDs/testProps';
import { colors } from '@/ui/theme/colors';
import { margins } from '@/ui/theme/spacing';
import { styledTheme } from '@/ui/theme/styledTheme';
import { usePressAfterRender } from '@/ui/touch/usePressAfterRender';
import { withSingleTap } from '@/ui/touch/withSingleTap';

interface FootButtonProps {
  title: string;
  onPress: () => void;
  /** For builds for automation only. */
  testId: string;
}

/** In the colour and shape of the button below the other trackers' histories. */
const style = {
  margin: margins.screen,
  borderRadius: styledTheme.borderRadius.large,
  backgroundColor: colors.blueDenim,
};

/** The button at the bottom of a journal screen. It opens another screen or goes back. */
export function FootButton({ title, onPress, testId }: FootButtonProps) {
  const press = usePressAfterRender(onPress);
  return (
    <Button.Primary
      fullWidth
      style={style}
      title={title}
      onPress={withSingleTap(press)}
      testID={testID(testId).testID}
    />
  );
}
