import { CoinDetailController } from '@/controllers/CoinDetailController';
import { useController } from '@/controllers/useController';
import { EnumCoinDetailRestApiTabs } from '@/core/enums';
import { useLoaded } from '@/hooks/useLoaded';

import { useCoinDetail } from '../CoinDetailContext';

/** The people behind the coin, loaded once for its overview and its own tab. */
export function useTeam() {
  const controller = useController(CoinDetailController);
  const { key = '', data } = useCoinDetail();
  const hasTeam = data?.tabs?.includes(EnumCoinDetailRestApiTabs.team);

  return useLoaded(key && hasTeam ? ['team', key] : undefined, () => controller.getTeamByCoinKey(key));
}
