import type { COMMON_COMPONENTS as English } from './COMMON_COMPONENTS.en';
import type { Translated } from './Translated';

export const COMMON_COMPONENTS: Translated<typeof English> = {
  PICKER_MODAL: { 'btn.save': 'Сохранить', 'btn.cancel': 'Отмена' },
  DATE_PICKER: { 'btn.save': 'Сохранить', 'btn.cancel': 'Отмена' },
};
