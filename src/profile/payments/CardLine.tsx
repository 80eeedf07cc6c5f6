import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import type { TextProps } from '@/ui/text/Text';
import { CaptionText } from '@/ui/text/textVariants';

interface CardLineProps extends TextProps {
  testId: string;
  /** What a screen reader says in place of the text. */
  spoken: string;
}

export function CardLine({ testId, spoken, ...rest }: CardLineProps) {
  return (
    <CaptionText
      weight="regular"
      {...rest}
      {...accessibilityProdOrQA({ testId }, { accessibilityLabel: spoken })}
    />
  );
}
