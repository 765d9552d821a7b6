import { RewardFCFSType, RewardQuestType, RewardQuestTypeLimit, RewardRaffleType } from '@/core/enums';
import type { TShopItem } from '@/core/records';

import { exchanges, slugOf } from './catalogue';

/** What the points of the Earn hub buy. */

type Words = { en: string; ru: string };

export const isRussian = (lang: string | undefined) => lang === 'ru';
export const wordsIn = (lang: string | undefined, words: Words) => words[isRussian(lang) ? 'ru' : 'en'];

export type Reward = Pick<TShopItem, 'slug' | 'amount' | 'questType' | 'questData' | 'rewardType'> & {
  id: number;
  title: Words;
  description: Words;
  picture: 'ticket' | 'gift' | 'gem' | 'coins';
  rewardData?: Omit<NonNullable<TShopItem['rewardData']>, 'name'> & { name?: Words };
  coinKey?: string;
  network?: string;
  /** How many codes there were; none for raffles. */
  codes?: number;
  /** What a person gets is an address instead of a code. */
  isLink?: boolean;
  /** In days from the start of the service, so that there is always something running and something over. */
  from: number;
  until?: number;
};

type Draft = Omit<Reward, 'id'>;

const FIRST_COME = { questType: RewardQuestType.FCFS, questData: { type: RewardQuestTypeLimit.LIMITED } };
const RAFFLE = { questType: RewardQuestType.LOTTERY };
const { CUSTOM, TOKEN } = RewardFCFSType;

const partner = (name: string) => ({
  hyperlink: `https://${slugOf(name)}.example/`,
  hyperlinkName: name,
});

const feeVouchers: Draft[] = exchanges.slice(0, 10).map(({ name }, index) => {
  const percent = 10 + (index % 4) * 5;
  return {
    ...FIRST_COME,
    slug: `${slugOf(name)}-fee-voucher`,
    title: { en: `${percent}% off trading fees at ${name}`, ru: `Скидка ${percent}% на комиссии ${name}` },
    description: {
      en: `<p>Trade a month at <b>${name}</b> and pay ${percent}% less in fees. The code works for new and for old accounts.</p>`,
      ru: `<p>Месяц торговли на <b>${name}</b> с комиссией на ${percent}% ниже. Код действует и для новых, и для старых аккаунтов.</p>`,
    },
    picture: 'ticket',
    amount: 40 + index * 15,
    rewardType: CUSTOM,
    rewardData: { ...partner(name), name: { en: `-${percent}% fees`, ru: `-${percent}% комиссии` } },
    codes: index % 4 === 3 ? 0 : 12 + index * 7,
    from: -9 - index * 4,
    until: index % 5 === 4 ? -1 : undefined,
  };
});

const pools: [coinKey: string, name: string, tokensAmount: number, network?: string][] = [
  ['arbitrum', 'Arbitrum', 5000, 'arbitrum'],
  ['sui', 'Sui', 1200, 'sui'],
  ['toncoin', 'Toncoin', 900, 'ton'],
  ['solana', 'Solana', 30, 'solana'],
  ['chainlink', 'Chainlink', 250, 'ethereum'],
  ['avalanche', 'Avalanche', 150, 'avalanche'],
  ['optimism', 'Optimism', 3000, 'optimism'],
  ['dogecoin', 'Dogecoin', 20_000],
];

const tokenRaffles: Draft[] = pools.map(([coinKey, name, tokensAmount, network], index) => ({
  ...RAFFLE,
  slug: `${coinKey}-raffle`,
  title: { en: `${name} raffle`, ru: `Розыгрыш ${name}` },
  description: {
    en: `<p>Buy a ticket, wait for the draw, and share the pool with the other winners. Every ticket has the same chance, and the tokens reach your wallet within three days after the draw.</p>`,
    ru: `<p>Купите билет, дождитесь розыгрыша и разделите фонд с другими победителями. Шансы у всех билетов равны, а токены придут на ваш кошелёк в течение трёх дней.</p>`,
  },
  picture: 'coins',
  amount: 25 + index * 10,
  rewardType: RewardRaffleType.TOKEN,
  rewardData: { tokensAmount, winnersAmount: 10 + index * 5 },
  coinKey,
  network,
  from: -3 - index * 5,
  until: index < 5 ? 2 + index * 3 : -4 * (index - 4),
}));

const nftRaffles: Draft[] = ['Night Owls', 'Paper Rockets', 'Quiet Planets'].map((name, index) => ({
  ...RAFFLE,
  slug: `${slugOf(name)}-nft`,
  title: { en: `${name}: an NFT for your wall`, ru: `${name}: NFT на вашу стену` },
  description: {
    en: `<p>A series drawn for this hub and sold nowhere else.</p>`,
    ru: `<p>Серия, нарисованная для этого раздела. Больше её нигде нет.</p>`,
  },
  picture: 'gem',
  amount: 90 + index * 60,
  rewardType: RewardRaffleType.NFT,
  rewardData: { nftAmount: 20 + index * 10, winnersAmount: 20 + index * 10, ...partner(name) },
  network: index ? 'polygon' : 'ethereum',
  from: -6 - index * 9,
  until: index === 2 ? undefined : 6 + index * 8,
}));

const others: Draft[] = [
  {
    ...FIRST_COME,
    slug: 'hardware-wallet-discount',
    title: { en: '$25 off a hardware wallet', ru: 'Скидка $25 на аппаратный кошелёк' },
    description: {
      en: '<p>Keys belong <b>off</b> the internet.</p>',
      ru: '<p>Ключам место <b>вне</b> интернета.</p>',
    },
    picture: 'gift',
    amount: 60,
    rewardType: CUSTOM,
    rewardData: { ...partner('Coldbox'), name: { en: '$25 off', ru: '-$25' } },
    codes: 18,
    from: -1,
  },
  {
    ...FIRST_COME,
    slug: 'five-dollars-in-usdc',
    title: { en: '5 USDC for your first steps', ru: '5 USDC на первые шаги' },
    description: {
      en: '<p>Enough to try a swap, a bridge and a pool without risking your own money. Follow the link, enter an address, and the coins are yours in a minute.</p>',
      ru: '<p>Хватит, чтобы попробовать обмен, мост и пул, не рискуя своими деньгами. Перейдите по ссылке, укажите адрес, и монеты придут через минуту.</p>',
    },
    picture: 'coins',
    amount: 120,
    rewardType: TOKEN,
    rewardData: { tokensAmount: 500 },
    coinKey: 'usdcoin',
    network: 'base',
    codes: 64,
    isLink: true,
    from: -2,
    until: 20,
  },
  {
    ...FIRST_COME,
    questData: { type: RewardQuestTypeLimit.UNLIMITED },
    slug: 'safety-course',
    title: { en: 'Course: ten rules of a safe wallet', ru: 'Курс: десять правил безопасного кошелька' },
    description: {
      en: '<p>Ten short lessons with a small test after each. Whoever passes all of them gets a certificate, and sleeps better.</p>',
      ru: '<p>Десять коротких уроков с небольшим тестом после каждого. Кто пройдёт все, получит сертификат и спокойный сон.</p>',
    },
    picture: 'gift',
    amount: 15,
    rewardType: CUSTOM,
    rewardData: { ...partner('Wallet School'), name: { en: 'Free course', ru: 'Бесплатный курс' } },
    codes: 1000,
    isLink: true,
    from: -4,
  },
  {
    ...FIRST_COME,
    questData: { type: RewardQuestTypeLimit.UNLIMITED },
    slug: 'rocket-stickers',
    title: { en: 'Rocket stickers for your messenger', ru: 'Стикеры с ракетой для мессенджера' },
    description: {
      en: '<p>Twenty-four moods of one small rocket.</p>',
      ru: '<p>Двадцать четыре настроения одной маленькой ракеты.</p>',
    },
    picture: 'ticket',
    amount: 10,
    rewardType: CUSTOM,
    rewardData: { name: { en: '24 stickers', ru: '24 стикера' } },
    codes: 5000,
    from: -3,
  },
  {
    ...FIRST_COME,
    slug: 'chart-tool-month',
    title: { en: 'A month of Plotwise Pro', ru: 'Месяц Plotwise Pro' },
    description: {
      en: '<p>Alerts on indicators, unlimited layouts, and no advertising for 30 days.</p>',
      ru: '<p>Оповещения по индикаторам, любое число раскладок и 30 дней без рекламы.</p>',
    },
    picture: 'ticket',
    amount: 150,
    rewardType: CUSTOM,
    rewardData: { ...partner('Plotwise'), name: { en: '30 days free', ru: '30 дней бесплатно' } },
    codes: 9,
    from: -5,
    until: 12,
  },
  {
    ...FIRST_COME,
    slug: 'tax-report',
    title: { en: 'Tax report for up to 500 trades', ru: 'Налоговый отчёт до 500 сделок' },
    description: {
      en: '<p>Connect your wallets, press one button, and hand the file to your accountant.</p>',
      ru: '<p>Подключите кошельки, нажмите одну кнопку и передайте файл бухгалтеру.</p>',
    },
    picture: 'ticket',
    amount: 260,
    rewardType: CUSTOM,
    rewardData: { ...partner('Ledgerly'), name: { en: 'One report', ru: 'Один отчёт' } },
    codes: 31,
    from: -8,
  },
  {
    ...FIRST_COME,
    slug: 'conference-ticket',
    title: { en: 'Ticket to the Open Ledger Days', ru: 'Билет на Open Ledger Days' },
    description: {
      en: '<p>Two days, three stages, eighty speakers. The ticket is in your name: please take it only if you can come.</p>',
      ru: '<p>Два дня, три сцены, восемьдесят докладчиков. Билет именной: берите его, только если сможете прийти.</p>',
    },
    picture: 'ticket',
    amount: 900,
    rewardType: CUSTOM,
    rewardData: { ...partner('Open Ledger Days'), name: { en: 'Day pass', ru: 'Билет на день' } },
    codes: 4,
    from: -12,
    until: 30,
  },
  {
    ...FIRST_COME,
    slug: 'founders-badge',
    title: { en: 'Founders’ badge', ru: 'Значок основателей' },
    description: {
      en: '<p>Only a hundred were made, and all of them have found a home.</p>',
      ru: '<p>Их сделали всего сто, и все уже нашли хозяев.</p>',
    },
    picture: 'gem',
    amount: 50,
    rewardType: RewardFCFSType.NFT,
    network: 'polygon',
    codes: 0,
    from: -60,
  },
];

/** Newest first. */
export const rewards: readonly Reward[] = [...others, ...tokenRaffles, ...nftRaffles, ...feeVouchers]
  .sort((one, other) => other.from - one.from)
  .map((reward, index, { length }) => ({ ...reward, id: length - index }));

const bySlug = new Map(rewards.map((reward) => [reward.slug, reward]));
export const findReward = (slug: string) => bySlug.get(slug);

const DAY = 24 * 60 * 60 * 1000;
/** Campaigns begin and end in the evening. */
const START = Math.floor(Date.now() / DAY) * DAY + 18 * 60 * 60 * 1000;

export const momentOf = (day: number) => START + day * DAY;
export const isOver = ({ until }: Reward, now = Date.now()) => until !== undefined && momentOf(until) <= now;

/** What brings points besides the bonus of the day. */
export const missions = {
  welcome: {
    title: { en: 'Create an account', ru: 'Создать аккаунт' },
    description: {
      en: '<p>Welcome aboard! Here is something to begin with.</p>',
      ru: '<p>Добро пожаловать! Вот вам немного для начала.</p>',
    },
    sum: 50,
  },
  watchlist: {
    title: { en: 'Star five coins', ru: 'Отметить пять монет' },
    description: {
      en: '<p>Add <b>five coins</b> to a watchlist, so that the home screen knows what interests you.</p>',
      ru: '<p>Добавьте <b>пять монет</b> в список, чтобы главный экран знал, что вам интересно.</p>',
    },
    sum: 30,
  },
  friend: {
    title: { en: 'Bring a friend', ru: 'Пригласить друга' },
    description: {
      en: '<p>A friend has joined with your link. Both of you get the same: the friend on the first day, and you as soon as the friend has come back on a second one.</p>',
      ru: '<p>Друг пришёл по вашей ссылке. Вы оба получаете поровну: друг в первый день, а вы, как только он вернётся во второй.</p>',
    },
    sum: 100,
  },
  quiz: {
    title: { en: 'Weekly quiz', ru: 'Еженедельная викторина' },
    description: { en: '<p>Seven right answers of ten.</p>', ru: '<p>Семь верных ответов из десяти.</p>' },
    sum: 45,
  },
} satisfies Record<string, { title: Words; description: Words; sum: number }>;

export type MissionName = keyof typeof missions;
