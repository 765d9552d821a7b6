import { SaleTabs } from '../SaleTabs';
import { TokenSalesListTab } from './TokenSalesListTab';

/** Who sells tokens to everybody: soon, now and before. */
export const TokenSalesList = () => <SaleTabs list="TOKEN_SALES__LIST" component={TokenSalesListTab} />;
