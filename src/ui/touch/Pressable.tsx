import type { ComponentProps } from 'react';
import { Pressable as BarePressable } from 'react-native';
import { useWhileOpen } from '@/ui/navigation/useWhileOpen';

/** For what saves, sends or opens something: React Native's own, but a closing or covered screen takes no press. */
export function Pressable({ onPress, ...rest }: ComponentProps<typeof BarePressable>) {
  const whileOpen = useWhileOpen();
  return <BarePressable {...rest} onPress={onPress && whileOpen(onPress)} />;
}
