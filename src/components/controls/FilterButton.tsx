import { Icon } from '@/components/pictures/Icon';
import { useColors } from '@/theme';

import { Pill } from './Pill';

interface FilterButtonProps {
  text: string;
  isSelected?: boolean;
  onPress: () => void;
  isHideIcon?: boolean;
}

/** A pill that narrows a list and shows by what. */
export function FilterButton({ isHideIcon = false, ...pill }: FilterButtonProps) {
  const { text, accent } = useColors();
  return (
    <Pill {...pill}>
      {!isHideIcon && <Icon name="filter" size={16} color={pill.isSelected ? accent : text} />}
    </Pill>
  );
}
