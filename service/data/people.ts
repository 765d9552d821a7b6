import type { Random } from './random';

const firstNames =
  'Ada Alina Amir Anton Bea Carla Chidi Dana Dmitri Elena Emeka Erik Fatima Felix Gita Hana Hugo Ines Ivan Jonas Kaia Kenji Lara Leo Lin Maja Marco Mei Mila Nadia Nils Noor Olga Omar Pavel Priya Rafael Rosa Sami Sofia Tariq Theo Uma Vera Viktor Wen Yara Yusuf Zoe'.split(
    ' ',
  );
const lastNames =
  'Abara Alvarez Andersen Baran Becker Brandt Castell Chen Cordova Dahl Demir Duarte Eriksen Farouk Ferrante Fischer Grant Haddad Hansen Ito Ivanova Jansen Kaur Keller Kim Kovac Lang Lindqvist Marin Mensah Moreau Nakata Novak Okoye Olsen Orlov Park Petrov Quist Rahman Reyes Rossi Sato Silva Sokolov Tanaka Torres Vance Weber Yilmaz'.split(
    ' ',
  );

export const fullName = (random: Random) => `${random.pick(firstNames)} ${random.pick(lastNames)}`;
