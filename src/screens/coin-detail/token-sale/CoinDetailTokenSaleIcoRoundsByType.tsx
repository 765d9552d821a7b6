import { NotBuiltYet } from '@/components/layout/NotBuiltYet';

export default function CoinDetailTokenSaleIcoRoundsByType() {
  return <NotBuiltYet />;
}
