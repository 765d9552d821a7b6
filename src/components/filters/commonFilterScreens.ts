import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';

import type { EnumConditions } from '@/core/enums';
import { RouteNames } from '@/core/routes';
import type { TRange } from '@/core/store';
import type { ImageName } from '@/theme';

export type FilterId = string | number | null;

export interface FilterCheckBoxItem<Id extends FilterId = FilterId> {
  /** What is chosen and reported. Null can stand for all; a row without an id can't be chosen. */
  id?: Id;
  name: string;
  /** The address of a picture. */
  icon?: string;
  localIcon?: ImageName;
  iconStyle?: StyleProp<ImageStyle>;
}

// Written as methods, so that a caller's handler needs to take no more than the caller's own kind of ids.
export interface FilterCheckBoxParams<Id extends FilterId = FilterId> {
  title: string;
  data?: readonly FilterCheckBoxItem<Id>[];
  /** In the same form as the ids of the items: the text "1" is another id than the number 1. */
  selectedIds?: readonly Id[];
  /** Called with all chosen ids after every change. */
  onSubmit(ids: Id[]): void;
  isSearch?: boolean;
  /** The choice between any and all of the chosen rows is there when both of these are. */
  condition?: EnumConditions;
  onSelectCondition?(condition: EnumConditions): void;
  isSelectOnlyOne?: boolean;
  isEnableEarlyStageOnly?: boolean;
  /** Brings the early-stage switch. */
  onChangeEarlyStageOnly?(isEnabled: boolean): void;
}

export interface FilterRangeProps extends TRange {
  /** Called when the range is first shown and after every change. */
  onChange: (range: TRange) => void;
  title?: string;
  min?: number;
  max?: number;
  /** In rising order. */
  marks?: readonly number[];
  /** The first and the last mark only name the ends of the slider. */
  sliceMarks?: boolean;
  /** Written around every mark. */
  marksOptions?: { preSymbol?: string; postSymbol?: string };
  percentType?: boolean;
  isDecimal?: boolean;
  /** Stands before the bounds in empty fields, "$" unless given. */
  inputPreSymbol?: string;
  isHideDefaultMarksSymbol?: boolean;
  isHideRangeSlider?: boolean;
}

export interface FilterSingleRangeData {
  input: {
    value?: number | string;
    placeholder?: string;
    rightElement?: () => ReactNode;
    isDecimal?: boolean;
  };
  /** In rising order. */
  marks: readonly { value: number; label: string }[];
  minValue?: number;
  maxValue?: number;
  /** The last stop stands for no limit. */
  isHighInfinity?: boolean;
  /** Called once, when the screen is left; without a value there is no limit. */
  onSubmit: (value: number | undefined) => void;
}

/** Days as texts (2026-01-31); an absent end is open. */
export type FilterPeriod = { from?: string; to?: string };

type Day = string | number | Date | null;

/** The shared filter screens and what each of them is handed. It is a snapshot: changes come back by the callbacks. */
export type CommonFilterScreens = {
  [RouteNames.COMMON_FILTER__CHECKBOX]: FilterCheckBoxParams;
  [RouteNames.COMMON_FILTER__CALENDAR]: {
    date: { from?: Day; to?: Day };
    onSubmit: (period: FilterPeriod) => void;
  };
  [RouteNames.COMMON_FILTER__RANGE]: { title: string; range: FilterRangeProps };
  [RouteNames.COMMON_FILTER__VESTING_LIST_VESTING]: {
    title: string;
    range1: FilterRangeProps;
    range2: FilterRangeProps;
  };
  [RouteNames.COMMON_FILTER__CIRCULATING_SUPPLY]: {
    title: string;
    range1: FilterRangeProps;
    range2: FilterRangeProps;
  };
  [RouteNames.COMMON_FILTER__PRICE_CHANGE_USD]: {
    title: string;
    range1: FilterRangeProps;
    range2: FilterRangeProps;
    range3: FilterRangeProps;
  };
  [RouteNames.COMMON_FILTER__SINGLE_RANGE]: { title: string; data: FilterSingleRangeData };
};

/** Opens one of the shared filter screens. */
export function useOpenCommonFilter() {
  const navigation = useNavigation();
  return <Screen extends keyof CommonFilterScreens>(screen: Screen, params: CommonFilterScreens[Screen]) =>
    navigation.navigate(RouteNames.COMMON_FILTER_STACK, { screen, params });
}
