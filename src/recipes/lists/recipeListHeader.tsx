import type { StackNavigationOptions } from '@react-navigation/stack';
import { BackButton, backHeader, type StackScreen } from '@/ui/headers/backHeader';
import { colors } from '@/ui/theme/colors';

/** The header of the lists that open inside the recipes tab. */
export function recipeListHeader(screen: StackScreen, title: string): StackNavigationOptions {
  return {
    ...backHeader(screen, title, 'regular'),
    headerLeft: () => (
      <BackButton color={colors.regentGray} onPress={() => screen.navigation.pop()} />
    ),
  };
}
