import type { TextInputProps } from 'react-native';
import { i18nService } from '@/core/i18n/i18nService';

/** An iPhone's number pad has no return key. React Native adds one above it, in English unless it gets a label. */
export function withReturnKey(key: TextInputProps['returnKeyType']): TextInputProps {
  const hasWord = key === 'done' || key === 'next';
  return {
    returnKeyType: key,
    inputAccessoryViewButtonLabel: hasWord ? i18nService.t(`common.${key}`) : undefined,
  };
}
