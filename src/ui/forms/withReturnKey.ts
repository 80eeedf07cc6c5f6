import type { TextInputProps } from 'react-native';
import { i18nService } from '@/core/i18n/i18nService';

/** An iPhone's digits have no such key. React Native lays one over them, in English unless it is told the word. */
export function withReturnKey(key: TextInputProps['returnKeyType']): TextInputProps {
  const hasWord = key === 'done' || key === 'next';
  return {
    returnKeyType: key,
    inputAccessoryViewButtonLabel: hasWord ? i18nService.t(`common.${key}`) : undefined,
  };
}
