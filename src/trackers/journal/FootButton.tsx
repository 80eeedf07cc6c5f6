import { Button } from '@/ui/buttons/Button';
import { testID } from '@/ui/testIDs/testProps';
import { margins } from '@/ui/theme/spacing';

interface FootButtonProps {
  title: string;
  onPress: () => void;
  /** For builds for automation only. */
  testId: string;
}

const style = { margin: margins.screen };

/** What a screen of the journal is left with, at its foot. */
export function FootButton({ testId, ...rest }: FootButtonProps) {
  return <Button.Primary fullWidth style={style} {...rest} testID={testID(testId).testID} />;
}
