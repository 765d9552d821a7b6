import { NotBuiltYet } from '@/components/layout/NotBuiltYet';

export default function CoinDetailVestingScheduleFullScreen() {
  return <NotBuiltYet />;
}
