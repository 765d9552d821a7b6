import type { ONBOARDING_WELCOME as English } from './ONBOARDING_WELCOME.en';
import type { Translated } from './Translated';

export const ONBOARDING_WELCOME: Translated<typeof English> = {
  skip: 'Пропустить',
  or_continue_with: 'Продолжить через',
  or: 'Или',
  continue_with_email: 'Продолжить по эл. почте',
  terms_of_service_label: 'Продолжая, вы принимаете',
  terms_of_service: 'Условия использования',
  carousel: {
    slide1: {
      title: 'Ovalix — экосистема аналитики',
      text: 'Раунды финансирования, портфели фондов, разблокировки, продажи токенов и дропхантинг в одном месте',
    },
    slide2: { title: 'Ovalix — экосистема аналитики', text: 'Сохраняйте избранное, портфель и оповещения' },
    slide3: {
      title: 'Ovalix — экосистема аналитики',
      text: 'Персональные рекомендации и рыночная аналитика',
    },
  },
};
