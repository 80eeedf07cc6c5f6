import { useState } from 'react';
import styled from 'styled-components/native';
import { NotLoaded } from '@/ui/failure/NotLoaded';
import { colors } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { Spacing } from '@/ui/theme/spacing';

/** Has only a minimum size: the text after a failed load may need more room. */
const Frame = styled.View`
  align-items: center;
  align-self: flex-start;
  justify-content: center;
  min-width: ${Spacing.FortyTwo}px;
  min-height: ${Spacing.FortyTwo}px;
  margin-top: ${Spacing.Two}px;
  border: 1px solid ${colors.light20};
  border-radius: ${Radius.xs}px;
`;

const Code = styled.Image`
  width: ${Spacing.Forty}px;
  height: ${Spacing.Forty}px;
`;

/** The QR code that a store scans from the phone's screen. */
export function QRCode({ address, name }: { address: string; name: string }) {
  const [hasFailed, setHasFailed] = useState(false);
  const [cache, setCache] = useState<'default' | 'reload'>('default');

  const retry = () => {
    // Bypass the cache: the phone may have stored what came instead of the picture.
    setCache('reload');
    setHasFailed(false);
  };

  return (
    <Frame>
      {hasFailed ? (
        <NotLoaded onRetry={retry} />
      ) : (
        <Code
          source={{ uri: address, cache }}
          onError={() => setHasFailed(true)}
          // Few scanners read a white code on black.
          accessibilityIgnoresInvertColors
          accessible
          accessibilityLabel={name}
        />
      )}
    </Frame>
  );
}
