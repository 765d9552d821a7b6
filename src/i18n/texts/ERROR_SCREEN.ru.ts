import type { ERROR_SCREEN as English } from './ERROR_SCREEN.en';
import type { Translated } from './Translated';

export const ERROR_SCREEN: Translated<typeof English> = {
  something_went_wrong: 'Ой, что-то пошло не так',
  this_is_embarrassing: 'Нам очень неловко. Не волнуйтесь, мы уже работаем над этим.',
  'btn.refresh_app': 'Перезапустить',
};
