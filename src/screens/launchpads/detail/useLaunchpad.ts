import { CoinsController } from '@/controllers/CoinsController';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { DedupingIntervals } from '@/core/constants';
import { coinLifeCyclesForRequest } from '@/core/enums';
import type { Loaded } from '@/hooks/loaded';
import { useLoaded } from '@/hooks/useLoaded';

import { listSales, type LaunchpadSales } from './launchpadSales';

/** A launchpad, and what it sold. Without a key there is nothing to ask for. */
export function useLaunchpad(key: string | undefined) {
  const mainController = useController(MainController);
  const coinsController = useController(CoinsController);

  const platformData = useLoaded(key ? ['ido-platforms/by-key', key] : undefined, async () => {
    const platform = await mainController.fetchIdoPlatformByKey({ key: key ?? '' });
    if (!platform) throw new Error(`There is no launchpad ${key}`);
    return platform;
  });
  const projectsFundingTracker = useLoaded(
    key ? ['ido-platforms/projects-funding', key] : undefined,
    async () => {
      const { data = [] } = await coinsController.launchpadProjectsFundingTracker({ key: key ?? '' });
      return data;
    },
  );

  const rounds = useLoaded('coins/crowdsales', () => coinsController.getCoinsCrowdSales());
  const id = platformData.data?.id;
  const coins = useLoaded(
    id === undefined ? undefined : ['coins/v2', id],
    () => coinsController.fetchCoinsV2({ idoPlatformIds: id, lifeCycle: coinLifeCyclesForRequest }),
    { keepFor: DedupingIntervals.SHORT },
  );
  // By this request the service counts who looks at sales; its reply isn't used.
  useLoaded(id === undefined ? undefined : 'coins/crowdsales/values', () =>
    coinsController.getCoinsCrowdSaleValues(),
  );

  const sales =
    platformData.data && coins.data && rounds.data
      ? listSales(platformData.data.key, coins.data, rounds.data)
      : undefined;
  // The coins can only be asked for by the launchpad's id.
  const isHopeless = !key || (platformData.data && id === undefined);
  return {
    // Without a key the page fails like that of an unknown launchpad.
    platformData: key ? platformData : { ...platformData, isFailed: true },
    projectsFundingTracker,
    crowdSaleData: join(sales, [platformData, rounds, coins], isHopeless),
  };
}

/** What is made of several replies: it has failed when one of them has, and asks anew for those that are missing. */
function join(
  data: LaunchpadSales | undefined,
  parts: readonly Loaded<unknown>[],
  isHopeless = false,
): Loaded<LaunchpadSales> {
  const isFailed = isHopeless || parts.some((part) => part.isFailed);
  const refresh = async () => {
    const missing = parts.filter((part) => part.isFailed);
    await Promise.all((missing.length ? missing : parts).map((part) => part.refresh()));
  };
  return {
    data,
    isLoading: !data && !isFailed,
    isFailed,
    isRefreshing: parts.some(({ isRefreshing }) => isRefreshing),
    refresh,
  };
}
