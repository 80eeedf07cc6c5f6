import { environmentConfig } from './environmentConfig';

export const sellerTaxAccount = environmentConfig.getVariable('SELLER_TAX_ACCOUNT') ?? '';
