import type { ERROR_SCREEN as English } from './ERROR_SCREEN.en';
import type { Translated } from './Translated';

export const ERROR_SCREEN: Translated<typeof English> = {
  something_went_wrong: 'Ой, что-то пошло не так',
  this_is_embarrassing: 'Нам очень неловко. Не волнуйтесь, мы уже работаем над этим.',
  part_is_missing: 'Эту часть приложения не удалось загрузить. Проверьте соединение и попробуйте снова.',
  'alert.title': 'Ошибка',
  signed_out: 'Нужно войти снова',
  session_has_ended: 'Сеанс завершён. Войдите снова, чтобы увидеть свои данные.',
  'btn.sign_in': 'Войти',
  'btn.not_now': 'Не сейчас',
  'btn.refresh_app': 'Перезапустить',
  'btn.try_again': 'Попробовать снова',
};
