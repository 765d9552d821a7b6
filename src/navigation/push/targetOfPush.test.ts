import { targetOfPush } from './targetOfPush';

test.each<[Record<string, string>, object | undefined]>([
  [
    { type: 'coinDetailVesting', coinKey: 'bitcoin' },
    {
      stack: 'COIN_DETAIL_STACK',
      screen: 'COIN_DETAIL__MAIN',
      params: { coinKey: 'bitcoin', initialTab: 'COIN_DETAIL__TAB_VESTING' },
    },
  ],
  [{ type: 'priceAlert' }, undefined],
  [
    { type: 'gamificationDaily' },
    { stack: 'EARN_HUB_STACK', screen: 'EARN_HUB__MAIN', params: { screen: 'EARN_HUB__TAB_EARN' } },
  ],
  [
    { type: 'content_news_detail', urlId: '7' },
    { stack: 'CONTENT_CENTER_STACK', screen: 'CONTENT_CENTER__NEWS_DETAIL', params: { urlId: '7' } },
  ],
  [
    { type: 'dropHuntingDetail', activityKey: 'starknet-activity' },
    { stack: 'DROP_HUNTING_STACK', screen: 'DROP_HUNTING__DETAIL', params: { key: 'starknet-activity' } },
  ],
  [{ type: 'content_article_detail' }, undefined],
  [{ type: 'somethingNew', coinKey: 'bitcoin' }, undefined],
])('%j', (data, target) => {
  expect(targetOfPush(data)).toEqual(target);
});
