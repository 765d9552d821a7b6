import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useLocale } from '@/i18n';

import { SectionTitle } from './SectionTitle';

interface HomeBlockProps {
  title: string;
  /** Draws "View all", which the texts of the screen name. */
  withButton?: boolean;
  onViewAll?: () => void;
  titleContainerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A titled section of a page that gathers many things. */
export function HomeBlock({
  title,
  withButton = true,
  onViewAll = () => {},
  titleContainerStyle,
  children,
}: HomeBlockProps) {
  const { t } = useLocale();

  return (
    <View>
      <SectionTitle
        text={title}
        style={titleContainerStyle}
        all={withButton ? { text: t('view_all'), onPress: onViewAll } : undefined}
      />
      {children}
    </View>
  );
}
