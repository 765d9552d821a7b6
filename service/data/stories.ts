import { RouteNames } from '@/core/routes';

type Slide = {
  text: string;
  action?:
    { label: string; link: string } | { label: string; route: string; params?: Record<string, unknown> };
};

const coinPage = (coinKey: string) => ({
  route: RouteNames.COIN_DETAIL_STACK,
  params: { screen: RouteNames.COIN_DETAIL__MAIN, params: { coinKey } },
});

/** The stories at the top of the home screen. */
export const stories: { name: string; slides: Slide[] }[] = [
  {
    name: 'Welcome',
    slides: [
      { text: 'The whole market in your pocket, live' },
      { text: 'Star a coin to follow it on your watchlist' },
      {
        text: 'Begin with the coin that began it all',
        action: { label: 'Open Bitcoin', ...coinPage('bitcoin') },
      },
    ],
  },
  {
    name: 'Unlocks',
    slides: [
      { text: 'New tokens come every day: know the dates' },
      { text: 'Sui releases tokens every month', action: { label: 'See the coin', ...coinPage('sui') } },
    ],
  },
  {
    name: 'Drop Hunting',
    slides: [
      { text: 'New projects thank their first users with tokens' },
      {
        text: 'Starknet has tasks for you: see what they take',
        action: {
          label: 'See the tasks',
          route: RouteNames.DROP_HUNTING_STACK,
          params: { screen: RouteNames.DROP_HUNTING__DETAIL, params: { key: 'starknet-activity' } },
        },
      },
    ],
  },
  {
    name: 'Earn Hub',
    slides: [
      { text: 'One small task a day, one reward a day' },
      {
        text: 'Seven days in a row bring the largest reward',
        action: { label: 'Claim today', route: RouteNames.EARN_HUB_STACK },
      },
    ],
  },
  {
    name: 'Fundraising',
    slides: [
      { text: 'Who pays for the projects of tomorrow?' },
      {
        text: 'Look at the investors before you look at the price',
        action: { label: 'Arbitrum', ...coinPage('arbitrum') },
      },
    ],
  },
  {
    name: 'Safety',
    slides: [
      { text: 'Nobody who means well asks for your seed phrase' },
      {
        text: 'Ten minutes of reading that can save your savings',
        action: { label: 'Read the guide', link: 'https://guides.ovalix.example/safety' },
      },
    ],
  },
  {
    name: 'Meme season',
    slides: [
      { text: 'Dogs, frogs and cats: have fun, take care' },
      {
        text: 'The first of them all is still here',
        action: { label: 'Open Dogecoin', ...coinPage('dogecoin') },
      },
    ],
  },
];
