import { CoinDetailController } from '@/controllers/CoinDetailController';
import { useController } from '@/controllers/useController';
import { isMissing } from '@/hooks/loaded';
import { useLoaded } from '@/hooks/useLoaded';

/**
 * What the service tells about one coin, asked for side by side. What fails beside the coin is missing in its block only.
 * Without a key nothing is asked for.
 */
export function useCoinRecords(key: string | undefined) {
  const controller = useController(CoinDetailController);
  const coin = useRecord('coin', key, (known) => controller.getCoinDetail(known));
  const investorsList = useRecord('coin-investors', key, (known) => controller.getInvestors(known));
  const fundRounds = useRecord('coin-rounds', key, (known) => controller.getFundingRounds(known));
  const launchpool = useRecord('coin-launchpools', key, (known) => controller.getLaunchpools(known));
  const nodeSales = useRecord('coin-node-sales', key, (known) => controller.getNodeSales(known));
  const priceStatistics = useRecord('coin-prices', key, (known) => controller.getPriceStatistics(known));
  const volumeChart = useRecord('coin-volume', key, (known) => controller.get24VolumeChart(known));
  const rounds = [fundRounds, launchpool, nodeSales];
  const records = [coin, investorsList, ...rounds, priceStatistics, volumeChart];

  return {
    coin,
    missing: {
      investors: isMissing(investorsList),
      rounds: rounds.some(isMissing),
      prices: isMissing(priceStatistics),
    },
    areRoundsLoading: rounds.some(({ isLoading }) => isLoading),
    parts: {
      investorsList: investorsList.data,
      fundRounds: fundRounds.data,
      launchpool: launchpool.data,
      nodeSales: nodeSales.data,
      priceStatistics: priceStatistics.data,
      volumeChart: volumeChart.data,
    },
    refresh: async () => void (await Promise.all(records.map((record) => record.refresh()))),
    /** Asks again only for what has failed or grown old. */
    renew: () => records.forEach((record) => record.renew()),
  };
}

/** Prices are in it: whoever was away for longer than a glance gets new ones. */
const FRESH = { keepFor: 5000 };

const useRecord = <Reply>(name: string, key: string | undefined, load: (key: string) => Promise<Reply>) =>
  useLoaded(key ? [name, key] : undefined, () => load(key ?? ''), FRESH);
