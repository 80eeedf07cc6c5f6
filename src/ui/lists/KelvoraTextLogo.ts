import styled from 'styled-components/native';
import { BrandWordmark } from '@/ui/text/BrandWordmark';

/** The wordmark inside a sentence. */
export const KelvoraTextLogo = styled(BrandWordmark)``;
