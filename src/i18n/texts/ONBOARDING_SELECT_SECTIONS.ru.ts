import type { ONBOARDING_SELECT_SECTIONS as English } from './ONBOARDING_SELECT_SECTIONS.en';
import type { Translated } from './Translated';

export const ONBOARDING_SELECT_SECTIONS: Translated<typeof English> = {
  back: 'Назад',
  skip: 'Пропустить',
  title: 'Выберите, за чем хотите следить',
  text: 'Мы выделим самые важные для вас разделы и аналитику.',
  next: 'Далее',
  sections: {
    drop_hunting: {
      title: 'Дропхантинг',
      text: 'Находите актуальные дропы, квесты и кампании перед листингом',
    },
    funding_rounds: {
      title: 'Раунды финансирования',
      text: 'Смотрите, куда инвестируют фонды: раунды, оценки и топовые инвесторы',
    },
    token_unlocks: { title: 'Разблокировки токенов', text: 'Следите за календарём разблокировок токенов' },
    token_sales: {
      title: 'Продажи токенов и лаунчпады',
      text: 'Следите за новыми продажами токенов и результатами запусков на лучших платформах',
    },
    funds: { title: 'Фонды', text: 'Главное о популярных венчурных фондах и портфелях инвесторов' },
  },
};
