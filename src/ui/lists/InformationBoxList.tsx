import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { TextH3, TileHeader } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';

const BULLET = '  •  ';

interface InformationBoxListProps {
  header: string;
  items?: readonly string[];
  /** For the box and every text in it. */
  style?: StyleProp<ViewStyle>;
  boxStyle?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<TextStyle>;
  itemsStyle?: StyleProp<TextStyle>;
}

export function InformationBoxList({
  header,
  items = [],
  style,
  boxStyle,
  headerStyle,
  itemsStyle,
}: InformationBoxListProps) {
  const itemStyle = [styles.item, style, itemsStyle];
  return (
    <View style={[styles.box, style, boxStyle]}>
      <TextH3 role="heading" color="blackLogo" style={[styles.header, style, headerStyle]}>
        {header}
      </TextH3>
      {items.map((item) => (
        <View key={item} style={styles.row}>
          <TileHeader style={[itemStyle, styles.bullet]}>{BULLET}</TileHeader>
          <TileHeader style={itemStyle}>{item}</TileHeader>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: '100%',
    marginBottom: 16,
    paddingVertical: 16,
    paddingHorizontal: 20,
    borderRadius: 8,
    backgroundColor: colors.powderGreen,
  },
  header: { marginVertical: 5, fontSize: 14 },
  row: { flexDirection: 'row', paddingRight: 32 },
  bullet: { flexShrink: 0 },
  item: { flexShrink: 1, marginVertical: 5, fontSize: 14, lineHeight: 24, color: colors.seaGreen2 },
});
