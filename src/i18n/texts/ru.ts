import type { Translated } from './Translated';
import type { en } from './en';
import { ERROR_SCREEN } from './ERROR_SCREEN.ru';

export const ru: Translated<typeof en> = { ERROR_SCREEN };
