import { ERROR_SCREEN } from './ERROR_SCREEN.en';

export const en = { ERROR_SCREEN };
