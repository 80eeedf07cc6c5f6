import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { descenderPadding } from '@/ui/text/descenderPadding';
import { Text, type TextProps } from '@/ui/text/Text';
import { TextH1, TextH2, TextH3, TextH4 } from '@/ui/text/textVariants';

const variants = { xLarge: TextH1, large: TextH2, regular: TextH3, small: TextH4 };

interface HeaderTitleProps extends Omit<TextProps, 'size' | 'children'> {
  title: string;
  /** Any other string renders plain body text. */
  size?: keyof typeof variants | (string & {});
}

/** The title in navigation headers. */
export function HeaderTitle({ title, size = 'regular', style, ...rest }: HeaderTitleProps) {
  const Variant = size in variants ? variants[size as keyof typeof variants] : Text;
  return (
    <Variant
      role="heading"
      {...unspokenTestProps(testIDs.screenTitle)}
      {...rest}
      style={[descenderPadding, style]}
    >
      {title}
    </Variant>
  );
}
