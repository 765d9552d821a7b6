import {
  useGetRCoinsFilters,
  useGetRGainersFilters,
  useGetRLosersFilters,
  useGetRNewATHFilters,
  useGetRNewATLFilters,
} from '@/core/store';

import { allCoins, gainers, losers, newATH, newATL } from './modes';
import { ModeTab } from './ModeTab';

export const AllCoins = () => <ModeTab {...allCoins} filter={useGetRCoinsFilters()} />;
export const Gainers = () => <ModeTab {...gainers} filter={useGetRGainersFilters()} />;
export const Losers = () => <ModeTab {...losers} filter={useGetRLosersFilters()} />;
export const NewATH = () => <ModeTab {...newATH} filter={useGetRNewATHFilters()} />;
export const NewATL = () => <ModeTab {...newATL} filter={useGetRNewATLFilters()} />;
