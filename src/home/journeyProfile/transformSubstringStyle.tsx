import { Fragment, type ReactNode } from 'react';
import { Text } from 'react-native';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';

/** Renders a text in which every occurrence of `marker` has a look of its own. */
export function transformSubstringStyle(
  text: string | undefined,
  marker: string,
  renderPlain: (text: string | undefined) => ReactNode,
  renderMarker: (marker: string) => ReactNode,
  testId = '',
): ReactNode {
  if (!text?.includes(marker)) return renderPlain(text);
  return (
    <Text allowFontScaling={false} {...accessibilityProdOrQA({ testId })}>
      {text.split(marker).map((piece, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: pieces may be alike, and never change their order
        <Fragment key={place}>
          {place > 0 && renderMarker(marker)}
          {renderPlain(piece)}
        </Fragment>
      ))}
    </Text>
  );
}
