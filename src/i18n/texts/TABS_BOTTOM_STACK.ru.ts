import type { TABS_BOTTOM_STACK as English } from './TABS_BOTTOM_STACK.en';
import type { Translated } from './Translated';

export const TABS_BOTTOM_STACK: Translated<typeof English> = {
  TABS: { home: 'Главная', coins: 'Монеты', portfolio: 'Портфель', watchlist: 'Избранное' },
  CENTER_MENU: {
    token_sale: { title: 'Продажа токенов', subTitle: 'Прошедшие и предстоящие IDO, ICO и IEO' },
    funding_rounds: { title: 'Раунды финансирования', subTitle: 'Свежие венчурные инвестиции в крипту' },
    alerts: { title: 'Оповещения', subTitle: 'Создавайте ценовые оповещения и управляйте ими ' },
    earn: { title: 'Заработок', subTitle: 'Собирайте звездолёты и получайте награды' },
    content_center: { title: 'Аналитика и новости', subTitle: 'Аналитика, отчёты, новости, медиа' },
    funds: { title: 'Фонды', subTitle: 'Криптопортфели венчурных фондов и инвесторов' },
    token_unlock: { title: 'Разблокировки токенов', subTitle: 'Календарь разблокировок и графики вестинга' },
    drop_hunting: { title: 'Дропхантинг', subTitle: 'Потенциальные аирдропы и активности' },
    launchpads: { title: 'Лаунчпады', subTitle: 'Платформы IDO/IEO/ICO' },
    launchpools: { title: 'Лаунчпулы', subTitle: 'Активные, прошедшие и предстоящие лаунчпулы' },
    node_sale: { title: 'Продажи нод', subTitle: 'Активные, прошедшие и предстоящие продажи нод' },
  },
};
