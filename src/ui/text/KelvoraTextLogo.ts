import styled from 'styled-components/native';
import { BrandWordmark } from './BrandWordmark';

/** The wordmark inside a sentence. */
export const KelvoraTextLogo = styled(BrandWordmark)``;
