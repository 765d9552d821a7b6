import { FundsController } from '@/controllers/FundsController';
import { useController } from '@/controllers/useController';
import type { TFundDetail } from '@/core/records';
import { useLoaded } from '@/hooks/useLoaded';

/** What the first page of a fund tells besides the fund itself. `refresh` asks for all of it again. */
export function useFundOverview({ id, slug }: TFundDetail) {
  const controller = useController(FundsController);
  const rounds = useLoaded(['fund-rounds', slug], () => controller.getFundDetailRecentFundingRounds(slug));
  const mostViewed = useLoaded('funds-by-views', () => controller.getCoinFundsTrendingByViews());
  const news = useLoaded(['fund-news', slug], async () => (await controller.getNews(slug)).data);
  const social = useLoaded(['fund-social', id], () => controller.getFundDetailSocialActivity(id));

  const refresh = () => [rounds, mostViewed, news, social].forEach((part) => part.refresh());
  return { rounds, mostViewed, news, social, refresh };
}
