import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Defs, Stop, LinearGradient as SvgGradient, Text as SvgText } from 'react-native-svg';
import { AlertDrawing } from '@/assets/drawings/AlertDrawing';
import codePoints from '@/ui/icons/codePoints.json';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { TextH4 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { gradients } from '@/ui/theme/gradients';
import { shadows } from '@/ui/theme/shadows';

const RED_COLOR = '#E44E5C';
const INFO_SIZE = 15;
const [startColor, endColor] = gradients.purpleToBlue;

interface InformationBlockProps {
  text: string;
  type?: 'info' | 'error';
  style?: StyleProp<ViewStyle>;
}

/** The "Info" glyph with the gradient of the bar beside it. It is an SVG, since a `Text` can have only one colour. */
function GradientInfo() {
  return (
    <Svg width={INFO_SIZE} height={INFO_SIZE}>
      <Defs>
        <SvgGradient id="info">
          <Stop offset={0} stopColor={startColor} />
          <Stop offset={1} stopColor={endColor} />
        </SvgGradient>
      </Defs>
      <SvgText fontFamily="icomoon" fontSize={INFO_SIZE} y={INFO_SIZE} fill="url(#info)">
        {String.fromCodePoint(codePoints.Info)}
      </SvgText>
    </Svg>
  );
}

export function InformationBlock({ text, type = 'info', style }: InformationBlockProps) {
  const isError = type === 'error';
  return (
    <View
      style={[styles.card, isError && styles.errorCard, style]}
      {...unspokenTestProps(`${type}-block`)}
    >
      {isError ? (
        <View style={[styles.bar, styles.errorBar]} />
      ) : (
        <LinearGradient
          colors={gradients.purpleToBlue}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.bar}
        />
      )}
      <View style={styles.icon}>
        {isError ? <AlertDrawing color={RED_COLOR} /> : <GradientInfo />}
      </View>
      <TextH4 color="darkGray" weight="regular" style={[styles.text, isError && styles.errorText]}>
        {text}
      </TextH4>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    margin: 8,
    padding: 8,
    borderRadius: 4,
    backgroundColor: colors.white,
    ...shadows.getShadow(1, 2, 0.3, colors.iconGray),
  },
  errorCard: { backgroundColor: '#FDF2F3' },
  bar: { width: 4, borderRadius: 4 },
  errorBar: { backgroundColor: RED_COLOR },
  icon: { alignSelf: 'center', marginLeft: 16, marginRight: 8 },
  text: { flex: 1, margin: 8 },
  errorText: { marginVertical: 0 },
});
