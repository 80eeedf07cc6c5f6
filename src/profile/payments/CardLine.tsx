import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { Text, type TextProps } from '@/ui/text/Text';

interface CardLineProps extends TextProps {
  testId: string;
  /** What a screen reader says in place of the text. */
  spoken: string;
}

export function CardLine({ testId, spoken, ...rest }: CardLineProps) {
  return (
    <Text.Caption
      weight="regular"
      {...rest}
      {...accessibilityProdOrQA({ testId }, { accessibilityLabel: spoken })}
    />
  );
}
