import type { Translated } from './Translated';
import type { ERROR_SCREEN as English } from './ERROR_SCREEN.en';

export const ERROR_SCREEN: Translated<typeof English> = {
  something_went_wrong: 'Что-то пошло не так',
  this_is_embarrassing: 'Нам очень неловко. Не волнуйтесь, мы уже работаем над этим.',
  'btn.refresh_app': 'Перезапустить приложение',
};
