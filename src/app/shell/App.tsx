import { Text, View } from 'react-native';
import { isIos } from '@/core/configuration/operatingSystem';

export function App() {
  return (
    <View>
      <Text>{isIos() ? 'iOS' : 'Android'}</Text>
    </View>
  );
}
