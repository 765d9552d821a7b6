import type { ValueOf } from './valueOf';

export const UserRole = {
  user: 'user',
  'super-manager': 'super-manager',
  developer: 'developer',
  translator: 'translator',
} as const;
export type UserRole = ValueOf<typeof UserRole>;

export const EnumPickerModes = {
  date: 'date',
  time: 'time',
  datetime: 'datetime',
  countdown: 'countdown',
} as const;
export type EnumPickerModes = ValueOf<typeof EnumPickerModes>;
