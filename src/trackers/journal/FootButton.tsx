import { Button } from '@/ui/buttons/Button';
import { testID } from '@/ui/testIDs/testProps';
import { margins } from '@/ui/theme/spacing';
import { withSingleTap } from '@/ui/touch/withSingleTap';

interface FootButtonProps {
  title: string;
  onPress: () => void;
  /** For builds for automation only. */
  testId: string;
}

const style = { margin: margins.screen };

/** What a screen of the journal is left with, at its foot. */
export function FootButton({ title, onPress, testId }: FootButtonProps) {
  return (
    <Button.Primary
      fullWidth
      style={style}
      title={title}
      onPress={withSingleTap(onPress)}
      testID={testID(testId).testID}
    />
  );
}
