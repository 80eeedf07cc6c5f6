/*
 * Draws a string in a colour gradient by laying an SVG over an invisible text with the same
 * content. Both layers take the string from `children`, so they can't differ.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Stop, Text as SvgText } from 'react-native-svg';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { getFamily } from '@/ui/text/Text';
import { SmallBodyText } from '@/ui/text/textVariants';
import { gradients } from '@/ui/theme/gradients';
import { fontSizes } from '@/ui/theme/typeScale';

const [startColor, endColor] = gradients.purpleToBlue;
/**
 * Distance from the top of the SVG to the foot of the letters. It is fixed, so a change to the
 * small font size may call for another value.
 */
const BASELINE = 15;

/**
 * A React Native text takes one colour only, so the gradient text is an SVG. The transparent text beneath gives it its
 * size, and is what a screen reader reads out.
 */
export function GradientAmount({ children }: { children: string }) {
  // Gives each amount its own gradient name, so that `url(#…)` can't point to the gradient of
  // another amount on the screen.
  const id = useId();
  // The SVG text is anchored by its end at the full width, so a difference in width between the
  // two layers shows at the left, and amounts in a column stay aligned at the right.
  return (
    <View>
      <SmallBodyText
        color="transparent"
        {...accessibilityProdOrQA({ testId: testIDs.auralisOrderRewardsEarned })}
      >
        {children}
      </SmallBodyText>
      <View
        style={StyleSheet.absoluteFill}
        {...accessibilityProdOrQA({ testId: children }, { 'aria-hidden': true })}
      >
        <Svg width="100%" height="100%">
          <Defs>
            <LinearGradient id={id}>
              <Stop offset={0} stopColor={startColor} />
              <Stop offset={1} stopColor={endColor} />
            </LinearGradient>
          </Defs>
          <SvgText
            {...getFamily('semiBold')}
            fontSize={fontSizes.small}
            x="100%"
            y={BASELINE}
            textAnchor="end"
            fill={`url(#${id})`}
          >
            {children}
          </SvgText>
        </Svg>
      </View>
    </View>
  );
}
