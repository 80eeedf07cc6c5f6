import type { ComponentProps } from 'react';
import { Pressable as BarePressable } from 'react-native';
import { useWhileOpen } from '@/ui/navigation/useWhileOpen';

/**
 * React Native's `Pressable`, but it takes no press while its screen closes or is covered.
 * For what saves, sends or opens something.
 */
export function Pressable({ onPress, ...rest }: ComponentProps<typeof BarePressable>) {
  const whileOpen = useWhileOpen();
  return <BarePressable {...rest} onPress={onPress && whileOpen(onPress)} />;
}
